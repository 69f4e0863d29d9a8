/*
 * Keeps the choice in local state while it is being saved and lays it over the stored preferences
 * for its own role. That same state keeps out a second choice, and it is cleared however the
 * saving ends, after which the store is read again.
 */
import { useState } from 'react';
import { parseError } from '@/api/parseError';
import { useLoader } from '@/components/overlays/OverlayLoaderProvider';
import type { PaymentPreferenceOption } from '@/constants/appEnums';
import { preferenceKeys, setPreferredPaymentMethod } from '@/hooks/funding/preferredPaymentMethod';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';

/** Gives roles to funding sources. The choice shows at once, and the one before it again when it is refused. */
export function usePreferenceChoice() {
  const preferred = useKnownSources((sources) => sources.preferredPaymentMethods);
  const loader = useLoader();
  const [choice, setChoice] = useState<{ role: PaymentPreferenceOption; id?: string | null }>();

  return {
    // A source without an id still hides the stored holder here, because the role decides and not
    // the id.
    holderOf: (role: PaymentPreferenceOption): string | null | undefined =>
      choice?.role === role ? choice.id : preferred?.[preferenceKeys[role]].id,

    /** Answers whether the member may go on. */
    async choose(role: PaymentPreferenceOption, source: PaymentMethod, functionName: string) {
      // The caller gets the same false for a choice turned down because another is being saved.
      if (choice) return false;
      setChoice({ role, id: source.id });
      loader?.startLoader();
      try {
        await setPreferredPaymentMethod(source, role);
        return true;
      } catch (error) {
        parseError(error, {
          loggerDetails: { fileName: 'SelectFundingSource', functionName },
          isAwaited: true,
        });
        return false;
      } finally {
        setChoice(undefined);
        loader?.stopLoader();
      }
    },
  };
}
