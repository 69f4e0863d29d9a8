/*
 * Shows one wallet balance above the transactions that belong to it, with a bar that takes over on
 * scrolling and a modal that explains the balance. The outer component lets only a balance type
 * with a configuration through; the inner one takes its title, figures and transaction filter from
 * that configuration. The wallet figures and the transactions are loaded separately, but share one
 * failure notice and one retry.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { CircleButton } from '@/components/buttons/CircleButton';
import { StickyNavBar } from '@/components/headers/StickyNavBar';
import { TopNavigation } from '@/components/headers/TopNavigation';
import { icons } from '@/components/icons/icons';
import { Awaited } from '@/components/lists/Awaited';
import { Figure } from '@/components/notKnown/NotKnown';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { WalletModal } from '@/components/wallet/WalletModal';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useMonthlyTransactions } from '@/hooks/wallet/useMonthlyTransactions';
import { useWalletScreenData } from '@/hooks/wallet/useWalletScreenData';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { type BalanceType, balanceConfigurations } from './balanceConfigurations';
import { TransactionHistoryList } from './TransactionHistoryList';

/**
 * The page reads these as Partial, because at run time even the balance type can be missing.
 * Without `canUseRewardsBalance` the wallet's own figure decides.
 */
export interface BalanceBreakdownParams {
  balanceType: BalanceType;
  canUseRewardsBalance?: boolean;
}

/** One balance, and everything that concerned it. */
export function BalanceBreakdown() {
  const params: Partial<BalanceBreakdownParams> = useRoute<'BalanceBreakdown'>().params ?? {};
  const { balanceType = '' } = params;
  // Own keys only, so a name inherited from the prototype does not pass for a balance. The cast
  // further down relies on this.
  const isKnown = Object.hasOwn(balanceConfigurations, balanceType);
  // A push message opens the page without saying which balance.
  useCloseIf(!isKnown);
  // This return has to stay below the hooks, so that they run in the same order on each render.
  // The empty page stands until the close takes effect.
  if (!isKnown) return <Page />;
  return <Breakdown {...params} balanceType={balanceType as BalanceType} />;
}

const { black_150, black_400, black_500 } = colors.quarla.functional;

/**
 * Needs a balance type that has a configuration, since taking fields out of an undefined one would
 * throw. Being a component of its own, it runs its hooks only once that is settled.
 */
function Breakdown({ balanceType, ...params }: BalanceBreakdownParams) {
  const { data, loading, isBalanceKnown, failed, retry } = useWalletScreenData();
  const { walletStats } = data;
  // A link names the balance alone.
  const canUseRewardsBalance = params.canUseRewardsBalance ?? (loading || walletStats.canUseRewardsBalance);
  const { title, balance, pending, transactionTypes, listType, filterFunc } =
    balanceConfigurations[balanceType];
  // Everything but the list itself is collected in `pages` and spread into the history list below.
  // The spread must come first there, because `failed` and `refetchData` replace two of its
  // values.
  const { monthlyTransactionsList, ...pages } = useMonthlyTransactions({
    types: transactionTypes,
    filterFunc,
  });
  const [isExplained, setIsExplained] = useState(false);

  // Stays undefined until the balance is known, so that no made-up figure is shown.
  const amount = isBalanceKnown ? formatCurrency(balance(walletStats)) : undefined;
  // An unknown balance, a configuration without `pending` and an empty result all end as '', so
  // the code below can simply test for truth.
  const waiting = (isBalanceKnown && pending?.(walletStats)) || '';
  // Without a route parameter the rewards count as usable while loading, so "Locked" does not
  // flash up before the answer is there.
  const locked = balanceType === 'REWARD_BALANCE' && !canUseRewardsBalance ? 'Locked' : '';

  // `back` and `explain` are made once and placed in both the sticky bar and the top navigation.
  const back = <BackButton backgroundColor={black_400} />;
  const explain = (
    <CircleButton
      accessibilityLabel={`About the ${title}`}
      backgroundColor={black_400}
      onPress={() => setIsExplained(true)}
    >
      <icons.navigation.Info width="100%" height="100%" />
    </CircleButton>
  );
  // The sticky bar passes a line, the top none, as the large figure stands below it there. Empty
  // parts are filtered out: "$20" with nothing pending on a locked balance gives "$20 • Locked",
  // and an unknown amount gives just "Locked". A pending sum takes the place of "Locked" in both
  // spots.
  const named = (line?: string): ReactNode => (
    <View style={styles.names}>
      <Text accessibilityRole="header" style={typo.h8}>
        {title}
      </Text>
      <Text style={styles.line}>{line}</Text>
    </View>
  );

  // The list's own failure comes first. A wallet failure is reported only while the balance is
  // unknown, so a failed renewal leaves a known figure standing without a notice.
  return (
    <Page>
      <TransactionHistoryList
        {...pages}
        // One notice for both.
        failed={pages.failed ?? (failed && !isBalanceKnown ? 'rows' : undefined)}
        refetchData={() => {
          // Both loads start again, as the shared notice does not tell which of them failed.
          pages.refetchData();
          retry();
        }}
        transactionList={monthlyTransactionsList}
        listType={listType}
        showHeaderAfter={100}
        header={
          <StickyNavBar
            accessoryLeft={back}
            accessoryRight={explain}
            accessoryCenter={named([amount, waiting || locked].filter(Boolean).join(' • '))}
          />
        }
        top={
          <PageSafeArea style={styles.top}>
            <TopNavigation
              accessoryLeft={back}
              accessoryRight={explain}
              accessoryCenter={named()}
              style={styles.bar}
            />
            <Figure style={typo.h2} width={150} text={amount} />
            {!isBalanceKnown && !failed && <Awaited onRetry={retry} />}
            <Text style={styles.line}>{waiting ? `+${waiting}` : locked}</Text>
          </PageSafeArea>
        }
      />
      <WalletModal
        type={balanceType}
        visible={isExplained}
        close={() => setIsExplained(false)}
        walletStats={isBalanceKnown ? walletStats : undefined}
        canUseRewardsBalance={canUseRewardsBalance}
      />
    </Page>
  );
}

/**
 * In `line` the colour follows the spread, so it wins over one that the type style may carry.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch' },
  names: { alignItems: 'center', gap: 2 },
  top: {
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    paddingTop: size.fixed.extraSmall,
    paddingBottom: size.fixed.large,
    backgroundColor: black_500,
  },
  line: { ...typo.p4, color: black_150 },
});
