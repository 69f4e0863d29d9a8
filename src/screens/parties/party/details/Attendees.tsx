/*
 * Renders the attendee section of the details page: a heading with the count, a button to the full
 * list, and a preview of some members. The heading uses the party's total, while the preview is
 * drawn from the user records. Pressing a preview avatar does the same as the button, because both
 * receive the same callback.
 */
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { membersInFront, useConnectionIds } from '@/hooks/parties/partyMembers';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Zero has wording of its own, and 1 takes the singular, so 2 gives "2 attendees".
 */
function countText(people: number): string {
  if (people === 0) return 'No attendees yet';
  return `${people} ${people === 1 ? 'attendee' : 'attendees'}`;
}

/** Who has joined. */
export function Attendees({ party }: { party: PurchasePartyRecord }) {
  const navigation = useNavigation();
  const connectionIds = useConnectionIds();
  // The ids are copied to an array for the route parameters, while the preview below keeps using
  // the set for lookups.
  const seeAll = () => navigation.navigate('PartyAttendeesPage', { party, connections: [...connectionIds] });
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Text accessibilityRole="header" style={typo.h7}>
          {countText(party.partyTotalParticipants ?? 0)}
        </Text>
        <RoundedButton size="button3" presentation="subtle" buttonText="See all" onPress={seeAll} />
      </View>
      {displayUsersFriendsInfo(party, connectionIds, seeAll)}
    </View>
  );
}

/** The first few who have joined, and the connections among them. */
function displayUsersFriendsInfo(
  { users }: PurchasePartyRecord,
  connectionIds: ReadonlySet<string>,
  onPress: () => void,
) {
  // The whole user list goes in here, so how many avatars appear is up to membersInFront.
  const { members, connections } = membersInFront(users, connectionIds);
  // With nobody to show, the preview vanishes, but the heading and its button remain.
  if (members.length === 0) return null;
  // At most two connections are named. One gives "A has joined", two give "A and B have joined",
  // and a third changes nothing.
  return (
    <>
      <View style={styles.avatars}>
        {members.map(({ userId, userByUserId }) => (
          <PersonAvatar key={userId} size={40} person={{ userId, ...userByUserId }} onPress={onPress} />
        ))}
      </View>
      {connections.length > 0 && (
        <Text style={typo.cardBody2}>
          {`${connections.slice(0, 2).join(' and ')} ${connections.length > 1 ? 'have' : 'has'} joined`}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.extraSmall },
  title: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  avatars: { ...layout.row.init, gap: size.fixed.extraSmall },
});
