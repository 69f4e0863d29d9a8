import { useState } from 'react';
import { memberRequest } from '@/api/memberRequest';
import { PaymentMethodType } from '@/constants/appEnums';
import { useRunning } from '@/hooks/generic/useRunning';
import { setActionUserSpendPower, setActionUserSpendPowerLoading } from '@/store/actions';
import type { UserSpendPower } from '@/store/slices/spendPower';
import { store } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';

async function load(paymentId: string): Promise<void> {
  const path = `/trust-service/user/spend-power/${paymentId}?paymentType=${PaymentMethodType.BANK_ACCOUNT}`;
  const spendPower = await memberRequest<UserSpendPower>(path);
  store.dispatch(setActionUserSpendPower(spendPower, paymentId));
}

/** What the member may spend from a bank account now. Other kinds of funding source have no such limit. */
export function useSpendPower() {
  const [loading, run] = useRunning();
  const [asked] = useState(() => new Set<string>());
  useKeepFresh(() => Promise.all([...asked].map(load)).catch(() => false));

  async function getUserSpendPower(paymentId: string, paymentType: string): Promise<void> {
    if (paymentType !== PaymentMethodType.BANK_ACCOUNT) return;
    asked.add(paymentId);
    store.dispatch(setActionUserSpendPowerLoading(paymentId));
    try {
      await run(() => load(paymentId));
    } catch {
      // The entry stays without a figure: an old one would promise what may be gone.
    }
  }

  return { getUserSpendPower, loading };
}
