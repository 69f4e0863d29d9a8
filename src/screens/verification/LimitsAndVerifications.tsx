/*
 * Sums up the member's standing: the trust status from the store, and how many payment methods are
 * limited and how many verified. The methods come sorted by tier from one hook, a second hook
 * turns that result into the two counts, and each count becomes a row leading to its list. Pulling
 * down refreshes the payment methods, and the counts follow from them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Divider } from '@/components/dividers/Divider';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { prependIconToTitle } from '@/components/verification/prependIconToTitle';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { getDisplayTextAndColorByTrustStatus } from '@/hooks/verification/trustStatusDisplay';
import {
  useCategorizePaymentsByLimitTier,
  useTotalCountByTierAndStatus,
} from '@/hooks/verification/useCategorizePaymentsByLimitTier';
import type { RouteName } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface LimitsAndVerificationsParams {
  /** Where the back arrow leads, in place of the page before. */
  screenName?: RouteName;
  /** Whatever else the page before it knew. */
  [more: string]: unknown;
}

/** How the account stands, and how many of its payment methods are limited or verified. */
export function LimitsAndVerifications() {
  const navigation = useNavigation();
  // The screen can be opened without params; screenName is then undefined and goBackAction too,
  // which leaves the back arrow to PlainPage.
  const { screenName } = useRoute<'LimitsAndVerifications'>().params ?? {};
  const trustStatus = useSelector(({ user }: RootState) => user.user.trustStatus);
  // The source of both counts. Its result and isLoading are handed to the counting hook below, so
  // the two always speak of the same load.
  const { paymentMethodsByLimitTier, isLoading, refreshPaymentMethods } = useCategorizePaymentsByLimitTier();
  const { totalCountLimitedPayments, totalCountVerifiedPayments } = useTotalCountByTierAndStatus({
    paymentMethodsByLimitTier,
    isLoading,
  });
  // Can come back empty for a status that has nothing to show; the whole block with its divider is
  // then left out.
  const standing = getDisplayTextAndColorByTrustStatus(trustStatus);

  // goBackAction is a function only when a screenName was given, so the arrow leads to that
  // screen. The heading and the standing lie outside LoadedWallet, which wraps only the two count
  // rows.
  return (
    <PlainPage
      // Any page will do for the types: none is opened with parameters here.
      goBackAction={screenName && (() => navigation.navigate(screenName as 'Wallet'))}
    >
      <ScrollView
        refreshControl={<PullToRefresh refreshing={false} onRefresh={refreshPaymentMethods} />}
        contentContainerStyle={styles.content}
      >
        <Text accessibilityRole="header" style={typo.h1}>
          Limits & Verifications
        </Text>
        {standing && (
          <View>
            <Text style={typo.p4}>Trust Status</Text>
            <Text style={[typo.p1, { color: standing.color }]}>{standing.text}</Text>
            <Divider />
          </View>
        )}
        <Text accessibilityRole="header" style={styles.heading}>
          Spend Limits Per Payment Method
        </Text>
        <LoadedWallet>
          <View>
            <CountRow
              count={totalCountLimitedPayments}
              title="Payment Methods Are Limited"
              subtitle="After a payment method is stopped for review, spend limits are placed on it for a period of time."
              color={colors.orange_100}
              onPress={() => navigation.navigate('PaymentMethodsLimitedList')}
            />
            <CountRow
              count={totalCountVerifiedPayments}
              title="Payment Methods Are Verified"
              subtitle="Once your payment methods reach verified status, only account spent limits apply."
              color={colors.green_100}
              onPress={() => navigation.navigate('PaymentMethodsVerifiedList')}
            />
          </View>
        </LoadedWallet>
        <Text accessibilityRole="header" style={styles.heading}>
          Account Spend Limits
        </Text>
      </ScrollView>
    </PlainPage>
  );
}

interface CountRowProps {
  /**
   * Decides how the row behaves as well as what it says. At 0 it is disabled, loses its arrow and
   * has a grey icon; at 3 it reads "3 Payment Methods Are Limited" and can be pressed.
   */
  count: number;
  title: string;
  subtitle: string;
  /**
   * Used for the icon only when the count is above 0.
   */
  color: string;
  /**
   * Given in every case; isDisabled is what keeps a row with nothing behind it from opening an
   * empty list.
   */
  onPress: () => void;
}

/** Leads to the payment methods that it counts, if there are any. */
const CountRow = ({ count, title, subtitle, color, onPress }: CountRowProps) => (
  <MenuButtonItem
    borderBottom
    isDisabled={count === 0}
    showRightActionIcon={count > 0}
    title={prependIconToTitle(`${count} ${title}`, count > 0 ? color : colors.black_300)}
    titleStyle={styles.rowTitle}
    subtitle={subtitle}
    subtitleStyle={styles.rowSubtitle}
    subtitleProps={{ numberOfLines: null }}
    onPress={onPress}
  />
);

/**
 * The subtitle may take the full width, and with numberOfLines set to null in the row it is meant
 * to be shown whole and not cut short.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.small, padding: size.fixed.regular },
  heading: { ...typo.subtitle3, color: colors.black_300 },
  rowTitle: { ...typo.title6, color: colors.black_100 },
  rowSubtitle: { ...typo.p5, color: colors.black_300, maxWidth: '100%' },
});
