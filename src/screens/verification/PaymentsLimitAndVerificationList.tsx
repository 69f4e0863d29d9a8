/*
 * Lists payment methods under a title, each with its logo, a one-line description and, if known,
 * the amount spent. The list takes its rows from usePagesOfThree, and two small helpers turn each
 * record into the plain values that the item draws. The item knows nothing of the record beyond
 * its image type, so rules about missing or odd data belong in the helpers.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Loader } from '@/components/panels/Loader';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { PaymentMethodType } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { usePagesOfThree } from './usePagesOfThree';

interface ItemProps {
  paymentMethodLogo: PaymentMethod['image'];
  paymentMethodDescription: string;
  /**
   * Left out, it hides the amount. Zero is a real figure and is drawn, which is why the item
   * compares with undefined instead of testing for truthiness.
   */
  paymentMethodTotalLimitSpent?: number;
}

/** One payment method with what was spent of its limit. */
export const PaymentsLimitAndVerificationItem = ({
  paymentMethodLogo,
  paymentMethodDescription,
  paymentMethodTotalLimitSpent,
}: ItemProps) => (
  <View style={styles.item}>
    {paymentMethodLogo && <Image source={paymentMethodLogo} resizeMode="contain" style={styles.logo} />}
    <Text numberOfLines={1} style={styles.description}>
      {paymentMethodDescription}
    </Text>
    {paymentMethodTotalLimitSpent !== undefined && paymentMethodTotalLimitSpent >= 0 && (
      <Text style={styles.spent}>{`${formatCurrency(paymentMethodTotalLimitSpent)} Spent`}</Text>
    )}
  </View>
);

/**
 * A PayPal method with a text is described by that text alone. Everything else joins both parts,
 * so title "Visa" and text "1234" give "Visa 1234"; a missing part becomes an empty string, not
 * the word "undefined".
 */
function describe({ payment_method_type, title, text }: PaymentMethod): string {
  if (payment_method_type === PaymentMethodType.PAYPAL && text) return text;
  return `${title ?? ''} ${text ?? ''}`;
}

function spentOf({ limitedTierSpent }: PaymentMethod): number | undefined {
  // Has to come before the conversion: Number(null) is 0, so a method without a figure would
  // otherwise claim that nothing was spent.
  if (limitedTierSpent === null || limitedTierSpent === undefined) return undefined;
  const spent = Number(limitedTierSpent);
  // "12.5" becomes 12.5 and 0 stays 0, while -3 gives undefined. Text that is no number becomes
  // NaN, which fails this comparison too, so it hides the amount instead of printing NaN.
  return spent >= 0 ? spent : undefined;
}

interface ListProps {
  listTitle: string;
  paymentMethodsList: PaymentMethod[];
  isLoading?: boolean;
}

export function PaymentsLimitAndVerificationList({
  listTitle,
  paymentMethodsList,
  isLoading = false,
}: ListProps) {
  // The divider above a row depends on its index within `shown`, so the first visible row has
  // none.
  const { shown, more } = usePagesOfThree(paymentMethodsList, isLoading);
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {listTitle}
      </Text>
      <Loader loading={isLoading} style={styles.loader}>
        {shown.map((method, index) => (
          <View key={method.id ?? method.title}>
            {index > 0 && <Divider />}
            <PaymentsLimitAndVerificationItem
              paymentMethodLogo={method.image}
              paymentMethodDescription={describe(method)}
              paymentMethodTotalLimitSpent={spentOf(method)}
            />
          </View>
        ))}
        {more && (
          <>
            <Divider />
            <Touchable onPress={more.onPress} style={styles.more}>
              <Text style={typo.p3Bold}>{more.title}</Text>
            </Touchable>
          </>
        )}
      </Loader>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.title4, marginBottom: size.fixed.small },
  loader: { minHeight: 60 },
  item: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  logo: { width: 35, height: 25 },
  description: { ...typo.p3, maxWidth: '55%' },
  spent: { ...typo.p3Bold, marginLeft: 'auto' },
  more: { alignItems: 'center', padding: size.fixed.extraSmall },
});
