import { tellSuccess } from '@/api/alerts';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { addressPages } from '../addresses/addressFlow';
import { replacePages, replacePagesBeneath } from '../app/closePages';

/** What the page that begins an identity check hands on to its end. */
export interface IdentityFlow {
  /** The check is a step of the account set-up, and leads back there. */
  fiveDollarChallenge?: boolean;
  /** The end leads to the home tab. */
  goHome?: boolean;
  /** The end leads back to the page that the check was begun from, such as a purchase. */
  goBack?: boolean;
}

/** What each page of the check hands on to the next, of all that it was opened with. */
export function identityFlowOf(params: IdentityFlow | null | undefined): IdentityFlow {
  const { fiveDollarChallenge, goHome, goBack } = params ?? {};
  return { fiveDollarChallenge, goHome, goBack };
}

/** Every page of the check, from the one that offers it. */
export const identityPages = [
  'VerifyCIPEntry',
  'MaximizeYourExperience',
  ...addressPages,
  'VerifyCIPLegalNameConfirmation',
  'UpdateDateOfBirth',
  'VerifyCIPCollectionDetails',
  'VerifyCIPEnterSSN',
  'VerificationLoadingScreen',
] as const;

/**
 * Opens the check by a photographed document, on the bank-link service's pages. The waiting screen begins it and is
 * the only one that does: whoever presses twice gets one check.
 */
export function openDocumentCheck(flow: IdentityFlow): void {
  if (!store.getState().documentVerification.isKYC) store.dispatch({ type: 'SET_IS_KYC', isKYC: true });
  void NavigationService.navigate('VerificationLoadingScreen', { ...flow, isKYC: true });
}

/**
 * Shows how the check ended in the place of its pages, so that nobody comes back to them. A member who has gone elsewhere is told
 * there, and finds it on the way back.
 */
export function showIdentityResult(
  navigation: Parameters<typeof replacePages>[0] & { isFocused(): boolean },
  result: IdentityFlow & { statusType?: 'SUCCESS' },
): void {
  if (navigation.isFocused()) {
    replacePages(navigation, identityPages, 'VerifyCIPCompletion', result);
    return;
  }
  replacePagesBeneath(navigation, identityPages, 'VerifyCIPCompletion', result);
  tellSuccess(result.statusType ? 'Your identity has been verified.' : 'Your ID has been submitted.');
}
