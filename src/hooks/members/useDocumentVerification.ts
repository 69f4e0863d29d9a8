import { memberFetch } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { store } from '@/store/store';
import { getAndUpdateUserToRedux } from '../session/loadMember';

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

/** Reports the outcome of an identity-document capture. After a failure the pictures stay for another try. */
async function submitDocumentVerification({ success, shouldResetVerificationState }: Outcome): Promise<void> {
  try {
    await memberFetch(`/user/verification/document/${success ? 'submit' : 'attempt'}`, {
      method: 'POST',
      headers: { 'cache-control': 'no-cache' },
      body: collected(),
    });
    if (!shouldResetVerificationState) return;
    store.dispatch({ type: 'RESET_DOCUMENT_VERIFICATION' });
    void getAndUpdateUserToRedux();
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'useDocumentVerification',
        functionName: 'submitDocumentVerification',
        loggerMsg: 'Unable to submit document verification!',
      },
    });
  }
}

const operations = { submitDocumentVerification };

export const useDocumentVerification = () => operations;
