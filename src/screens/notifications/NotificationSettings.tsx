import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { NotificationGroupList } from './NotificationGroupList';
import { SettingsPage } from './SettingsPage';

export function NotificationSettings() {
  const navigation = useNavigation();
  const [isBusy, setIsBusy] = useState(true);
  return (
    <SettingsPage title="Notifications" subTitle="Select your notification settings.">
      <NotificationGroupList onLoading={setIsBusy} />
      <Button
        widthAuto
        theme="white"
        size="medium"
        textColor={colors.linkText}
        title="Advanced settings"
        disabled={isBusy}
        onPress={() => navigation.navigate('NotificationAdvancedSettingsMenu')}
        containerStyle={styles.advanced}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  advanced: { alignSelf: 'center', marginTop: 'auto' },
});
