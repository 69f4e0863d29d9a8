/*
 * Shows a titled text field with a paste button laid over its right end. Typing and pasting meet
 * in `change`, which keeps the text, switches the button and tells the parent. The field owns its
 * text after the first render.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { logError } from '@/api/logger';
import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { clipboard } from '@/platform/clipboard';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { TextInput } from './TextInput';

export interface PasteValueProps {
  /**
   * Told after typing and pasting, also with an empty text when the field is cleared. The starting
   * `value` is not reported.
   */
  onChange: (text: string) => void;
  /**
   * Leaving it out gives the default title; an empty string removes it, and the placeholder then
   * names the field for screen readers.
   */
  title?: string;
  subtitle?: string;
  placeholder?: string;
  /** The text at the start. Later changes are not followed. */
  value?: string;
  pasteButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A field for a refer code, which a member usually has on the clipboard. */
export function PasteValue({
  onChange,
  title = 'Enter a refer code:',
  subtitle = 'Paste your invite’s refer code to join their network. You’ll earn 2 vouchers.',
  placeholder = 'eg. name16547',
  value = '',
  pasteButton = true,
  containerStyle,
  inputWrapperStyle,
  inputStyle,
  titleStyle,
}: PasteValueProps) {
  // `useState` reads `value` on the first render only. To put in another text from outside, the
  // parent has to remount the component, for example with a new `key`.
  const [text, setText] = useState(value);
  const [isPasteDisabled, setIsPasteDisabled] = useState(false);

  function change(next: string) {
    setText(next);
    // Typing "a" disables the button, and deleting it enables the button again, so a paste does
    // not overwrite what was typed.
    setIsPasteDisabled(next !== '');
    onChange(next);
  }

  async function paste() {
    try {
      // Read only on a press, not when the field appears.
      const copied = await clipboard.getText();
      // An empty clipboard leaves the field as it is and reports nothing. Otherwise the copied
      // text becomes the whole content, untrimmed.
      if (copied) change(copied);
    } catch (error) {
      // A failed read is logged and the text stays, so the member can still type the code. An
      // error thrown by `onChange` during a paste ends here too.
      logError(error, { fileName: 'PasteValue', functionName: 'paste' });
    }
  }

  return (
    <View style={containerStyle}>
      <View style={styles.texts}>
        {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      <View style={inputWrapperStyle}>
        <TextInput
          accessibilityLabel={title || placeholder}
          placeholder={placeholder}
          value={text}
          onChangeText={change}
          style={inputStyle}
        />
        {pasteButton ? (
          <Button
            title="paste"
            widthAuto
            disabled={isPasteDisabled}
            onPress={paste}
            containerStyle={styles.paste}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `paste` is taken out of the layout and lies over the field, so it takes no width from it.
 */
const styles = StyleSheet.create({
  texts: { marginBottom: 15 },
  title: { ...typo.title2, color: colors.black_100, textAlign: 'center' },
  subtitle: {
    ...typo.subtitle3,
    color: colors.gray.dark,
    textAlign: 'center',
    marginVertical: size.fixed.small,
  },
  paste: { position: 'absolute', top: 3, right: 3, height: 44, paddingHorizontal: 17 },
});
