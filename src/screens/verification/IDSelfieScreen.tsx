import { useRoute } from '@/hooks/app/navigationHooks';
import { CapturePage } from './CapturePage';

/** Photographs the member's face, to be compared with the one on the document. */
export function IDSelfieScreen() {
  const { isRetryAttempt } = useRoute<'IDSelfieScreen'>().params ?? {};
  return (
    <CapturePage
      subject="face"
      title="Take a selfie"
      hint="Look straight into the camera, with your whole face in the frame."
      isRetryAttempt={isRetryAttempt}
    />
  );
}
