import { useState } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { Alerts as AlertHost } from '@/components/alerts/Alerts';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import type { ZeltoNotificationLevel } from '@/constants/appEnums';
import { store } from '@/store/store';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const levels: ZeltoNotificationLevel[] = ['info', 'warning', 'danger', 'success'];

export function Alerts() {
  const [last, setLast] = useState('Nothing yet');

  const raise = (level: ZeltoNotificationLevel) =>
    showAlert({
      level,
      title: 'Your bank asks for a moment',
      message: 'The payment is still on its way. You can close Zelto; we will tell you when it has arrived.',
      onDismiss: (byUser) => setLast(byUser ? 'Closed by you' : 'Closed by itself or a button'),
      buttons: [{ text: 'Try again', onPress: () => setLast('Tried again') }, { text: 'Not now' }],
    });

  return (
    <Provider store={store}>
      <AlertHost />
      <Group title="Banner" note="Closes itself after five seconds">
        {levels.map((level) => (
          <RoundedButton key={level} presentation="light" buttonText={level} onPress={() => raise(level)} />
        ))}
        <Text style={typo.p4}>{last}</Text>
      </Group>
    </Provider>
  );
}
