import type { RouteProp } from '@react-navigation/native';
import { usePushGranted } from '@/hooks/notifications/usePushGranted';
import { NotificationSettingList } from './NotificationSettingList';
import { SettingsPage } from './SettingsPage';
import { TurnOnPushBanner } from './TurnOnPushBanner';

export interface NotificationAdvancedSettingsParams {
  notificationMedium?: 'Email' | 'Push';
}

interface NotificationAdvancedSettingsProps {
  route: RouteProp<{ NotificationAdvancedSettings: NotificationAdvancedSettingsParams | undefined }>;
}

/** The single settings of one medium. */
export function NotificationAdvancedSettings({ route }: NotificationAdvancedSettingsProps) {
  // A link can open the page too, with whatever parameters it likes.
  const isEmail = route.params?.notificationMedium === 'Email';
  const { isGranted, enableNotifications } = usePushGranted();
  return (
    <SettingsPage
      barTitle={isEmail ? 'Email Notifications' : 'Push Notifications'}
      title="Advanced Settings"
      subTitle="Choose the type of notifications you want."
    >
      {!isEmail && !isGranted && <TurnOnPushBanner onPress={enableNotifications} />}
      <NotificationSettingList notificationMedium={isEmail ? 'email' : 'push'} />
    </SettingsPage>
  );
}
