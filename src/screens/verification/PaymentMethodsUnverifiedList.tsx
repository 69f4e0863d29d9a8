/*
 * Draws the page of payment methods that fall in the `no_tier_unverified` group. One hook supplies
 * the grouped methods, the refresh handler and the loading flag; the group then passes through
 * usePagesOfThree, which returns the rows to draw and, where there is one, the button that reveals
 * more. Pressing a row leads on to VerifyCard with that card, or to Support once its check has
 * failed.
 */
import { Divider } from '@/components/dividers/Divider';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { prependIconToTitle } from '@/components/verification/prependIconToTitle';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { linkedName } from '@/hooks/funding/methodTitles';
import { useCategorizePaymentsByLimitTier } from '@/hooks/verification/useCategorizePaymentsByLimitTier';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { LimitPage } from './LimitPage';
import { usePagesOfThree } from './usePagesOfThree';

/** The cards that may not pay before the member has proven to own them. */
export function PaymentMethodsUnverifiedList() {
  const navigation = useNavigation();
  const { paymentMethodsByLimitTier, refreshPaymentMethods, isLoading } = useCategorizePaymentsByLimitTier();
  // The rows are drawn from `shown`, not from the group itself, so any extra filter or sorting has
  // to happen before this call.
  const { shown, more } = usePagesOfThree(paymentMethodsByLimitTier.no_tier_unverified, isLoading);

  return (
    <LimitPage title="Unverified" onRefresh={refreshPaymentMethods}>
      <Text accessibilityRole="header" style={typo.title3}>
        Verify these payment methods to spend with them.
      </Text>
      <Text style={typo.p3}>
        To protect cardholders, we sometimes require you to establish proof of card ownership before using.
      </Text>
      <Divider />
      {shown.map((bankCard) => {
        // Settles wording, colour and destination together. Only the status 'FAILED' gives the
        // bare name in red and opens Support; any other status, a missing one included, gives
        // "Verify" plus the name in orange and opens VerifyCard.
        const hasFailed = bankCard.bankCardStatus === 'FAILED';
        return (
          <MenuButtonItem
            key={bankCard.bankCardId ?? bankCard.text}
            borderBottom
            title={prependIconToTitle(
              hasFailed ? linkedName(bankCard) : `Verify ${linkedName(bankCard)}`,
              hasFailed ? colors.red_100 : colors.orange_100,
            )}
            subtitle={hasFailed ? "Couldn't be verified · Contact support" : 'Required'}
            onPress={() =>
              hasFailed ? navigation.navigate('Support') : navigation.navigate('VerifyCard', { bankCard })
            }
          />
        );
      })}
      {more && (
        <Touchable onPress={more.onPress}>
          <Text center style={typo.p3Bold}>
            {more.title}
          </Text>
        </Touchable>
      )}
    </LimitPage>
  );
}
