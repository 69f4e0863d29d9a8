/*
 * Asks for a rating: one button starts the rating flow, the other declines and records that the
 * prompt was seen.
 */
import { parseError } from '@/api/parseError';
import { backgroundImages } from '@/components/images';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { setRateAppModalSeen } from '@/hooks/appSheet/promptSheets';
import { rateApp } from '@/hooks/appSheet/rateApp';
import { GenericPermissionPrompt } from './GenericPermissionPrompt';

const close = () => bottomSheetRef.current?.close();

export function RateApp() {
  return (
    <GenericPermissionPrompt
      theme="dual1"
      imageSource={backgroundImages.Heart}
      title="Love using Zelto?"
      description="Leave us a review on the app store"
      primaryButtonText="Rate Zelto"
      onEnablePress={() => {
        // The sheet is told to close before the rating starts, so it does not wait for the
        // outcome. A rejected rating is handed to parseError, as nobody awaits it here.
        close();
        rateApp().catch((error) =>
          parseError(error, { loggerDetails: { fileName: 'RateApp', functionName: 'rateApp' } }),
        );
      }}
      declineButtonText="Not now"
      onClose={() => {
        close();
        setRateAppModalSeen();
      }}
    />
  );
}
