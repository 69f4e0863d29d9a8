import { useState } from 'react';
import { logError } from '@/api/logger';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import type { selectionTypeOf } from '@/hooks/funding/useTransactionFunding';
import { setFundingSource } from '@/store/actions';
import type { FundingSourceOption } from '@/store/records/funding';
import { store } from '@/store/store';

interface SourcePick
  extends Pick<FundingChoice, 'onFundingSourceSelected' | 'shouldGoBackOnFundingSourceSelected' | 'onBack'> {
  transactionType: ReturnType<typeof selectionTypeOf>;
  applyBalance: boolean;
  /** What the balance pays of the order, if it is applied. */
  balancePart: number;
}

/** Takes the source that the member presses, for the store or for whoever asked, and leaves the page. One at a time. */
export function useSourcePick({ transactionType, applyBalance, balancePart, ...choice }: SourcePick) {
  const navigation = useNavigation();
  const [appliedId, setAppliedId] = useState<string | null>(null);

  /** Answers what is to be stored, if anything: whoever takes the choice may keep it. */
  async function handOver(option: FundingSourceOption): Promise<FundingSourceOption | undefined> {
    if (!choice.onFundingSourceSelected) return option;
    const source = { ...option, vidazavu_amount: applyBalance ? balancePart : 0 };
    const answer = (await choice.onFundingSourceSelected(source, applyBalance)) as
      | { success?: boolean }
      | undefined;
    return answer?.success === true ? source : undefined;
  }

  async function apply(option: FundingSourceOption): Promise<void> {
    const source = await handOver(option);
    if (source) store.dispatch(setFundingSource(source, transactionType));
    // The member may have left while the choice was taken.
    if (choice.shouldGoBackOnFundingSourceSelected !== false && navigation.isFocused()) navigation.goBack();
    choice.onBack?.();
  }

  function pick(option: FundingSourceOption): void {
    if (appliedId) return;
    setAppliedId(option.id ?? null);
    apply(option)
      .catch((error) => logError(error, { fileName: 'ChooseFundingSource', functionName: 'pick' }))
      .finally(() => setAppliedId(null));
  }

  return { appliedId, pick };
}
