/*
 * Shows either the balance on a button or a placeholder, depending on what the store knows, and
 * both lead to the wallet. The theme styles reach only the button with the figure.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useKnownBalance } from '@/store/known';
import type { RootState } from '@/store/store';
import { MoneyButton } from '../buttons/MoneyButton';
import { PlaceholderGraidnet } from '../gradients/PlaceholderGraidnet';
import { Touchable } from '../primitives/Touchable';

interface WalletBalanceProps {
  theme?: { buttonStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };
}

/** The member's balance, which opens the wallet. */
export function WalletBalance({ theme = {} }: WalletBalanceProps) {
  const totalBalance = useKnownBalance('totalBalance');
  const isLoading = useSelector(({ wallet }: RootState) => wallet.isLoading);
  const navigation = useNavigation();

  // The check is for undefined, not for a falsy value, so a balance of 0 still appears as a
  // figure. While loading, even a known balance gives way to the placeholder, and the wallet then
  // opens without params.
  if (totalBalance === undefined || isLoading) {
    return (
      <Touchable accessibilityLabel="Balance" onPress={() => navigation.navigate('Wallet')}>
        <PlaceholderGraidnet style={styles.placeholder} />
      </Touchable>
    );
  }
  return (
    <MoneyButton
      amount={totalBalance}
      onPress={() => navigation.navigate('Wallet', { screen: 'Wallet', params: { totalBalance } })}
      style={theme.buttonStyle}
      textStyle={theme.textStyle}
    />
  );
}

const styles = StyleSheet.create({
  // As high as the button that takes its place.
  placeholder: { width: 50, height: 34, borderRadius: 17 },
});
