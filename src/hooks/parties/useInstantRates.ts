import { useSelector } from 'react-redux';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';
import { instantRateFor, type PaymentKind } from './partyRates';

/** "Earn 5%", "Earn up to 3%" or "Earn cashback": what a party pays at once for each way of paying. */
export function useInstantRates({ instant_rate }: Pick<PurchasePartyRecord, 'instant_rate'>) {
  const fees = useSelector(({ payment }: RootState) => payment.feePercentages.GIFT_CARD);
  return (kind: PaymentKind): string => {
    const rate = instantRateFor(instant_rate, kind, fees);
    if (rate === undefined) return 'Earn cashback';
    return `Earn ${kind === 'Credit card & everything else' ? 'up to ' : ''}${rate}%`;
  };
}
