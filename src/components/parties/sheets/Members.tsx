/*
 * Shows who takes part in a party: a count, a strip of overlapping avatars, a sentence about the
 * member's connections, and the places still needed or free. The people and the names come from
 * membersInFront, while the counts come from the party's own total, so the strip need not be as
 * long as the number above it. "See all" leaves for a page with the same party.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { membersInFront, useConnectionIds } from '@/hooks/parties/partyMembers';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PersonAvatar } from '../../avatars/PersonAvatar';
import { Text } from '../../primitives/Text';
import { reachAround, Touchable } from '../../primitives/Touchable';
import { PartyPanel } from '../PartyPanel';

export interface MembersProps {
  party: PurchasePartyRecord;
  /** Closes the sheet that this stands in, if it does. */
  onClose: () => void;
}

/** Who has joined a party, the member's connections first. */
export function Members({ party, onClose }: MembersProps) {
  const navigation = useNavigation();
  // Of what comes back, members fills the strip and connections gives the names for the sentence
  // below it. Either may be empty, and then its part is not drawn. With two or more connections
  // the first two are named.
  const { members, connections } = membersInFront(party.users, useConnectionIds());
  return (
    <PartyPanel ground="light">
      <View style={styles.title}>
        <Text accessibilityRole="header" style={typo.h7}>
          {`${party.partyTotalParticipants ?? 0} members`}
        </Text>
        <Touchable
          role="link"
          hitSlop={reachAround(typo.cardTitle1.lineHeight)}
          onPress={() => {
            // The sheet closes before the page changes, so that it does not stay open over the
            // list.
            onClose();
            navigation.navigate('PartyMembers', { partyData: party });
          }}
        >
          <Text style={styles.link}>See all</Text>
        </Touchable>
      </View>
      {members.length > 0 && (
        <View style={styles.strip}>
          {members.map(({ userId, userByUserId }, place) => (
            <PersonAvatar
              key={userId}
              hasBorder
              size={44}
              person={{ userId, ...userByUserId }}
              containerStyle={place > 0 && styles.overlapping}
            />
          ))}
        </View>
      )}
      {connections.length > 0 && (
        <Text style={typo.cardBody2}>
          {connections.length === 1
            ? `${connections[0]} has joined`
            : `${connections[0]} and ${connections[1]} have joined`}
        </Text>
      )}
      <MembersPartyStats partyData={party} />
    </PartyPanel>
  );
}

/** How many people a party still needs, and has room for. */
export function MembersPartyStats({
  partyData: { rsvp_min, rsvp_max, partyTotalParticipants },
}: {
  /**
   * Asks for three fields only, so a caller needs no full party record.
   */
  partyData: Pick<PurchasePartyRecord, 'rsvp_min' | 'rsvp_max' | 'partyTotalParticipants'>;
}) {
  // Follows the ground that the text stands on; in the sheet above that is the light panel.
  const { secondaryText } = useGround();
  // Null and 0 both mean that there is no such limit. With one of the two set, only its line
  // appears.
  if (!rsvp_min && !rsvp_max) return null;
  // With 4 joined, a minimum of 10 says "6 still needed"; with 12 joined it says 0, not -2. A
  // maximum of 20 then leaves 8 spots.
  const joined = partyTotalParticipants ?? 0;
  // The double negation matters: a bare 0 would be rendered as text outside a Text, which React
  // Native does not allow.
  return (
    <View>
      {!!rsvp_min && (
        <Text textColor={secondaryText} style={typo.cardBody3}>
          {`Minimum ${rsvp_min} • ${Math.max(rsvp_min - joined, 0)} still needed`}
        </Text>
      )}
      {!!rsvp_max && (
        <Text textColor={secondaryText} style={typo.cardBody3}>
          {`Maximum ${rsvp_max} • ${rsvp_max - joined} spots available`}
        </Text>
      )}
    </View>
  );
}

/**
 * Each avatar after the first moves 12 to the left, over the one before it. Three of 44 take 44 +
 * 32 + 32 = 108, borders aside.
 */
const styles = StyleSheet.create({
  title: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  link: { ...typo.cardTitle1, color: colors.primary.color1, textDecorationLine: 'underline' },
  strip: { ...layout.row.init, marginTop: size.fixed.extraSmall },
  overlapping: { marginLeft: -12 },
});
