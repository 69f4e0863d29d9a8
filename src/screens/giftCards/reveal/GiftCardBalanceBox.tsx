/*
 * Asks for one amount, either what was spent or what remains, and hands the text to the caller.
 * The typed text is cleaned on each change and kept in local state until "Update" sends it off;
 * "Cancel" drops it. Nothing is calculated here: whether the amount is to be subtracted or taken
 * as the new balance is for the caller to settle, who also chose the question through the same
 * flag. The focus comes with the mount or, on Android, a moment later by a timer.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Field, type FieldRef } from '@/components/inputs/Field';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import type { Decimal } from '@/store/records/amounts';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  /** Cleans what is typed. */
  parseCheck: (typed: string) => string;
  /**
   * Gets the cleaned text without the dollar sign, and an empty text when the field was left
   * empty.
   */
  update: (amount: string) => void;
  /** Whether an amount that was spent is asked for, or what remains. */
  spent: boolean;
  /**
   * Runs after "Cancel" and also after "Update", so it must not be taken as a sign that nothing
   * was entered.
   */
  close: () => void;
  /**
   * Null and undefined start the field empty, so that the placeholder shows.
   */
  currentValue?: Decimal | null;
}

const texts = {
  spent: [
    'Enter amount spent',
    'Every time you use this gift card code to make a purchase, enter the total amount spent to see the remaining balance. This won’t change the actual balance. ',
  ],
  remaining: [
    'Enter remaining balance ',
    'Enter your remaining gift card balance. This is only for your reference and will not update the actual balance.',
  ],
};

/** Android brings no keyboard up for a field that takes the focus before its window has it, and does not ask again. */
const FOCUS_COMES_MS = 300;
/**
 * Decides between two ways to the focus that exclude each other: autoFocus where this is false,
 * the timer where it is true.
 */
const waitsForWindow = Platform.OS === 'android';

/** Takes one amount. Its drawer mounts it anew each time, so it starts from the balance of that moment. */
export function GiftCardBalanceBox({ parseCheck, update, spent, close, currentValue }: Props) {
  // Held without the dollar sign, which is only put in front for display. What is typed therefore
  // comes back with the sign in it: "$12,5" has its comma turned into a point and reaches
  // parseCheck as "$12.5". The starting value is read at mount only, so a balance that changes
  // while the box is open does not overwrite what is being typed.
  const [amount, setAmount] = useState(String(currentValue ?? ''));
  // Each entry is a pair of title and explanation, in that order. One title ends in a space, which
  // is why it is trimmed before it becomes the label of the field.
  const [title, explanation] = texts[spent ? 'spent' : 'remaining'];
  const field = useRef<FieldRef>(null);
  // Runs once per mount. The cleanup stops the timer, so a box that is gone within the 300 ms
  // leaves no late call behind.
  useEffect(() => {
    if (!waitsForWindow) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_COMES_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View testID="balance-box" style={styles.place}>
      <View style={styles.box}>
        <View style={styles.top}>
          <Text center accessibilityRole="header" style={typo.title4}>
            {title}
          </Text>
          <Text center style={styles.explanation}>
            {explanation}
          </Text>
          <Field
            ref={field}
            isPassing
            autoFocus={!waitsForWindow}
            selectTextOnFocus
            aria-label={title?.trim()}
            value={amount && `$${amount}`}
            onChangeText={(typed) => setAmount(parseCheck(typed.replace(',', '.')))}
            placeholder="ex. 5.00"
            placeholderTextColor={colors.quarla.functional.black_300}
            keyboardType="numeric"
            maxLength={19}
            autoCorrect={false}
            autoCapitalize="none"
            style={styles.field}
          />
        </View>
        <View style={styles.buttons}>
          <Touchable onPress={close} style={styles.button}>
            <Text style={[typo.title4, styles.cancel]}>Cancel</Text>
          </Touchable>
          <Touchable
            onPress={() => {
              // The text goes out as it stands, and the box closes at once without waiting for an
              // outcome.
              update(amount);
              close();
            }}
            style={[styles.button, styles.second]}
          >
            <Text style={typo.title4}>Update</Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

/**
 * Shared by the rule above the buttons and the one between them, so that both keep the same
 * colour.
 */
const line = { borderColor: colors.black_500 };

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: size.fixed.extraSmall },
  box: { width: '95%', borderRadius: 14, backgroundColor: colors.white },
  top: { gap: 8, padding: size.fixed.small },
  explanation: { ...typo.cardBody3, color: colors.secondaryText },
  field: {
    ...typo.title2,
    lineHeight: undefined,
    paddingVertical: 8,
    borderRadius: 10,
    textAlign: 'center',
    color: colors.quarla.functional.black_100,
    backgroundColor: colors.black_500,
  },
  buttons: { ...layout.row.init, ...line, borderTopWidth: 1 },
  button: { ...layout.center, flex: 1, minHeight: 48 },
  second: { ...line, borderLeftWidth: 1 },
  cancel: { color: colors.zeltoOrange },
});
