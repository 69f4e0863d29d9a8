/*
 * Shows the total balance with a card for each part that applies, and a button for moving money.
 * `useWalletScreenData` supplies the figures together with the flags that decide between cards,
 * waiting and failure, while the verified flag and deposit access decide which cards appear and
 * what the button does. Pressing a card opens its breakdown, pressing the total opens an
 * explanation. Two independent modal states, one for the explanation and one for the money sheet,
 * live in the page.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { icons } from '@/components/icons/icons';
import { Awaited } from '@/components/lists/Awaited';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { WalletModal } from '@/components/wallet/WalletModal';
import { WalletModalType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { useDepositAccess } from '@/hooks/wallet/useDepositAccess';
import { useMoveMoney } from '@/hooks/wallet/useMoveMoney';
import { useWalletScreenData } from '@/hooks/wallet/useWalletScreenData';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import { BalanceCard } from './BalanceCard';
import type { BalanceType } from './balanceConfigurations';
import { MoveMoneyModal } from './MoveMoneyModal';

/**
 * Both are optional, and each one falls back on its own to the handler from `useMoveMoney`.
 */
export interface BalanceDetailsParams {
  onDeposit?: () => void;
  onWithdraw?: () => void;
}

/** The whole balance, and each of its parts. */
export function BalanceDetails() {
  const { navigate } = useNavigation();
  // Called on each render even if the route brings both handlers, because a hook may not depend on
  // a condition.
  const own = useMoveMoney();
  // A link opens the page without them.
  const { onDeposit = own.onDeposit, onWithdraw = own.onWithdraw } =
    useRoute<'BalanceDetails'>().params ?? {};
  // `walletStats` is read before the balance is known, so whatever is shown from it has to be
  // guarded by `isBalanceKnown`.
  const { data, isBalanceKnown, failed, retry } = useWalletScreenData();
  const { walletStats } = data;
  // A missing flag counts as not verified.
  const isKycVerified = useSelector(({ user }: RootState) => !!user.user.isKycVerified);
  const hasDepositAccess = useDepositAccess(isKycVerified);
  const [isExplained, explain, closeExplanation] = useModal();
  const [isMoving, openSheet, closeSheet] = useModal();

  const { canUseRewardsBalance, availableRewardsBalance, availableGiftCardBalance } = walletStats;
  // Whoever may not pay in can have cash all the same: a reward, or a friend's payment.
  const hasCash = walletStats.availableCashBalance > 0 || walletStats.pendingCashBalance > 0;
  // Pending cash of 5 and pending gift cards of 2.50 make 7.50 incoming. A sum of 0 is falsy and
  // leaves the note out below.
  const incoming = addAmounts(walletStats.pendingCashBalance, walletStats.pendingGiftCardBalance);
  // Dashes rather than a zero, which would read as a real, empty balance.
  const total = isBalanceKnown ? formatCurrency(walletStats.totalBalance) : '--';
  // An empty string stands for a note that does not apply. With locked rewards and nothing
  // incoming the list is a "… locked" text and '', and the filter leaves the first without a
  // trailing dot.
  const parts = [
    canUseRewardsBalance ? '' : `${formatCurrency(availableRewardsBalance)} locked`,
    incoming ? `${formatCurrency(incoming)} incoming` : '',
  ];
  const status = isBalanceKnown ? parts.filter(Boolean).join(' • ') : '';
  // Returns a handler rather than navigating, so `open(...)` can be called during render and the
  // navigation waits for the press.
  const open = (balanceType: BalanceType) => () =>
    navigate('BalanceBreakdown', { balanceType, canUseRewardsBalance });

  // `failed` and `isBalanceKnown` are not exclusive here: if both are true, the retry notice
  // stands above the cards. The waiting notice needs both to be false. With deposit access, a
  // verified member gets the cash card even at zero, and an unverified one gets the verify card,
  // joined by the cash card if there is cash or some is pending. Without access, cash alone
  // decides. The footer button opens the sheet for verified members with access and otherwise goes
  // straight to withdrawing.
  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        <GradientBackground theme="multi2" style={styles.header}>
          <Image
            source={require('../../../assets/wallet/balance_details_header.png') as ImageSourcePropType}
            style={styles.picture}
          />
          <PageSafeArea style={undefined}>
            <NavBarTop containerStyle={styles.nav} />
          </PageSafeArea>
          <Touchable
            accessibilityLabel={['Available', total, status].filter(Boolean).join(' ')}
            onPress={explain}
            style={styles.balance}
          >
            <View style={styles.title}>
              <Text style={typo.p2Bold}>Available</Text>
              <icons.Info width={24} height={24} color={colors.quarla.functional.black_100} />
            </View>
            <Text style={typo.h2}>{total}</Text>
            <Text style={typo.p4Bold}>{status}</Text>
          </Touchable>
        </GradientBackground>
        {failed && <NotLoaded onRetry={retry} />}
        {!failed && !isBalanceKnown && <Awaited onRetry={retry} />}
        {isBalanceKnown && (
          <View style={styles.cards}>
            <BalanceCard
              type="Rewards"
              amount={availableRewardsBalance}
              canUseRewardsBalance={canUseRewardsBalance}
              onPress={open(WalletModalType.REWARD_BALANCE)}
            />
            {(hasCash || (hasDepositAccess && isKycVerified)) && (
              <BalanceCard
                type="Cash"
                amount={walletStats.availableCashBalance}
                transitAmount={walletStats.pendingCashBalance}
                onPress={open(WalletModalType.CASH_BALANCE)}
              />
            )}
            {hasDepositAccess && !isKycVerified && (
              <BalanceCard type="Verify" onPress={() => navigate('VerifyCIPEntry')} />
            )}
            {availableGiftCardBalance > 0 && (
              <BalanceCard
                type="Gift Card"
                amount={availableGiftCardBalance}
                transitAmount={walletStats.pendingGiftCardBalance}
                onPress={open(WalletModalType.GIFT_CARD_BALANCE)}
              />
            )}
          </View>
        )}
      </ScrollView>
      <PageFooter hasGradient>
        <RoundedButton
          isFullWidth
          theme="multi3"
          presentation="heavy"
          size="button1"
          buttonText="Move money"
          onPress={isKycVerified && hasDepositAccess ? openSheet : onWithdraw}
        />
      </PageFooter>
      <WalletModal
        type={WalletModalType.ZELTO_BALANCE}
        visible={isExplained}
        close={closeExplanation}
        walletStats={isBalanceKnown ? walletStats : undefined}
        canUseRewardsBalance={canUseRewardsBalance}
      />
      <MoveMoneyModal
        visible={isMoving}
        closeModal={closeSheet}
        onDeposit={onDeposit}
        onWithdraw={onWithdraw}
        isKycVerified={isKycVerified}
      />
    </Page>
  );
}

/**
 * The header picture is positioned absolutely, so it takes no room from the navigation bar and the
 * total. It comes first in the header, which keeps it behind them.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: size.fixed.large },
  header: { height: 250 },
  picture: { position: 'absolute', top: 0, right: 0, width: 220, height: 280 },
  nav: { backgroundColor: 'transparent' },
  balance: { alignItems: 'flex-start', padding: size.fixed.regular },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  cards: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
});
