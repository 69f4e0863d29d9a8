import { useEffect, useRef } from 'react';
import { useFinancialAggregator } from '@/hooks/banks/useFinancialAggregator';
import type { FundingSourceOption } from '@/store/records/funding';

/** Asks once what may be spent from each source, as soon as there are any. */
export function useSpendPowerOnce(sources: readonly FundingSourceOption[] | null): void {
  const { getUserSpendPower } = useFinancialAggregator();
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasAsked.current || !sources?.length) return;
    hasAsked.current = true;
    for (const { id, payment_method_type } of sources) {
      if (id) void getUserSpendPower(id, payment_method_type ?? '');
    }
  }, [sources]);
}
