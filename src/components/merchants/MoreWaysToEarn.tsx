/*
 * Offers the other way to pay at this merchant, with its rate and a button. The page's transaction
 * type sets the direction: it picks the texts, the rate and the screen that a press opens. For a
 * gift card, the merchant is noted as chosen before the amount screen opens; for a one-time card,
 * the offer travels along in the navigation parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { TransactionType } from '@/constants/appEnums';
import { chooseForPurchase } from '@/hooks/merchants/useMerchant';
import type { Merchant } from '@/store/records/merchants';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { setHideBottomNavbar } from '@/store/slices/navigation';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { Text } from '../primitives/Text';
import type { SellingProps } from './CreateCard';
import { type CardLinkedOffer, moreWaysToEarnTransactionTypeMapper } from './merchantPageTexts';

export interface MoreWaysToEarnProps {
  /** Of the page: the card offers the other way to pay. */
  transactionType: typeof TransactionType.GIFT_CARD | typeof TransactionType.CARD_LINKED_OFFER;
  merchantData: Pick<Merchant, 'merchantId' | 'name'>;
  merchantLogo?: string | null;
  earnData: SellingProps['earnData'];
  /** The member's one-time card for this merchant. */
  activeVirtualCard?: Pick<VirtualCardView, 'virtualCard' | 'isActive'> | null;
  /**
   * Until this is true the button shows its loading state with a blank text, so it does not name
   * an action that might change a moment later.
   */
  virtualCardLoaded: boolean;
  cardLinkedOffers?: CardLinkedOffer | null;
  activeClo?: boolean;
  /** Per cent with a one-time card. */
  cloRate?: number;
}

/** A gift card where the page sells one-time cards, and a one-time card where it sells gift cards. */
export function MoreWaysToEarn({
  transactionType,
  merchantData: { merchantId, name },
  merchantLogo,
  earnData: { showVoucherRate, earnValue, maxBaseRewardValue },
  activeVirtualCard,
  virtualCardLoaded,
  cardLinkedOffers,
  activeClo,
  cloRate,
}: MoreWaysToEarnProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  // A type without texts draws nothing. The hooks stand above this return because React needs them
  // called in the same order on every render.
  const texts = moreWaysToEarnTransactionTypeMapper(transactionType, name ?? '');
  if (!texts) return null;

  // The reverse of the page: a page of card-linked offers advertises the gift card, and a gift
  // card page the one-time card.
  const offersGiftCard = transactionType === TransactionType.CARD_LINKED_OFFER;
  // The card counts only if it has an id and is active; an inactive one leaves the button at
  // "Create card".
  const hasCard = !!activeVirtualCard?.virtualCard?.virtualCardId && !!activeVirtualCard.isActive;
  // Used only on the gift card side; a one-time card shows cloRate. With showVoucherRate on, an
  // earnValue of 8 and a base of 5, the card says 8%, otherwise 5%.
  const giftCardRate = showVoucherRate ? earnValue : maxBaseRewardValue;
  // Only the wording depends on the card held: open takes the same route for viewing and for
  // creating.
  const action = !offersGiftCard && hasCard ? 'View card' : 'Create card';

  function open() {
    if (offersGiftCard) {
      // The amount screen receives nothing but the id in its parameters, so the name and logo are
      // handed over here, before the navigation. A missing logo is passed as null.
      chooseForPurchase({ merchantId, name, logoUrl: merchantLogo ?? null });
      return navigation.navigate('GiftCardAmountEntry', { merchantId });
    }
    // Everything the one-time card needs is gathered here and spread beside the isCLO mark, under
    // the single cloDetails parameter.
    const offer = { merchantId, merchantName: name, merchantLogo, cloRate, cardLinkedOffers, activeClo };
    dispatch(setHideBottomNavbar(true));
    navigation.navigate('TabEarn', { cloDetails: { isCLO: true, ...offer } });
  }

  // The boosted rate also changes the actions: on the gift card side it switches the button's
  // theme and moves it to the start, and on the one-time card side it adds the card network's
  // logo.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h8}>{`Pay with a ${texts.cardType}`}</Text>
      <View style={styles.card}>
        <Image
          source={texts.imageSrc}
          resizeMode="contain"
          style={{ width: 75, height: texts.imageHeight }}
        />
        <View style={styles.texts}>
          <Text style={typo.title4}>{`${texts.bodyTitle} ${offersGiftCard ? giftCardRate : cloRate}%`}</Text>
          <Text style={typo.cardBody2}>{texts.bodyText}</Text>
          <View style={[styles.actions, offersGiftCard && showVoucherRate && styles.atStart]}>
            <RoundedButton
              size="button3"
              theme={offersGiftCard && showVoucherRate ? 'multi1' : 'multi2'}
              presentation="gradient-horizontal"
              buttonText={virtualCardLoaded ? action : ' '}
              loading={!virtualCardLoaded}
              onPress={open}
            />
            {!offersGiftCard && showVoucherRate && (
              <Image source={require('../../../assets/images/mastercard-logo-tm.png')} style={styles.logo} />
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingVertical: size.fixed.regular },
  card: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  texts: { flex: 1, gap: 5 },
  actions: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', marginTop: 5 },
  atStart: { justifyContent: 'flex-start' },
  logo: { width: 50, height: 31 },
});
