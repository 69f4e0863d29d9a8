/*
 * Shows a sheet that splits the member's money into a withdrawable total, cash and rewards, with a
 * note while rewards are locked. The caller owns whether the sheet is open; the sheet only asks
 * for a change through the setter. The inner part reads the balances from the store and hands each
 * to a row, which formats it or passes on that it is unknown. On request it also offers the list
 * of withdrawal limits, whose open state is kept inside.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { PageDivider } from '@/components/dividers/PageDivider';
import { PageHeader } from '@/components/headers/PageHeader';
import { Icon } from '@/components/icons/Icon';
import { FullSheet } from '@/components/modals/FullSheet';
import { Figure } from '@/components/notKnown/NotKnown';
import { PageFooter } from '@/components/page/PageFooter';
import { Text } from '@/components/primitives/Text';
import { TransactionType } from '@/constants/appEnums';
import { useAreRewardsLocked, useKnownBalance } from '@/store/known';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { AllTransactionLimitsModal } from './AllTransactionLimitsModal';
import { rewardsLockNote } from './limitTexts';

export interface WithdrawableBalanceModalProps {
  modalVisibility: boolean;
  /**
   * Called with false by the footer button and by the sheet's own closing. The sheet stays open
   * until the caller passes the new value back as modalVisibility.
   */
  setModalVisibility: (isVisible: boolean) => void;
  /** Offers the list of all limits. */
  withLimitsLink?: boolean;
  /** Where it is not what the account could withdraw in general: only cash leaves a paused one. */
  withdrawable?: number;
}

const { black_100, black_300 } = colors.quarla.functional;

/** Which part of the member's money can be withdrawn, and why not all of it. */
export function WithdrawableBalanceModal({
  modalVisibility,
  setModalVisibility,
  withLimitsLink = false,
  withdrawable,
}: WithdrawableBalanceModalProps) {
  const close = () => setModalVisibility(false);
  return (
    <FullSheet
      aria-label="Withdrawable Balance"
      isVisible={modalVisibility}
      onClose={close}
      fixedHeader={
        <PageHeader
          escapeSafeArea
          isHeaderNavigationHidden
          title="Withdrawable Balance"
          titleStyle={styles.title}
        />
      }
      fixedFooter={
        <PageFooter hasGradient>
          <Button title="Got it" theme="primary2" onPress={close} />
        </PageFooter>
      }
    >
      <Balances withLimitsLink={withLimitsLink} withdrawable={withdrawable} />
    </FullSheet>
  );
}

/**
 * Holds the store reads and the state of the nested list, so a changed balance renders this part
 * again and not the sheet around it.
 */
function Balances({
  withLimitsLink,
  withdrawable,
}: Pick<WithdrawableBalanceModalProps, 'withLimitsLink' | 'withdrawable'>) {
  // Used only where the caller gives no amount. The fallback goes by a missing value, not a falsy
  // one: a withdrawable of 0 is shown as zero even if this balance is 50. Cash and rewards come
  // from the store in either case.
  const usual = useKnownBalance('totalAvailableWithdrawBalance');
  const cash = useKnownBalance('availableCashBalance');
  const rewards = useKnownBalance('availableRewardsBalance');
  // One flag drives both the lock icon in the rewards row and the note below it; the rewards
  // amount itself stays visible.
  const areRewardsLocked = useAreRewardsLocked();
  // Separate from the visibility of the outer sheet: closing the list of limits leads back to the
  // balances.
  const [isListOpen, setIsListOpen] = useState(false);
  return (
    <View style={styles.balances}>
      <BalanceRow isBold title="Withdrawable Balance" amount={withdrawable ?? usual} />
      <PageDivider />
      <BalanceRow title="Cash Balance" amount={cash} />
      <PageDivider />
      <BalanceRow title="Rewards Balance" amount={rewards} isLocked={areRewardsLocked} />
      {areRewardsLocked && <Text style={styles.note}>{rewardsLockNote}</Text>}
      {withLimitsLink && (
        <>
          <Button
            theme="white"
            title="See all limits"
            textColor={colors.zeltoOrange}
            containerStyle={styles.link}
            onPress={() => setIsListOpen(true)}
          />
          <AllTransactionLimitsModal
            transactionType={TransactionType.WITHDRAW}
            isModalOpen={isListOpen}
            onClose={() => setIsListOpen(false)}
          />
        </>
      )}
    </View>
  );
}

interface BalanceRowProps {
  title: string;
  amount: number | undefined;
  isBold?: boolean;
  isLocked?: boolean;
}

/**
 * An undefined amount stays undefined on its way to Figure, because formatting it would turn "not
 * known" into a figure. Zero is a known amount and is formatted like the others.
 */
function BalanceRow({ title, amount, isBold = false, isLocked = false }: BalanceRowProps) {
  return (
    <View style={styles.row}>
      {isLocked && <Icon type="FontAwesome" name="lock" size={14} color={black_300} />}
      <Text style={[typo.p3, styles.name]}>{title}</Text>
      <Figure
        style={isBold ? typo.p3Bold : typo.p3}
        text={amount === undefined ? undefined : formatCurrency(amount)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.h5, textAlign: 'center', width: '100%' },
  // The footer's fade lies over the end of a long list.
  balances: { paddingBottom: size.fixed.large },
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall / 2 },
  name: { flex: 1, color: black_100 },
  note: { ...typo.p5, color: black_300, marginTop: size.fixed.regular },
  link: { marginTop: size.fixed.medium },
});
