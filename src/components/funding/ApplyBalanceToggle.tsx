/*
 * Shows a row whose switch decides whether the in-app balance takes part in paying, together with
 * the modal that explains that balance. A flip first writes the choice to the payment slice. If
 * the caller gave a callback and a source is selected, the balance's share is then put on a copy
 * of that source, which is stored and handed to the callback. The switch shows the prop and not a
 * state of its own, so the parent has to pass the new choice back down. Local state covers nothing
 * but whether the modal is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '@/api/logger';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { WalletModal } from '@/components/wallet/WalletModal';
import { PaymentMethodType, type TransactionType, WalletModalType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { getPaymentMethodIconFromPaymentMethod } from '@/hooks/funding/methodTitles';
import { useBalanceForTransaction } from '@/hooks/funding/useBalanceForTransaction';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import { useAreRewardsLocked } from '@/store/known';
import type { Decimal } from '@/store/records/amounts';
import type { FundingSourceOption } from '@/store/records/funding';
import { setApplyBalance, setFundingSource } from '@/store/slices/payment';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { formatCurrency } from '@/utils/money';

export interface ApplyBalanceToggleProps {
  transactionType: TransactionType;
  /** Dollars to pay. */
  fundingAmount?: Decimal;
  /**
   * The default replaces undefined but not null, so null reaches the component and counts as off.
   */
  applyZeltoBalance?: boolean | null;
  /** The balance pays all of it, so nothing is left to choose. */
  balanceSufficient?: boolean;
  allowVidazAvu?: boolean;
  /**
   * Receives the source with its vidazavu_amount already set. A returned promise is awaited, so
   * its rejection ends up in the log.
   */
  onFundingSourceSelected?: (source: FundingSourceOption, applyBalance: boolean) => unknown;
  onOpenBalanceDetails?: () => void;
}

/** Lets the in-app balance pay all or part of a transaction. */
export function ApplyBalanceToggle({
  transactionType,
  fundingAmount = 0,
  applyZeltoBalance = false,
  balanceSufficient = false,
  allowVidazAvu,
  onFundingSourceSelected,
  onOpenBalanceDetails,
}: ApplyBalanceToggleProps) {
  const navigation = useNavigation();
  const { walletStats, isKnown } = useWalletStats(true);
  const areRewardsLocked = useAreRewardsLocked();
  // Both undefined and 0 disable the switch, unless the balance is already applied: then it stays
  // usable, so that the member can still turn it off.
  const available = useBalanceForTransaction(transactionType);
  const { selectedFundingSource } = useSelectedFundingSource({
    transactionType,
    allowVidazAvu,
    orderAmount: fundingAmount,
  });
  const [areDetailsOpen, setAreDetailsOpen] = useState(false);

  /** What the balance pays beside the source goes with the source, for whoever charges it. */
  async function shareWithSource(isOn: boolean): Promise<void> {
    if (!onFundingSourceSelected || !selectedFundingSource) return;
    // The share is capped by the amount and by the balance: 40 to pay with 25 available gives 25,
    // and 10 to pay gives 10. An unreadable amount would make Math.min return NaN, hence the
    // fallback to 0. Switching off writes 0, which clears the share of an earlier flip.
    const vidazavu_amount = isOn ? Math.min(Number(fundingAmount) || 0, available ?? 0) : 0;
    const source = { ...selectedFundingSource, vidazavu_amount };
    store.dispatch(setFundingSource(source, transactionType));
    // Awaiting inside the async function turns a synchronous throw of the callback into a
    // rejection too, so the one catch in apply covers both.
    await onFundingSourceSelected(source, isOn);
  }

  function apply(isOn: boolean): void {
    // Dispatched before the source is shared, so the callback already finds the new flag in the
    // store. The amounts used for the share are still those of the render in which the switch was
    // flipped.
    store.dispatch(setApplyBalance(isOn, transactionType));
    shareWithSource(isOn).catch((error) =>
      logError(error, {
        fileName: 'ApplyBalanceToggle',
        functionName: 'setApplyZeltoBalance',
        loggerMsg: 'Unable to update funding source!',
      }),
    );
    // Does not wait for the callback to finish. Switching off stays on the page, where another
    // source can be picked.
    if (isOn && balanceSufficient) navigation.goBack();
  }

  function openDetails(): void {
    onOpenBalanceDetails?.();
    setAreDetailsOpen(true);
  }

  const title = available === undefined ? 'Apply balance' : `Apply ${formatCurrency(available)}`;
  return (
    <View>
      <ListItemAdvance
        title={title}
        subTitle="Available Zelto balance"
        subTitleInfoAction={openDetails}
        leftElement={
          <Thumbnail size={30} uri={getPaymentMethodIconFromPaymentMethod(PaymentMethodType.VIDAZAVU)} />
        }
        leftElementContainer={styles.icon}
        rightElement={
          <LabelledSwitch
            label={title}
            value={!!applyZeltoBalance}
            disabled={!available && !applyZeltoBalance}
            onChange={apply}
          />
        }
        titleContainer={styles.line}
        containerStyle={styles.card}
      />
      <WalletModal
        type={WalletModalType.AVAILABLE_ZELTO_BALANCE}
        visible={areDetailsOpen}
        close={() => setAreDetailsOpen(false)}
        canUseRewardsBalance={!areRewardsLocked}
        walletStats={isKnown ? walletStats : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  icon: { marginRight: size.fixed.extraSmall },
  line: { flexDirection: 'row', alignItems: 'center' },
});
