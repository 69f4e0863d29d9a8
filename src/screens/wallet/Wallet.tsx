/*
 * Puts the wallet page together: the balance and earnings scroll as the top of the recent history,
 * and a "Move money" button stays within reach. The balance comes from the wallet data, or from
 * the route params until that is known. The button is either in a footer over the list or in the
 * sticky bar, depending on what the list reports while it scrolls. Both open the same sheet, which
 * a route param can open or close too.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { RoundedButton, type RoundedButtonProps } from '@/components/buttons/RoundedButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { UnseenAtFirst } from '@/components/page/UnseenAtFirst';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { useAfterPayments } from '@/hooks/payments/runningPayments';
import { useMoveMoney } from '@/hooks/wallet/useMoveMoney';
import { useWalletScreenData } from '@/hooks/wallet/useWalletScreenData';
import type { Decimal } from '@/store/records/amounts';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { MoveMoneyModal } from './MoveMoneyModal';
import { WalletContent } from './WalletContent';
import type { HistoryFilter } from './WalletFilter';
import { WalletRecentHistory } from './WalletRecentHistory';

/**
 * The fields of `HistoryFilter` are optional here; each one missing becomes an empty string before
 * it goes to the list.
 */
export interface WalletParams extends Partial<HistoryFilter> {
  /** What the page before showed, until the balance itself is known. */
  totalBalance?: Decimal;
  /** Opens the sheet once the page is there. Only another value opens it again. */
  openMoveMoneyModal?: boolean;
}

/**
 * The header appears after 100, the sticky bar after 101, with the same 100 as its offset. Both
 * derive from this value, so change it here and not at one of its uses.
 */
const HEADER_AFTER = 100;
const UNKNOWN = '--';
/** Pages have slid in by then. */
const TRANSITION = 500;

/** The member's money: how much there is, where it came from, and every movement. */
export function Wallet() {
  const params: WalletParams = useRoute<'Wallet'>().params ?? {};
  const { totalBalance, openMoveMoneyModal, date = '', transactionType = '', status = '' } = params;
  const { navigate } = useNavigation();
  const { onDeposit, onWithdraw } = useMoveMoney();
  // `failed` goes two ways: to the list as 'rows', and into `isLoading` of `WalletContent`, which
  // therefore treats a failed load like one still under way. `retry` serves both the list's
  // refetch and `useAfterPayments`.
  const { data, loading, isBalanceKnown, failed, retry } = useWalletScreenData();
  useAfterPayments(retry);
  // The selector returns a plain boolean, so other changes to the user do not render the page
  // through it, and a missing flag counts as not verified.
  const isKycVerified = useSelector(({ user }: RootState) => !!user.user.isKycVerified);
  // Set by the list through `setStickyVisible`. While the bar is shown the footer is taken away,
  // so there are not two "Move money" buttons at once.
  const [isBarShown, setIsBarShown] = useState(false);
  const [isMoving, openSheet, closeSheet] = useModal();

  // The empty dependency list logs the view once per mount, not on each render or change of
  // params.
  useEffect(() => riskifiedLogRequest(RISKIFIED_VIEW.BALANCE), []);

  useEffect(() => {
    // Without a value the sheet is the member's own: a button may have opened it meanwhile.
    if (openMoveMoneyModal === undefined) return;
    // Waits for the page's transition, so the sheet does not open while the page is still sliding.
    // True opens it after 500 ms and false closes it after the same delay. If the value changes or
    // the page goes away earlier, the cleanup cancels the timer, so an outdated request cannot act
    // later.
    const opening = setTimeout(openMoveMoneyModal ? openSheet : closeSheet, TRANSITION);
    return () => clearTimeout(opening);
  }, [openMoveMoneyModal]);

  // With 25 in the params and the balance not yet known, 25 is shown; once it is known, the loaded
  // total replaces it. With neither, the text is '--'. The check below is for undefined, so a
  // balance of 0 is formatted as an amount.
  const known = isBalanceKnown ? data.walletStats.totalBalance : totalBalance;
  // Nobody's money is gone because the network is.
  const balance = known === undefined ? UNKNOWN : formatCurrency(known);
  // Shared by the footer's button and the bar's, which differ in size alone, so text, loading
  // state and action cannot drift apart.
  const moveMoney: RoundedButtonProps = {
    theme: 'multi3',
    presentation: 'heavy',
    isFullWidth: true,
    buttonText: 'Move money',
    loading,
    onPress: openSheet,
  };

  return (
    <Page>
      <WalletRecentHistory
        date={date}
        transactionType={transactionType}
        status={status}
        failed={failed ? 'rows' : undefined}
        refetchData={retry}
        top={
          <WalletContent
            {...data}
            balance={balance}
            isLoading={loading || failed}
            isKycVerified={isKycVerified}
            onBalance={() => navigate('BalanceDetails', { onDeposit, onWithdraw })}
          />
        }
        bottom={<View style={styles.end} />}
        showHeaderAfter={HEADER_AFTER}
        header={
          <PageSafeArea style={styles.header}>
            <NavBarTop title="Wallet" alignment="center" />
          </PageSafeArea>
        }
        showStickyFooterAfter={HEADER_AFTER + 1}
        stickyFooterOffset={HEADER_AFTER}
        setStickyVisible={setIsBarShown}
        stickyFooter={
          <View style={styles.bar}>
            <View style={styles.total}>
              <Text style={typo.h7}>{balance}</Text>
              <Text style={styles.caption}>Zelto Balance</Text>
            </View>
            <View style={styles.action}>
              <RoundedButton {...moveMoney} size="button2" />
            </View>
          </View>
        }
      />
      {!isBarShown && (
        // Over the list, not below it: the page must not change its height while it scrolls.
        <View pointerEvents="box-none" style={styles.footer}>
          <PageFooter hasGradient>
            <RoundedButton {...moveMoney} size="button1" />
          </PageFooter>
        </View>
      )}
      <UnseenAtFirst>
        <MoveMoneyModal
          visible={isMoving}
          closeModal={closeSheet}
          onDeposit={onDeposit}
          onWithdraw={onWithdraw}
          isKycVerified={isKycVerified}
        />
      </UnseenAtFirst>
    </Page>
  );
}

const { black_400, white } = colors.quarla.functional;

/**
 * The footer is positioned absolutely and takes no room in the layout. `end` makes up for it at
 * the bottom of the list; if the footer grows, that height has to grow too, or the last rows stay
 * hidden beneath it.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: white },
  /** What the footer covers. */
  end: { height: 110 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    paddingTop: size.fixed.small,
    paddingBottom: size.fixed.regular,
    borderTopWidth: 1,
    borderTopColor: black_400,
    backgroundColor: white,
  },
  total: { flexShrink: 1, gap: 3 },
  action: { flex: 1, minWidth: 155 },
  caption: { ...typo.p5, color: colors.secondaryText },
});
