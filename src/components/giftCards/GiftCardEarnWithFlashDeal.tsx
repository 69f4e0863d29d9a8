/*
 * Offers two ways on from an amount just short of a flash deal: add the missing dollars, or keep
 * the amount and its rate. Either button runs its own handler and then closes the sheet. Nothing
 * is stored here, so the parent decides through `isVisible` when the sheet shows.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { Button } from '../buttons/Button';
import { Text } from '../primitives/Text';
import { GiftCardBottomSheet } from './GiftCardBottomSheet';

interface GiftCardEarnWithFlashDealProps {
  /** Dollars. */
  amountToAdd: number;
  /** Per cent now, and with that much more. */
  currentRate: number;
  /**
   * The whole rate after adding, not the gain: with 4 now and 10 then, the buttons say "to earn
   * 10%" and "Or continue with 4% cashback".
   */
  potentialRate: number;
  isVisible: boolean;
  onClose: () => void;
  onAddPress: () => void;
  onContinuePress: () => void;
}

/** Tells whoever is about to buy that a slightly larger card earns more. */
export function GiftCardEarnWithFlashDeal({
  amountToAdd,
  currentRate,
  potentialRate,
  isVisible,
  onClose,
  onAddPress,
  onContinuePress,
}: GiftCardEarnWithFlashDealProps) {
  // Wraps a handler so that it runs before the parent hears of the closing. A handler that throws
  // leaves the sheet open, and one that returns a promise is not awaited.
  const closeAfter = (act: () => void) => () => {
    act();
    onClose();
  };
  return (
    <GiftCardBottomSheet isVisible={isVisible} onClose={onClose} aria-label="Earn more with Flash Deals">
      <View style={styles.content}>
        <Text center accessibilityRole="header" style={typo.h7}>
          Earn more with Flash Deals
        </Text>
        <Text center style={styles.text}>
          Flash deals are limited-time, fixed-amount offers with higher cashback rates.
        </Text>
        <Button
          theme="yellow"
          size="large"
          textColor={colors.quarla.functional.black_100}
          title={`Add ${formatCurrency(amountToAdd)} to earn ${potentialRate}%`}
          onPress={closeAfter(onAddPress)}
        />
        <Button
          theme="gray_on_white"
          size="small"
          textColor={colors.secondaryText}
          title={`Or continue with ${currentRate}% cashback`}
          onPress={closeAfter(onContinuePress)}
        />
      </View>
    </GiftCardBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.small },
  text: { ...typo.p3, marginBottom: size.fixed.extraSmall, color: colors.secondaryText },
});
