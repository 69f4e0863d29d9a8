import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { SettingsPage } from './SettingsPage';

export function NotificationAdvancedSettingsMenu() {
  const navigation = useNavigation();
  return (
    <SettingsPage barTitle="Advanced Settings">
      {(['Email', 'Push'] as const).map((notificationMedium) => (
        <MenuButtonItem
          key={notificationMedium}
          borderBottom
          title={`${notificationMedium} Notifications`}
          onPress={() => navigation.navigate('NotificationAdvancedSettings', { notificationMedium })}
        />
      ))}
    </SettingsPage>
  );
}
