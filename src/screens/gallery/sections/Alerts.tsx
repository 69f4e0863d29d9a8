/*
 * Tries out both ways to raise an alert: as a banner, through showAlert, and as a page of its own,
 * through NavigationService. WithRoutes puts the Alerts component and a stack around the page, so
 * both work inside the gallery. What happened to an alert comes back through callbacks and is
 * shown as one line of text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { showAlert } from '@/api/alerts';
import { FullScreenAlert } from '@/components/alerts/FullScreenAlert';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { NotificationButtonDestinationType, type ZeltoNotificationLevel } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';
import { WithRoutes } from '../WithRoutes';

export function Alerts() {
  // The key is the route's name as `fullScreen` passes it to navigate, and is spelt with a small
  // "s", unlike the component.
  return <WithRoutes Page={AlertsPage} routes={{ FullscreenAlert: FullScreenAlert }} />;
}

const levels: ZeltoNotificationLevel[] = ['info', 'warning', 'danger', 'success'];
/**
 * 'Support' is not among the routes given above, so it opens the plain page that WithRoutes has
 * for that name.
 */
const support = { type: NotificationButtonDestinationType.SCREEN, value: 'Support' };

function AlertsPage() {
  // Both kinds of alert write here. The full-screen page is pushed on top of this one, which stays
  // mounted and keeps the text.
  const [last, setLast] = useState('Nothing yet');

  const raise = (level: ZeltoNotificationLevel) =>
    showAlert({
      level,
      title: 'Your bank asks for a moment',
      message: 'The payment is still on its way. You can close Zelto; we will tell you when it has arrived.',
      // The flag has only two values, so a banner that ran out of time and one closed by a button
      // read the same here.
      onDismiss: (byUser) => setLast(byUser ? 'Closed by you' : 'Closed by itself or by a button'),
      buttons: [{ text: 'Get help', destination: support }, { text: 'Not now' }],
    });

  // One button leads to a route and the other runs a callback. A function can travel in the
  // route's parameters because this stack lives in memory only.
  const fullScreen = () =>
    NavigationService.navigate('FullscreenAlert', {
      level: 'danger',
      title: 'We could not verify your account',
      message: 'Your bank answered, but the names do not match. Check them, or ask us for help.',
      buttons: [
        { text: 'Get help', destination: support },
        { text: 'Check my details', onPress: () => setLast('Checked') },
      ],
    });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Group title="Banner" note="Closes itself after five seconds">
        {levels.map((level) => (
          <RoundedButton key={level} presentation="light" buttonText={level} onPress={() => raise(level)} />
        ))}
        <RoundedButton
          presentation="light"
          buttonText="only a message"
          onPress={() =>
            showAlert({
              message: 'Copied',
              manualDismiss: false,
              icon: <Icon type="Feather" name="check" size={16} />,
            })
          }
        />
        <Text style={typo.p4}>{last}</Text>
      </Group>
      <Group title="A page of its own">
        <RoundedButton presentation="light" buttonText="FullScreenAlert" onPress={fullScreen} />
      </Group>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: size.fixed.regular } });
