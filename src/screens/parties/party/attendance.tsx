/*
 * Sums up who is coming to a party as a row of overlapping avatars and one sentence. The pictures
 * and the names of connections both come from the first few users, whereas the number in the
 * sentence is the party's total.
 */
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { Text } from '@/components/primitives/Text';
import { membersInFront } from '@/hooks/parties/partyMembers';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

const SHOWN = 3;

type Attendance = Pick<PurchasePartyRecord, 'users' | 'partyTotalParticipants'>;

/** Who is coming, in one line. The connections are those among the people whose pictures show, the latest first. */
function attendanceText(people: number, shown: number, connections: string[]): string {
  // The last name in the list is the one mentioned. With connections A and B and 12 people, the
  // text is "B + 11 others are going!".
  const friend = connections.at(-1);
  if (connections.length > 1) return `${friend} + ${people - 1} others are going!`;
  if (friend !== undefined) return `${friend} will be joining the party`;
  return shown === 1 ? '1 person will join the party' : `${people} people will be joining the party`;
}

/** The first few who are coming. Nothing while there is nobody. */
export function displayUsersFriendsInfo(party: Attendance, connectionIds: Iterable<string>) {
  // Cutting the list before looking for connections ensures that the sentence never names someone
  // whose picture is not in the row.
  const { members, connections } = membersInFront(party.users.slice(0, SHOWN), new Set(connectionIds));
  if (members.length === 0) return null;
  return (
    <View style={styles.summary}>
      <View aria-hidden style={styles.avatars}>
        {members.map(({ userId, userByUserId }, place) => (
          <PersonAvatar
            key={userId}
            hasBorder
            size={25}
            customBorderColor={colors.black}
            person={{ userId, ...userByUserId }}
            containerStyle={place > 0 && styles.overlapping}
          />
        ))}
      </View>
      <Text textColor={colors.white} style={typo.cardBody2}>
        {attendanceText(party.partyTotalParticipants ?? 0, members.length, connections)}
      </Text>
    </View>
  );
}

/**
 * Avatars after the first move 10 to the left, so at size 25 each adds 15 and three take up 55.
 */
const styles = StyleSheet.create({
  summary: { gap: 6 },
  avatars: { flexDirection: 'row' },
  overlapping: { marginLeft: -10 },
});
