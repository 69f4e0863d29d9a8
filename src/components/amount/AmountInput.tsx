/*
 * Draws an amount that its parent holds, on an underlined row with an optional hint, and below it
 * a row for a note and two elements. It keeps no state: each new value is drawn and also handed to
 * the announcement hook, so that typing on a separate keypad can be followed by ear.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { useTypedAnnouncement } from '@/hooks/generic/useAnnouncement';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface AmountInputProps {
  /**
   * Shown as given, without grouping or rounding; only undefined becomes 0.
   */
  value?: number | string;
  /** Small text at the right end of the amount line. */
  inputAmountHint?: string;
  inputAmountHintStyle?: StyleProp<TextStyle>;
  /** The note, then the two elements, share the row under the line. */
  inputNote?: string;
  inputNoteStyle?: StyleProp<TextStyle>;
  leftElement?: ReactNode;
  /**
   * Has an effect only when its element is given, since the container is not drawn without one.
   */
  leftElementContainerStyle?: StyleProp<ViewStyle>;
  rightElement?: ReactNode;
  rightElementContainerStyle?: StyleProp<ViewStyle>;
}

/** Shows an amount large, with a row of notes under it. It takes no keys: a `Numpad` does. */
export function AmountInput({
  value = 0,
  inputAmountHint,
  inputAmountHintStyle,
  inputNote,
  inputNoteStyle,
  leftElement,
  leftElementContainerStyle,
  rightElement,
  rightElementContainerStyle,
}: AmountInputProps) {
  // Spoken without the space that the drawn text has after the dollar sign.
  useTypedAnnouncement(`$${value}`);
  // An amount too long for its line loses its beginning, so the digits typed last stay in view. An
  // empty hint or note draws nothing.
  return (
    <View>
      <View style={styles.line}>
        <Text numberOfLines={1} ellipsizeMode="head" style={styles.amount} accessibilityLiveRegion="polite">
          {`$ ${value}`}
        </Text>
        {inputAmountHint ? <Text style={[styles.hint, inputAmountHintStyle]}>{inputAmountHint}</Text> : null}
      </View>
      <View style={styles.notes}>
        {inputNote ? <Text style={[typo.cardBody1, inputNoteStyle]}>{inputNote}</Text> : null}
        {leftElement ? <View style={leftElementContainerStyle}>{leftElement}</View> : null}
        {rightElement ? <View style={rightElementContainerStyle}>{rightElement}</View> : null}
      </View>
    </View>
  );
}

/**
 * flexShrink makes a long amount give way to the hint. In the row of notes a single child stands
 * at the start, even if it is the right element, unless its style moves it.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    width: '100%',
    marginTop: 20,
    paddingBottom: 5,
    borderBottomWidth: 1,
    borderBottomColor: colors.black_400,
  },
  amount: { ...typo.h1, flexShrink: 1 },
  hint: { ...typo.p4, color: colors.black_300, marginBottom: -3 },
  notes: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 5 },
});
