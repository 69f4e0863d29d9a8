/*
 * Puts together the page about boosts and asks for fresh vouchers when it opens or is pulled down.
 * The page passes no boosts to its sections: each reads what it needs through its own hooks, so a
 * section can fill in while others still wait. The order of the sections matters for the dividers,
 * since ExpiredBoosts brings its own and comes last.
 */
import { useLayoutEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { boosts } from '@/components/images/boosts';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { VouchersList } from '@/components/merchants/VouchersList';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { toggleApplyVoucher, updateCashBackVouchers } from '@/hooks/boosts/useVoucher';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BoostHistory } from './BoostHistory';
import { AvailableBoosts, ExpiredBoosts } from './BoostLists';
import { VouchersVoucherBanner } from './VouchersVoucherBanner';

/** Everything about boosts: what they are, where they count, and which ones the member has and had. */
export function Vouchers() {
  // The empty dependency list makes this run once per mount, so coming back to a page that stayed
  // mounted doesn't ask again. The promise is dropped on purpose, as nothing here waits for it.
  useLayoutEffect(() => {
    void updateCashBackVouchers();
  }, []);
  // With refreshing held at false, the indicator doesn't follow the request; new vouchers just
  // appear in the sections when they arrive.
  const refresh = <PullToRefresh refreshing={false} onRefresh={() => void updateCashBackVouchers()} />;
  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        head={<VouchersVoucherBanner />}
        refreshControl={refresh}
        contentContainerStyle={styles.page}
      >
        <VoucherHowVouchersWork />
        <View style={styles.shops}>
          <VouchersList hasMore />
        </View>
        <RuleDivider size="lg" />
        <VouchersApplyVoucher />
        <RuleDivider size="lg" />
        <AvailableBoosts />
        <RuleDivider size="lg" />
        <BoostHistory />
        <ExpiredBoosts />
      </SmartScroll>
    </Page>
  );
}

/**
 * The text is fixed and doesn't follow the rate of a voucher. By its terms a boost adds at most
 * $2.50 to a purchase, 25% of $10.
 */
const VoucherHowVouchersWork = () => (
  <View style={styles.explainer}>
    <Text accessibilityRole="header" style={typo.h8}>
      What are boosts?
    </Text>
    <Text style={typo.cardBody1}>
      Boosts give you additional cashback for purchases you apply them to. Boosts can be used at select stores
      to get an extra 25% cashback on the first $10 you spend—on top of the original cashback rate.
    </Text>
  </View>
);

/**
 * Sets the default for the next payment, not for one in progress, so unlike the switch on
 * GiftCardApplyVoucher it isn't disabled when no boosts are left.
 */
function VouchersApplyVoucher() {
  const isApplied = useSelector(({ earn }: RootState) => earn.cbvEnabled);
  return (
    <View style={styles.apply}>
      <Image source={boosts.RocketSmall} style={styles.rocket} />
      <Text style={[typo.title5, styles.applyTitle]}>Apply to next payment</Text>
      <LabelledSwitch label="Apply to next payment" value={isApplied} onChange={toggleApplyVoucher} />
    </View>
  );
}

/**
 * The shops are padded on the left only, so their list can run to the right edge of the screen.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: size.fixed.extraLarge },
  explainer: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  shops: { minHeight: 130, marginBottom: size.fixed.regular, paddingLeft: size.fixed.regular },
  apply: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
  },
  rocket: { width: 20, height: 20 },
  applyTitle: { flex: 1 },
});
