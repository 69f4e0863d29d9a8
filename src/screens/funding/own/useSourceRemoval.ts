/*
 * Decides how the removal of a source is confirmed and carries it out. The server is asked for
 * scheduled events first; if there are some, or the answer is not there, a sheet opens, otherwise
 * a plain prompt. Both ways end in the same step, which removes the source and goes back, but the
 * sheet's way cancels the scheduled events before that.
 */
import { useState } from 'react';
import { graphql } from '@/api/graphql/graphql';
import { tellFailure } from '@/api/tellFailure';
import { PaymentMethodType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useCancelScheduledEvents } from '@/hooks/funding/useCancelScheduledEvents';
import { askConfirmationPrompt } from '@/hooks/generic/useConfirmationPrompt';
import { useQuery } from '@/hooks/generic/useQuery';
import type { PaymentMethod } from '@/store/records/funding';
import { getRemoveConfirmMessage } from '@/utils/transferHelpers';
import { fundingSourceId } from './sourceDetails';
import { useRemoveSource } from './useRemoveSource';

const GET_SCHEDULED_EVENTS = graphql(`
  query GetScheduledEvents($fundingSourceId: UUID!, $type: String!) {
    getScheduledEvents(input: { fundingSourceId: $fundingSourceId, type: $type }) {
      scheduledEventId
    }
  }
`);

/** Removes a source when the member has agreed, with the payments that are scheduled from it, and leaves its page. */
export function useSourceRemoval(source: PaymentMethod) {
  const navigation = useNavigation();
  const { removeSource, isRemoving } = useRemoveSource();
  const { cancelScheduledEventsByFundingSourceId } = useCancelScheduledEvents();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isSheetBusy, setIsSheetBusy] = useState(false);
  const type = source.payment_method_type ?? PaymentMethodType.BANK_CARD;
  // Without an id there is nothing to ask the server about, so the query is skipped and the plain
  // prompt is used.
  const fundingId = fundingSourceId(source);

  // Something may have been scheduled since the last look.
  const { data, loading: isAsking } = useQuery(GET_SCHEDULED_EVENTS, {
    variables: { fundingSourceId: fundingId ?? '', type },
    skip: !fundingId,
    fetchPolicy: 'network-only',
  });
  // Nobody knows of none unless the server has said so.
  const mayBeScheduled = !!fundingId && data?.getScheduledEvents?.length !== 0;

  async function removeAndLeave() {
    await removeSource(source);
    // The member may have left while the removal ran, and going back then would close some other
    // page.
    if (navigation.isFocused()) navigation.goBack();
  }

  async function removeWithEvents() {
    setIsSheetBusy(true);
    try {
      // Cancelling has to come first and be awaited: when it throws, the removal below is skipped.
      await cancelScheduledEventsByFundingSourceId(fundingId ?? '', type);
      await removeAndLeave();
    } catch (error) {
      // Nothing is removed while payments from it may still come.
      tellFailure(error, {
        level: ZeltoNotificationLevel.DANGER,
        title: 'Failed removing scheduled transactions',
      });
    }
    // The failure is caught above, so the sheet closes after a refusal as well as after a success.
    setIsSheetOpen(false);
    setIsSheetBusy(false);
  }

  function askToRemove() {
    // While the query is loading or after it has failed, data is undefined and the sheet opens.
    // Just an empty list leads to the prompt.
    if (mayBeScheduled) return setIsSheetOpen(true);
    const question = getRemoveConfirmMessage(source);
    // Without a message for this source nothing is asked, and so nothing is removed.
    if (!question) return;
    askConfirmationPrompt({
      title: 'Are you sure?',
      description: question.message,
      denyButtonText: 'Cancel',
      denyButtonType: 'cancel',
      acceptButtonText: question.confirmButton,
      acceptButtonType: 'destructive',
      onAccept: () => void removeAndLeave(),
      cancelable: false,
    });
  }

  return {
    askToRemove,
    isAsking,
    isRemoving,
    sheet: {
      isModalOpen: isSheetOpen,
      onClose: () => setIsSheetOpen(false),
      loading: isSheetBusy,
      onRemoveWithScheduledEvents: () => void removeWithEvents(),
    },
  };
}
