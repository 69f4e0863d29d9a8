import { memberFetch } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { tellCouldNot } from '@/api/tellFailure';
import { store } from '@/store/store';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { noteShownId } from './usePendingUserActions';

interface Outcome {
  /** A full submission; otherwise an attempt that failed on the phone. */
  success: boolean;
  shouldResetVerificationState: boolean;
}

function collected() {
  const { jobId, documentType, idImage, selfieImage, isSupportedId, isKYCFlow } =
    store.getState().documentVerification;
  return {
    verificationJobID: jobId,
    documentType,
    idImage,
    selfieImage,
    isSupportedId,
    ...(isKYCFlow && { isKYCFlow }),
  };
}

/**
 * Reports the outcome of an identity-document capture, as it is when this is called. Answers whether the backend has
 * it; of a submission that failed the member has heard. After a failure the pictures stay for another try.
 */
export async function submitDocumentVerification({
  success,
  shouldResetVerificationState,
}: Outcome): Promise<boolean> {
  const reported = store.getState().documentVerification;
  try {
    await memberFetch(`/user/verification/document/${success ? 'submit' : 'attempt'}`, {
      method: 'POST',
      headers: { 'cache-control': 'no-cache', 'omit-logging': 'true' },
      body: collected(),
    });
    if (success) noteShownId();
    if (shouldResetVerificationState) {
      // The member may have begun again meanwhile, with new pictures.
      const isStillHeld = store.getState().documentVerification === reported;
      if (isStillHeld) store.dispatch({ type: 'RESET_DOCUMENT_VERIFICATION' });
      void getAndUpdateUserToRedux();
    }
    return true;
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'useDocumentVerification',
        functionName: 'submitDocumentVerification',
        loggerMsg: 'Unable to submit document verification!',
      },
    });
    if (success) tellCouldNot(error, 'submit your ID');
    return false;
  }
}

const operations = { submitDocumentVerification };

export const useDocumentVerification = () => operations;
