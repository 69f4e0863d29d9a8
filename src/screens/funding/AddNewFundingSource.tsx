/*
 * Builds the list of funding kinds a member can add and renders a card for each one that applies.
 * A hook turns the route params, the store and the platform into offers, drops those that do not
 * fit, and merges in texts chosen by purpose. Bank account, card and Venmo offers navigate to
 * further screens and carry the return route along, while PayPal and the phone wallets finish
 * here. Those share one step that may select the new source for the pending transaction and then
 * leads back to where it was started.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { Divider } from '@/components/dividers/Divider';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { leadBackTo, type ReturnRoute } from '@/hooks/app/returnRoute';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import { phoneWallet } from '@/hooks/funding/fundingOptions';
import { useRatesOfSale } from '@/hooks/funding/useDynamicRates';
import { useBTClient } from '@/hooks/payments/useBTClient';
import { deviceInfo } from '@/platform/deviceInfo';
import { paymentGateway } from '@/platform/paymentGateway';
import { setApplePayOptIn, setFundingSource, setGooglePayOptIn } from '@/store/actions';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { nameOfSource } from '@/utils/cardNetworks';
import { textsOf } from './offerTexts';
import { useGoBackTo } from './useGoBackTo';

export interface AddNewFundingSourceParams extends FundingChoice {
  isPreferredFundingSource?: boolean;
}

/** Nobody said what it is wanted for. */
const UNKNOWN = 'UNKNOWN';

interface Offer {
  /**
   * Also serves as the React key of the card, so a type may stand in the list once.
   */
  type: PaymentMethodType;
  /**
   * Left out, the card falls back to nameOfSource(type).
   */
  title?: string;
  onPress: () => void;
  shown: boolean;
  highlighted?: boolean;
  /**
   * Left out, it keeps the offer off the screen when a backup payment is wanted.
   */
  validBackup?: boolean;
}

/** A flow that began in the menu ends among the member's accounts, whose back button leads to the menu again. */
function handedOn(returnRoute?: ReturnRoute): ReturnRoute | undefined {
  // An undefined route passes through unchanged, as does one to a screen other than the menu.
  if (returnRoute?.route !== 'DrawerNav') return returnRoute;
  return { route: 'AccountsAndCards', params: { returnRoute: { route: 'RESET' } } };
}

/**
 * The visibility flags default to true, so a caller without params gets a broad choice. A flag can
 * hide an offer but cannot force it to appear, because the conditions in the list below still
 * apply.
 */
function useOffers({
  isBackupPayment = false,
  isPreferredFundingSource = false,
  isAchVisible = true,
  isAchRecommended = false,
  isDebitCardVisible = true,
  isCreditCardVisible = true,
  isPaypalVisible = true,
  isVenmoVisible = true,
  isNativeVisible = true,
  transactionType,
  allowedPaymentMethodTypes,
  rateService = false,
  ...rest
}: AddNewFundingSourceParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { linkBTPaypal } = useBTClient();
  const { isPaymentRateNotAllowed } = useRatesOfSale(rateService);
  const hasVenmo = useKnownSources(({ naiveVenmo }) => naiveVenmo);
  const { applePayOptIn, googlePayOptIn } = useSelector(
    ({ nativePayment }: RootState) => nativePayment,
    shallowEqual,
  );
  // The offers get this adjusted route, while the back button of the page works with the route as
  // it came.
  const returnRoute = handedOn(rest.returnRoute);
  const hasGateway = paymentGateway.isAvailable();
  // The order decides: preferred beats backup, and backup beats the transaction. A DEPOSIT with
  // isBackupPayment set gives 'backup'; with neither flag and no type the result is UNKNOWN, which
  // also highlights the bank account.
  const purpose = isPreferredFundingSource
    ? 'preferred'
    : isBackupPayment
      ? 'backup'
      : (transactionType ?? UNKNOWN);

  // Without a list of allowed types a source passes this last check; with a list, a source that
  // lacks a type fails it. For ['BANK_CARD'] a PayPal account gives false.
  function isTaken(source: PaymentMethod): boolean {
    // Where money goes is chosen from the list, which leads on to the amount.
    if (transactionType === TransactionType.WITHDRAW) return false;
    if (transactionType === TransactionType.GIFT_CARD && isPaymentRateNotAllowed(source)) return false;
    const type = source.payment_method_type;
    return !allowedPaymentMethodTypes || (!!type && allowedPaymentMethodTypes.includes(type));
  }
  /**
   * What was added for a payment pays for it, where that takes it, and leads back to it. Answers whether it does. Whoever has not
   * waited may be confirming the payment by now, and finds it among their sources.
   */
  function payWith(added: PaymentMethod | undefined): boolean {
    // Without a transaction there is nothing to select for, so the caller gets false and decides
    // itself where to go.
    if (!transactionType || !navigation.isFocused()) return false;
    // A source that is not taken leaves the selection as it was, yet the member is still led back
    // by the next line.
    if (added && isTaken(added)) dispatch(setFundingSource(added, transactionType));
    return leadBackTo(returnRoute);
  }
  // The opt-in is stored first and holds whether or not a payment is waiting. When payWith answers
  // false, as it does without a transaction, a plain step back closes the page instead.
  function payOnPhone(wallet: Parameters<typeof phoneWallet>[0], optIn: Parameters<typeof dispatch>[0]) {
    dispatch(optIn);
    if (!payWith(phoneWallet(wallet))) navigation.goBack();
  }

  const offers: Offer[] = [
    {
      type: PaymentMethodType.BANK_ACCOUNT,
      shown: isAchVisible,
      highlighted: isAchRecommended || purpose === UNKNOWN,
      onPress: () => navigation.navigate('ACHIntroduction', { transactionType, returnRoute }),
    },
    {
      type: PaymentMethodType.BANK_CARD,
      title: 'Debit / Credit Card',
      shown: isDebitCardVisible || isCreditCardVisible,
      validBackup: true,
      // The card form gets UNKNOWN rather than undefined when no transaction was named, unlike the
      // bank account route, which passes the type as it is.
      onPress: () =>
        navigation.navigate('CardNumber', {
          transactionType: transactionType ?? UNKNOWN,
          returnRoute,
          isBackupPayment,
        }),
    },
    {
      type: PaymentMethodType.PAYPAL,
      shown: isPaypalVisible && hasGateway,
      // payWith is handed over as the callback, so selecting and leading back happen once the
      // account is linked and not at the press.
      onPress: () => void linkBTPaypal(payWith),
    },
    {
      type: PaymentMethodType.VENMO,
      shown: isVenmoVisible && !hasVenmo && transactionType === TransactionType.WITHDRAW,
      // Reached for withdrawals alone, since the condition above demands WITHDRAW and no
      // naiveVenmo in the store.
      onPress: () => navigation.navigate('Venmo', { transactionType, returnRoute }),
    },
    {
      type: PaymentMethodType.APPLE_PAY,
      shown: isNativeVisible && hasGateway && !applePayOptIn && deviceInfo.os === 'ios',
      // Opting in also takes this offer off the list at the next render, because it is shown while
      // applePayOptIn is false.
      onPress: () => payOnPhone(PaymentMethodType.APPLE_PAY, setApplePayOptIn(true)),
    },
    {
      type: PaymentMethodType.GOOGLE_PAY,
      shown: isNativeVisible && hasGateway && !googlePayOptIn && deviceInfo.os === 'android',
      onPress: () => payOnPhone(PaymentMethodType.GOOGLE_PAY, setGooglePayOptIn(true)),
    },
  ];
  // For a backup payment just the offers marked validBackup pass, which here is the card. The
  // texts are spread last, so a field that textsOf returns replaces one of the same name in the
  // offer.
  return offers
    .filter(({ shown, validBackup }) => shown && (validBackup || !isBackupPayment))
    .map((offer) => ({ ...offer, ...textsOf(purpose, offer.type) }));
}

/** Offers what a member may add to pay with, or to be paid to. */
export function AddNewFundingSource() {
  // The page may be opened without params, and then the defaults of the hook apply.
  const params = useRoute<'AddNewFundingSource'>().params ?? {};
  const { isBackupPayment, isPreferredFundingSource, returnRoute } = params;
  const offers = useOffers(params);
  const goBack = useGoBackTo(returnRoute);

  const ordinaryTitle = isPreferredFundingSource ? 'Add a preferred account' : 'Add a funding source';
  return (
    <PlainPage alignment="center" goBackAction={goBack}>
      <SmartScroll contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={typo.h1}>
            {isBackupPayment ? 'Add backup payment' : ordinaryTitle}
          </Text>
          {isBackupPayment && (
            <Text style={styles.subtitle}>
              Let's make sure your transactions always go through. Prepaid cards & balance can't be used as a
              backup.
            </Text>
          )}
          {isPreferredFundingSource && (
            <Text style={styles.subtitle}>
              We'll default to this when you transact. Only bank accounts can be preferred.
            </Text>
          )}
        </View>
        {offers.map(({ type, title, highlighted, label, subTitle, secondaryTextColor, onPress }, index) => (
          <Fragment key={type}>
            {index > 0 && <Divider reset />}
            <AddBannerCard
              theme="multi2"
              title={title ?? nameOfSource(type)}
              label={label}
              subTitle={subTitle}
              secondaryTextColor={secondaryTextColor}
              hasGradientBackground={highlighted}
              onPress={onPress}
            />
          </Fragment>
        ))}
      </SmartScroll>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.small, padding: size.fixed.regular },
  heading: { gap: size.fixed.extraSmall },
  subtitle: { ...typo.p3, color: colors.secondaryText },
});
