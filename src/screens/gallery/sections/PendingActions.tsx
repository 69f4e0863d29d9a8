/*
 * Signs a member in, lets any pending action event be raised by a press, and lists the actions
 * still open. Raising or handling an action is followed by a fresh fetch of the messages. The list
 * itself is read from the Redux store, not from what those calls return.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { PendingActionEvents } from '@/constants/appEnums';
import { usePendingAction } from '@/hooks/verification/usePendingAction';
import type { PendingAction } from '@/store/records/standing';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ChoiceRow } from '../ChoiceRow';
import { signInAs } from '../signInAs';
import { WithRoutes } from '../WithRoutes';

export const PendingActions = () => <WithRoutes Page={Inbox} />;

/** Raises what the backend can ask of a member, and lists what is open. A press leads to where it is done. */
function Inbox() {
  const { getPendingMessage, createPendingAction, handlePendingActionPress } = usePendingAction();
  // May be undefined, in which case the optional chain below renders no rows.
  const open = useSelector(({ pendingMessages }: RootState) => pendingMessages.messages.inboxMessage);
  // A second source of completion: a row is hidden if the action says it is completed or if its id
  // is marked here. Either one is enough.
  const completed = useSelector(({ pendingActions }: RootState) => pendingActions.completedPendingActions);
  const [outcome, setOutcome] = useState('');

  // The fetch waits for the creation to finish; started side by side, it could miss the new
  // action.
  async function raise(event: PendingActionEvents) {
    await createPendingAction(event);
    await getPendingMessage();
  }
  // The result of the press is awaited and shown next to the event name before the messages are
  // fetched again. If handling rejects, neither step runs.
  async function press(action: PendingAction) {
    setOutcome(`${action.eventName}: ${await handlePendingActionPress(action)}`);
    await getPendingMessage();
  }
  // The empty dependency list makes this run on mount only. Messages are fetched after signing in
  // has resolved, since they belong to a member.
  useEffect(() => {
    void signInAs('Ada').then(getPendingMessage);
  }, []);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ChoiceRow
        names={Object.values(PendingActionEvents)}
        chosen=""
        onChoose={(event) => void raise(event)}
      />
      <Text style={typo.p4}>{outcome}</Text>
      {open
        ?.filter((action) => !action.completed && !completed[action.pendingActionId ?? ''])
        .map((action) => (
          <MenuButtonItem
            key={action.pendingActionId}
            borderBottom
            title={action.title}
            subtitle={action.message ?? undefined}
            onPress={() => void press(action)}
          />
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: size.fixed.small, padding: size.fixed.regular } });
