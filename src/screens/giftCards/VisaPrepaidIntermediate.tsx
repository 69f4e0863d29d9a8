/*
 * Shows a congratulation with the cashback earned and the credit bought, under a burst of
 * confetti. The card is taken from the store once, at the first render, and its amounts and
 * merchant name are put into the texts. An effect fades in the Continue button, which leads to the
 * card's page with its id and a flag for the first view. Confetti and fade start together and run
 * independently.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { PlayedOnce } from '@/components/media/PlayedOnce';
import { Text } from '@/components/primitives/Text';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import confetti from '../../../assets/animations/confetti.json';

/**
 * The button begins to show 3 seconds in and is full at 3 + 3 = 6 seconds, one second after the 5
 * seconds given to the confetti.
 */
const CONFETTI_MS = 5000;
const BUTTON_AFTER_MS = 3000;
const BUTTON_FADE_MS = 3000;

/** Celebrates a new prepaid card. The card itself lies beneath. */
export function VisaPrepaidIntermediate() {
  // The card's own page empties the selection when it closes, and this one may still be sliding away.
  const [card] = useState(useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCard));
  // An iPhone gives no touches to what is less than 0.01 there, and the button takes them from the start.
  const [opacity] = useState(() => new Animated.Value(0.02));
  // The animated value is kept in state and never replaced, so this runs once per mount.
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: BUTTON_AFTER_MS,
      duration: BUTTON_FADE_MS,
      useNativeDriver: true,
    });
    fade.start();
    // Stops a fade that is still waiting or running when the page goes away.
    return () => fade.stop();
  }, [opacity]);

  // A card without a merchant gives undefined for both, and the texts below then leave the name
  // blank.
  const { name, logoUrl } = card.merchantByOfferingMerchantId ?? {};
  // The amount may be missing, which counts as 0. Number also turns an amount that arrives as text
  // into a number before it is formatted.
  const earned = Number(card.userPurchaseByPurchasedGiftCardId?.seatRewardValue ?? 0);
  const value = Number(card.purchaseValue ?? 0);
  // The confetti comes last so that it is painted over everything else. It covers the page, so it
  // must let touches through, or Continue could not be pressed, and it is hidden from screen
  // readers.
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.logo}>
        <Thumbnail uri={logoUrl} size={63} />
      </View>
      <View style={styles.middle}>
        <Text center style={styles.congratulations}>
          CONGRATS ON YOUR REWARD
        </Text>
        <Text center accessibilityRole="header" style={typo.h4}>
          {`You earned ${formatCurrency(earned)} cashback!`}
        </Text>
        <Text center style={typo.title4}>
          {`You’ve got ${formatCurrency(value)} in ${name ?? ''} rewards credit. `}
        </Text>
        <Text center style={styles.text}>
          {`Continue to redeem your rewards credit for a virtual debit card to complete online checkout at  ${name ?? ''}.  `}
        </Text>
      </View>
      <Animated.View style={[styles.button, { opacity }]}>
        <RoundedButton
          isFullWidth
          size="button1"
          buttonText="Continue"
          onPress={() =>
            void NavigationService.navigate('GiftCardInWallet', {
              giftCardId: card.giftCardId,
              firstTimeViewCard: true,
            })
          }
        />
      </Animated.View>
      <View pointerEvents="none" aria-hidden style={layout.absolute}>
        <PlayedOnce
          source={confetti}
          durationMs={CONFETTI_MS}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      </View>
    </SafeAreaView>
  );
}

/**
 * With space-between the logo sits at the top, the button at the bottom and the texts in the
 * middle. A thumbnail of 63 with a padding of 8 on each side makes a box of 79, so a radius of 40
 * is just over half and rounds it to a circle.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: size.fixed.medium,
    backgroundColor: colors.white,
  },
  logo: { marginTop: size.fixed.large, borderRadius: 40, padding: 8, backgroundColor: colors.black_500 },
  middle: { gap: size.fixed.small },
  congratulations: { ...typo.caption1, letterSpacing: 2, color: colors.primary.color1 },
  text: { ...typo.p3, color: colors.secondaryText },
  button: { width: '100%', marginBottom: size.fixed.regular },
});
