import { logError } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import type { DialogButton } from '@/platform/system/types';

const tellMember = (buttons?: DialogButton[]) =>
  system.dialog('This offer cannot be loaded', 'It might be offline. Please try again later. ', buttons);

/** A kind or card value that the merchant does not sell. What was selected stays. */
export function refuseMissingOffer(): void {
  logError(`Get Offer Err:${JSON.stringify("Selected offer doesn't exist.")}`);
  tellMember();
}

/** The answer about the merchant got lost, which says nothing of the offer. */
export const askForOfferAgain = (ask: () => void): void =>
  system.dialog('We could not load this offer', 'Please check your connection.', [
    { text: 'Go back', onPress: () => NavigationService.goBack() },
    { text: 'Try again', onPress: ask },
  ]);

/** The merchant could not be loaded, so the page has nothing to sell. */
export function refuseUnloadedOffer(error: unknown): void {
  logError(`Get Offer Err:${failureJson(error)}`);
  tellMember([{ text: 'Go back', onPress: () => NavigationService.goBack() }]);
}
