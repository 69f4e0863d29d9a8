import { useRoute as useAnyRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '../app/navigationHooks';
import type { ReturnRoute } from '../app/returnRoute';
import { useModal } from '../generic/useModal';

const reopening = { isConfirmationModalOpen: true };

/** Leads back to the page with its confirmation open. The page still holds the original, which stays as it is. */
export const toOpenConfirmation = (returnRoute?: ReturnRoute): ReturnRoute | undefined =>
  returnRoute && { ...returnRoute, params: { ...returnRoute.params, ...reopening } };

/** Whether a page's confirmation sheet shows, and what opens and closes it. Flows that end at the page open it again. */
export function useConfirmationModal() {
  const navigation = useNavigation();
  const params = useAnyRoute().params as Partial<typeof reopening> | undefined;
  const [isOpen, open, close] = useModal();
  const isAskedFor = params?.isConfirmationModalOpen === true;

  useEffect(() => {
    if (!isAskedFor) return;
    open();
    // Left as it is, the next return would change nothing.
    navigation.setParams({ isConfirmationModalOpen: undefined } as never);
  }, [isAskedFor]);

  return [isOpen, open, close] as const;
}
