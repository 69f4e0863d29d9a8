/*
 * Asks the member to turn on notifications, with a title and description picked by textKey. The
 * primary button leads to the system's question or to the settings, the second to the advanced
 * settings page, and each of the three buttons ends by closing the sheet.
 */
import { logError } from '@/api/logger';
import { backgroundImages } from '@/components/images';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { NotificationPromptTexts, type NotificationTextKey } from '@/hooks/appSheet/promptSheets';
import { NotificationsUtils } from '@/hooks/notifications/notificationsUtils';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { NavigationService } from '@/navigation/NavigationService';
import { permissions } from '@/platform/permissions';
import { GenericPermissionPrompt } from './GenericPermissionPrompt';

/**
 * The ref is read at the time of the press; with no host mounted the call does nothing.
 */
const close = () => bottomSheetRef.current?.close();

export function NotificationPrompt({ textKey }: { textKey: NotificationTextKey }) {
  const { requestPushPermission } = usePermissions();

  /** The phone asks only once; after that its settings page has the switch. */
  async function turnOn() {
    try {
      // 'denied' is the status in which the system can still be asked. Any other status goes to
      // the settings page.
      if ((await permissions.checkNotifications()) === 'denied') await requestPushPermission();
      else await NotificationsUtils.openSettings();
    } catch (error) {
      logError(error, { fileName: 'NotificationPrompt', functionName: 'turnOnNotifications' });
    }
    // Stands after the catch, so the sheet also closes when asking or opening the settings has
    // failed.
    close();
  }

  return (
    <GenericPermissionPrompt
      theme="dual5"
      imageSource={backgroundImages.HotelBell}
      {...NotificationPromptTexts[textKey]}
      primaryButtonText="Turn on notifications"
      onEnablePress={turnOn}
      secondaryButtonText="See advanced settings"
      secondaryButtonAction={() => {
        void NavigationService.navigate('NotificationAdvancedSettingsOutsideDrawer', {
          notificationMedium: 'Push',
        });
        close();
      }}
      declineButtonText="Not now"
      onClose={close}
    />
  );
}
