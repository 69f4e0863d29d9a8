import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { updates } from '@/platform/updates';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Field, type FieldRef } from './Field';

export interface CodeInputProps {
  codeLength?: number;
  /** When it is given, the boxes show it and nothing else: an edit that the screen refuses never appears. */
  value?: string;
  onChangeText?: (text: string) => void;
  /** Called by the keyboard's "done" key, not by the last digit. */
  onFilled?: (code: string) => void;
  autoFocused?: boolean;
  /** Shows `placeholderValue` in the empty boxes. */
  showPlaceholder?: boolean;
  placeholderValue?: string | number;
  /** These replace the style of every box, and add to the one at the typing position. */
  inputContainer?: StyleProp<ViewStyle>;
  inputContainerFocused?: StyleProp<ViewStyle>;
}

/** A row of boxes for a one-time code, over one field that takes the typing, the paste and the autofill. */
export function CodeInput({
  codeLength = 4,
  value,
  onChangeText,
  onFilled,
  autoFocused = false,
  showPlaceholder = false,
  placeholderValue = 0,
  inputContainer,
  inputContainerFocused,
}: CodeInputProps) {
  const field = useRef<FieldRef>(null);
  const [ownCode, setOwnCode] = useState('');
  const [isFocused, setIsFocused] = useState(autoFocused);
  const code = value ?? ownCode;
  const typingPosition = Math.min(code.length, codeLength - 1);

  useEffect(() => {
    if (isFocused) field.current?.focus();
  }, [isFocused]);

  // The code comes by mail or message, where the member goes to read it.
  useEffect(() => updates.keepRunning(), []);

  return (
    <View {...replayPrivate} style={styles.boxes}>
      {Array.from({ length: codeLength }, (_, position) => {
        const isTyping = position === typingPosition;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a box is its position
            key={position}
            // The field says what stands in the boxes.
            aria-hidden
            style={[
              inputContainer ?? styles.box,
              isFocused && isTyping && (inputContainerFocused ?? styles.boxFocused),
            ]}
          >
            <Text style={[styles.character, !code[position] && !isTyping && styles.placeholder]}>
              {code[position] ?? (showPlaceholder ? placeholderValue : ' ')}
            </Text>
          </View>
        );
      })}
      <Field
        ref={field}
        accessibilityLabel={`Code of ${codeLength} digits`}
        value={code}
        onChangeText={(text) => {
          // Messages write a code in groups. A `maxLength` would count the blanks and cut off digits.
          const digits = text.replace(/\D/g, '').slice(0, codeLength);
          setOwnCode(digits);
          onChangeText?.(digits);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={() => {
          onFilled?.(code);
          setIsFocused(false);
        }}
        keyboardType="number-pad"
        returnKeyType="done"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        selectionColor="transparent"
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { ...layout.row.init, justifyContent: 'space-between', width: '100%' },
  box: {
    borderBottomWidth: 2,
    borderStyle: 'solid',
    borderBottomColor: colors.quarla.functional.black_400,
    padding: 5,
    minWidth: 20,
    ...layout.center,
  },
  boxFocused: { borderBottomColor: colors.quarla.functional.black_300 },
  character: { ...typo.subtitle1, textAlign: 'center', minWidth: 20 },
  placeholder: { color: colors.quarla.functional.black_300 },
  // Its text is clear, not its whole view: phones give neither touches nor the screen reader to what is
  // fully transparent.
  field: {
    position: 'absolute',
    alignSelf: 'center',
    left: 0,
    height: 50,
    // No wider than the boxes: a small phone would scroll the page sideways to it.
    width: '100%',
    padding: 0,
    color: 'transparent',
  },
});
