/*
 * Offers a merchant's gift card in two layouts, a full block and a footer bar. Both take their
 * texts, offer line and button from `useSale`, so the rate shown, the disabled state and what a
 * press does agree between them. The block adds the former rate, a picture and the note about the
 * boost, which it reads from the same earn figures.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { MerchantStatus, TransactionType } from '@/constants/appEnums';
import { VOUCHER_CAP_AMOUNT } from '@/hooks/merchants/earnFigures';
import type { useEarnRS } from '@/hooks/merchants/useEarn';
import { chooseForPurchase } from '@/hooks/merchants/useMerchant';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { BorderGradient } from '../gradients/BorderGradient';
import { boosts } from '../images/boosts';
import { useInsets } from '../modals/insets';
import { Text } from '../primitives/Text';
import { createCardTransactionTypeMapper } from './merchantPageTexts';

export interface SellingProps {
  merchantData: MerchantAndOffersRS;
  /**
   * Handed in ready made, so that the block and the footer can show the same figures.
   */
  earnData: ReturnType<typeof useEarnRS>;
}

/** What a gift card earns here, and the way to buy one. */
function useSale({ merchantData, earnData }: SellingProps) {
  const navigation = useNavigation();
  // Name and logo may be missing. An empty name then goes into the texts and the purchase, and
  // null stands for the logo.
  const { merchant_id, name, logo_url } = merchantData;
  const { showVoucherRate, canUseVoucher, earnValue, maxBaseRewardValue, isMaintenance } = earnData;
  // Picks the set of texts, while `isMaintenance` itself decides the offer line and the button.
  const status = isMaintenance ? MerchantStatus.MAINTENANCE : MerchantStatus.ACTIVE;
  // Offline it earns nothing.
  const isBoosted = canUseVoucher && showVoucherRate && !isMaintenance;
  // With an `earnValue` of 8 and a base of 3, the offer reads "Earn up to 8%" when the voucher
  // rate is shown and "Earn up to 3%" when it is not. In maintenance it is "Offline" whatever the
  // rates. `as const` keeps the button's theme and presentation as literal types, which a plain
  // object would widen to string.
  return {
    texts: createCardTransactionTypeMapper(TransactionType.GIFT_CARD, name ?? '', status),
    offer: isMaintenance ? 'Offline' : `Earn up to ${showVoucherRate ? earnValue : maxBaseRewardValue}%`,
    isBoosted,
    button: {
      theme: isBoosted ? 'multi1' : 'multi2',
      presentation: 'gradient-horizontal',
      disabled: isMaintenance,
      // The choice is made before the amount page opens. The route carries only the merchant's id,
      // while the name and logo go with the choice.
      onPress() {
        chooseForPurchase({ merchantId: merchant_id, name: name ?? '', logoUrl: logo_url ?? null });
        navigation.navigate('GiftCardAmountEntry', { merchantId: merchant_id });
      },
    } as const,
  };
}

export function CreateCard(props: SellingProps) {
  const {
    isSpecialOffer,
    isMaintenance,
    showVoucherRate,
    maxUserRewardValue,
    maxBaseRewardValue,
    earnValue,
  } = props.earnData;
  // The button is spread into `RoundedButton` first, and each layout then adds its own size and
  // wording.
  const { texts, offer, isBoosted, button } = useSale(props);
  // The spending at which the boost reaches its cap. With a cap of 10 and a rate of 5 percent it
  // is 10 / 5 * 100, shown as 200.00. It is worked out on each render, also when the note is not
  // shown; a rate of 0 gives the text "Infinity" and does not throw.
  const boostedSpending = ((VOUCHER_CAP_AMOUNT / earnValue) * 100).toFixed(2);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.rate}>
            <Text accessibilityRole="header" style={[typo.h5, styles.shrinking]}>
              {offer}
            </Text>
            {isBoosted && (
              <Image source={boosts.Rocket} style={styles.rocket} accessible accessibilityLabel="Boost" />
            )}
          </View>
          {isSpecialOffer && !isMaintenance && (
            <Text style={styles.former}>{`was ${maxUserRewardValue}%`}</Text>
          )}
          <Text style={typo.cardBody1}>
            <Text style={typo.title5}>{texts?.bodyText1}</Text>
            {texts?.bodyText2}
          </Text>
        </View>
        {!showVoucherRate && (
          <Image source={require('../../../assets/images/trans-gift-card.png')} style={styles.card} />
        )}
      </View>
      <RoundedButton {...button} isFullWidth size="button1" buttonText={texts?.actionButtonText} />
      {isBoosted && (
        <BorderGradient theme="dual6" direction="vertical" style={styles.note}>
          <Text style={typo.cardBody2}>
            {`With a boost you'll earn an extra ${earnValue}% on the first $${boostedSpending} you spend, plus ${maxBaseRewardValue}% on the full purchase amount.`}
          </Text>
        </BorderGradient>
      )}
    </View>
  );
}

/** The same at the bottom of the window, once the page has scrolled. */
export function CreateCardStickyFooter(props: SellingProps) {
  // `isBoosted` is not needed here, as the footer has neither rocket nor note, but the button's
  // theme still follows it.
  const { texts, offer, button } = useSale(props);
  // The larger of the two is used, not their sum: with a small size of 16, an inset of 34 gives 34
  // and an inset of 0 gives 16. It comes after the footer's own style in the list and so overrides
  // the bottom part of its padding.
  const { bottom } = useInsets();
  return (
    <View style={[styles.footer, { paddingBottom: Math.max(size.fixed.small, bottom) }]}>
      <View style={styles.shrinking}>
        <Text style={typo.title4}>{offer}</Text>
        <Text style={styles.kind}>Gift card</Text>
      </View>
      <View style={styles.sticky}>
        <RoundedButton {...button} isFullWidth size="button2" buttonText={texts?.footerActionButtonText} />
      </View>
    </View>
  );
}

/**
 * `shrinking` serves twice: in the block a long offer wraps and leaves room for the rocket, and in
 * the footer the texts give way beside the button.
 */
const styles = StyleSheet.create({
  block: { gap: size.fixed.regular, paddingVertical: size.fixed.regular },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  texts: { flex: 1, gap: 8 },
  rate: { ...layout.row.init, ...layout.row.vCenter, gap: 8 },
  shrinking: { flexShrink: 1 },
  rocket: { width: 40, height: 40 },
  former: { ...typo.title5, color: colors.secondaryText, textDecorationLine: 'line-through' },
  card: { width: 96, height: 96 },
  note: { padding: size.fixed.small, borderRadius: 15 },
  footer: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderTopWidth: 1,
    borderTopColor: colors.quarla.functional.black_400,
    backgroundColor: colors.white,
  },
  // Narrow phones have room for less.
  sticky: { width: 200, flexShrink: 1 },
  kind: { ...typo.cardBody3, color: colors.secondaryText },
});
