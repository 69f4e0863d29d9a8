import { createStackNavigator } from '@react-navigation/stack';
import { colors } from '@/theme/colors';
import { NotificationAdvancedSettings } from './NotificationAdvancedSettings';
import { NotificationAdvancedSettingsMenu } from './NotificationAdvancedSettingsMenu';
import { NotificationSettings } from './NotificationSettings';

const Stack = createStackNavigator();

const options = {
  headerShown: false,
  gestureEnabled: true,
  cardStyle: { flex: 1, backgroundColor: colors.white },
};

export function NotificationSettingsStack() {
  return (
    <Stack.Navigator initialRouteName="NotificationSettings" screenOptions={options}>
      <Stack.Screen name="NotificationSettings" component={NotificationSettings} />
      <Stack.Screen name="NotificationAdvancedSettingsMenu" component={NotificationAdvancedSettingsMenu} />
      <Stack.Screen name="NotificationAdvancedSettings" component={NotificationAdvancedSettings} />
    </Stack.Navigator>
  );
}
