/*
 * Draws the lower part of a withdrawal screen and keeps the typed amount within a limit. The quick
 * tabs and the keypad both hand their text to one function, which either stores it or raises a
 * refusal. The stored text flows back into the display, the keypad and the button, so they agree
 * after each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountInput } from '@/components/amount/AmountInput';
import { NumPadQuickTabs } from '@/components/amount/NumPadQuickTabs';
import { Numpad } from '@/components/amount/Numpad';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Tag } from '@/components/widgets/Tag';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

const limit = 500;

/** The foot of a withdrawal: what is typed above the limit is refused. */
export function Amounts() {
  const [amount, setAmount] = useState('0');
  // Raised by a refused entry and lowered by the next accepted one; meanwhile it swaps the note
  // and its colour.
  const [isRefused, setIsRefused] = useState(false);
  const [isDark, setIsDark] = useState(false);

  // A refused value leaves the last accepted amount in place: with 50 stored, 501 is dropped and
  // 50 stays, while exactly 500 passes. The Withdraw button also comes through here with '0',
  // which clears the amount and thereby disables the button.
  function enter(value: string) {
    const isTooMuch = Number(value) > limit;
    setIsRefused(isTooMuch);
    if (!isTooMuch) setAmount(value);
  }

  return (
    <View style={styles.screen}>
      <View>
        <View style={layout.row.init}>
          <Tag name="Dark keys" isActive={isDark} onPress={() => setIsDark(!isDark)} />
        </View>
        <AmountInput
          value={amount}
          inputAmountHint="Balance $612.40"
          inputNote={isRefused ? `You can withdraw up to $${limit}` : 'Arrives in 1 to 3 days'}
          inputNoteStyle={{ color: isRefused ? colors.primary_100 : colors.black_200 }}
        />
      </View>
      <View style={styles.foot}>
        <View style={styles.bleed}>
          <NumPadQuickTabs limits={[50, limit]} onPress={enter} />
        </View>
        <View style={isDark && styles.dark}>
          <Numpad darkMode={isDark} externalInput={{ input: amount }} maxCharacters={6} onPress={enter} />
        </View>
        <RoundedButton
          isFullWidth
          size="button1"
          theme="multi2"
          buttonText="Withdraw"
          disabled={Number(amount) === 0}
          onPress={() => enter('0')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', padding: size.fixed.regular, paddingTop: 0 },
  foot: { gap: size.fixed.regular },
  bleed: { marginHorizontal: -size.fixed.regular },
  dark: {
    backgroundColor: colors.black_100,
    marginHorizontal: -size.fixed.regular,
    paddingTop: size.fixed.regular,
  },
});
