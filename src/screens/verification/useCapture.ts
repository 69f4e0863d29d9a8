/*
 * A photograph of an ID or a face goes from the camera through a check into the store, and the
 * verdict decides the next page. The capture run takes the picture, asks the session for a
 * verdict, stores both, then opens a feedback page or, for an accepted face, submits everything.
 * Storing has to come before going on, since the submission is called without the picture or the
 * job ID. A run is dropped when the session changes or the page loses focus in between.
 */
import { useRef } from 'react';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useWhenSeen } from '@/hooks/app/useWhenSeen';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { submitDocumentVerification } from '@/hooks/members/useDocumentVerification';
import { getVouchedIDSession, initVouchedIDSession } from '@/hooks/verification/useVouched';
import type { DocumentType } from '@/hooks/verification/vouchedSession';
import type { DocumentCameraHandle } from '@/platform/documentCamera/types';
import { store } from '@/store/store';

export interface CaptureParams {
  isRetryAttempt?: boolean;
}

const capturePages = [
  'IDInfo',
  'IDTypeSelection',
  'IDVerificationScreen',
  'IDSelfieScreen',
  'DocumentSubmissionFeedback',
] as const;

const failed = (message: string) =>
  showAlert({ level: ZeltoNotificationLevel.WARNING, title: 'That didn’t work.', message });

/** Takes a photograph, has it looked at, and shows what came of it. */
export function useCapture(subject: 'document' | 'face', isRetryAttempt = false) {
  const navigation = useNavigation();
  const whenSeen = useWhenSeen();
  const camera = useRef<DocumentCameraHandle>(null);
  const [isBusy, runAlone] = useOneAtATime();

  async function look(picture: string) {
    initVouchedIDSession();
    const { documentType } = store.getState().documentVerification;
    // A face is checked as SELFIE whatever the store says; a document without a chosen type counts
    // as GOVERNMENT_ID.
    const type = subject === 'face' ? 'SELFIE' : ((documentType ?? 'GOVERNMENT_ID') as DocumentType);
    // Without a session this gives undefined, and capture then stops before anything is stored.
    return getVouchedIDSession()?.check(picture, type);
  }

  function hold(picture: string, jobId: string, accepted: boolean) {
    const { documentRetryCount, selfieRetryCount } = store.getState().documentVerification;
    // Added to the stored count: a retry turns 1 into 2, a first attempt leaves it as it is.
    // Rejected pictures are stored and counted too.
    const retries = isRetryAttempt ? 1 : 0;
    store.dispatch({ type: 'SET_DOCUMENT_VERIFICATION_JOB_ID', jobId });
    if (subject === 'face') {
      store.dispatch({ type: 'SET_SELFIE_IMAGES', selfieImage: picture });
      store.dispatch({ type: 'SET_SELFIE_RETRY_COUNT', selfieRetryCount: selfieRetryCount + retries });
    } else {
      store.dispatch({ type: 'SET_ID_IMAGES', idImage: picture });
      store.dispatch({ type: 'SET_IS_SUPPORTED_ID_STATUS', isSupportedId: accepted });
      store.dispatch({ type: 'SET_DOCUMENT_RETRY_COUNT', documentRetryCount: documentRetryCount + retries });
    }
  }

  async function submit() {
    if (await submitDocumentVerification({ success: true, shouldResetVerificationState: true })) {
      whenSeen(() =>
        replacePages(navigation, capturePages, 'DocumentSubmissionFeedback', {
          statusType: 'DOCUMENT_SUBMISSION_COMPLETED',
        }),
      );
    }
  }

  async function goOn(accepted: boolean) {
    if (subject === 'document') {
      navigation.navigate('DocumentSubmissionFeedback', {
        statusType: accepted ? 'ID_SUCCESS' : 'ID_FAILURE',
      });
    } else if (!accepted) {
      navigation.navigate('DocumentSubmissionFeedback', { statusType: 'SELFIE_FAILURE' });
    } else await submit();
  }

  async function capture() {
    const session = currentSession();
    // Compares the session at the start of the run with the one at the moment of asking, so it has
    // to be called again after each wait.
    const isWanted = () => session === currentSession() && navigation.isFocused();
    const picture = await camera.current?.takePhoto().catch((error) => {
      logError(error, { fileName: 'useCapture', functionName: 'takePhoto' });
      failed('The camera gave no picture. Please try again.');
    });
    // The catch above returns nothing, so a failed camera ends here as well, already logged and
    // told.
    if (!picture || !isWanted()) return;
    try {
      const check = await look(picture);
      // The check takes time. Without this second look, a picture taken in one session could be
      // written into the store of the next.
      if (!check || !isWanted()) return;
      hold(picture, check.jobId, check.accepted);
      // Awaited so that an error thrown while submitting reaches the catch below, and the run
      // stays busy until the submission is over.
      await goOn(check.accepted);
    } catch (error) {
      logError(error, { fileName: 'useCapture', functionName: 'look' });
      if (isWanted()) failed('We couldn’t check your photo. Please try again.');
    }
  }

  return {
    camera,
    isBusy,
    takePhoto: () => runAlone(capture),
    onCameraFailed: () => failed('The camera doesn’t start. Please close other apps that use it.'),
  };
}
