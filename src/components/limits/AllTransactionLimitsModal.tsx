/*
 * Shows the limits kept in the store as a list in a full sheet, group after group, with the chosen
 * bank account's own entry at the end. The store also says whether loading is under way or has
 * failed, and that decides whether a loader or a retry notice appears. Both the sheet's own
 * closing and the footer button call `onClose`; whether the sheet is open is the parent's to
 * decide.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { PageHeader } from '@/components/headers/PageHeader';
import { FullSheet } from '@/components/modals/FullSheet';
import { PageFooter } from '@/components/page/PageFooter';
import type { TransactionType } from '@/constants/appEnums';
import { loadLimitsAgain } from '@/hooks/limits/loadLimits';
import type { LimitCategories, LimitsAndStatsType, LimitsAndStatsValue } from '@/store/records/limits';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { NotLoaded } from '../lists/NotLoaded';
import { Loader } from '../panels/Loader';
import { limitsSheetTitle } from './limitTexts';
import type { SelectedBankAccount } from './SelectedBankAccount';
import { TransactionLimitItem } from './TransactionLimitItem';

export interface AllTransactionLimitsModalProps {
  transactionType: TransactionType;
  isModalOpen: boolean;
  onClose: () => void;
  /**
   * Null or left out adds no row.
   */
  selectedBankAccount?: SelectedBankAccount | null;
}

/**
 * The spread copies the list first, because `sort` works in place and would change the array in
 * the store. A missing group gives an empty list, a missing `order` counts as 0, and equal orders
 * keep the sequence they came in.
 */
const sorted = (group?: LimitsAndStatsType | null): LimitsAndStatsValue[] =>
  [...(group?.values ?? [])].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));

/** By what they limit, each group in the backend's order. */
const inOrder = ({ offer, transaction, userSpend, tierSpend }: LimitCategories) => [
  ...sorted(offer?.offer),
  ...sorted(transaction?.transaction),
  ...sorted(userSpend?.userSpend),
  ...sorted(userSpend?.userSpendAtMerchant),
  ...sorted(tierSpend?.tierSpend),
];

/** Every limit that holds for the amount being entered. */
export function AllTransactionLimitsModal({
  transactionType,
  isModalOpen,
  onClose,
  selectedBankAccount,
}: AllTransactionLimitsModalProps) {
  // One field per selector: each gives back a stored value, so the sheet renders again only when
  // one of the three changes. A selector returning a new object would do so after every action.
  const report = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.limitsAndStats);
  const isLoading = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.loading);
  // Failure does not hide limits that are already there; the notice stands above them.
  const hasFailed = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.failed);
  // The loader below waits for an empty list, so a chosen account is enough to keep it away.
  const limits = [...inOrder(report), ...(selectedBankAccount ? [selectedBankAccount] : [])];
  // Used twice, as the visible header and as the sheet's accessible name.
  const title = limitsSheetTitle(transactionType);
  return (
    <FullSheet
      aria-label={title}
      isVisible={isModalOpen}
      onClose={onClose}
      fixedHeader={
        <PageHeader escapeSafeArea isHeaderNavigationHidden title={title} titleStyle={styles.title} />
      }
      fixedFooter={
        <PageFooter hasGradient>
          <Button title="Got it" theme="primary2" onPress={onClose} />
        </PageFooter>
      }
    >
      <View style={styles.limits}>
        {hasFailed && <NotLoaded onRetry={() => void loadLimitsAgain()} />}
        {isLoading && limits.length === 0 && <Loader applyDefaultStyle={false} style={styles.loader} />}
        {limits.map((limit, index) => (
          <TransactionLimitItem
            // biome-ignore lint/suspicious/noArrayIndexKey: two limits may say the same, and none moves
            key={index}
            transactionType={transactionType}
            limit={limit}
          />
        ))}
      </View>
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.h5, textAlign: 'center', width: '100%' },
  loader: { alignItems: 'center' },
  limits: { gap: size.fixed.medium, paddingBottom: size.fixed.large },
});
