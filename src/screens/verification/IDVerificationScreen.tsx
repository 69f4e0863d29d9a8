/*
 * Reads the chosen document type from the store and turns it into the hint of the shared capture
 * page, passing on whether this is a retry.
 */
import { useSelector } from 'react-redux';
import { useRoute } from '@/hooks/app/navigationHooks';
import type { RootState } from '@/store/store';
import { CapturePage } from './CapturePage';

/**
 * GOVERNMENT_ID has no entry and gets the general "front of your photo ID", as does a type that is
 * not set.
 */
const names: Record<string, string | undefined> = {
  PASSPORT: 'the photo page of your passport',
  DRIVER_LICENSE: "the front of your driver's license",
};

/** Photographs the chosen document. */
export function IDVerificationScreen() {
  const { isRetryAttempt } = useRoute<'IDVerificationScreen'>().params ?? {};
  const type = useSelector(({ documentVerification }: RootState) => documentVerification.documentType);
  return (
    <CapturePage
      subject="document"
      title="Photograph your ID"
      hint={`Fit ${names[type ?? ''] ?? 'the front of your photo ID'} into the frame, in good light and without glare.`}
      isRetryAttempt={isRetryAttempt}
    />
  );
}
