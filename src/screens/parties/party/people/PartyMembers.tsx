/*
 * Shows a party's total and its needs on a card, and below it the members in up to two groups. The
 * party comes with the route, but the connection ids come from a hook, so the split can change
 * while the page is open. PeopleList scrolls the card together with the rows and calls back for a
 * Member per person.
 */
import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PlainPage } from '@/components/page/PlainPage';
import { MembersPartyStats } from '@/components/parties/sheets/Members';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useConnectionIds } from '@/hooks/parties/partyMembers';
import { splitByConnection } from '@/hooks/parties/partyPeople';
import { profileOf } from '@/hooks/social/profileOf';
import type { PartyMember, PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PeopleList, PersonLine } from './PeopleList';

export interface PartyMembersParams {
  partyData: PurchasePartyRecord;
}

/** The members of a party as it was when the page opened, with how many it needs and takes. */
export function PartyMembers() {
  // The card shows partyTotalParticipants of this record, not the length of the lists below, so
  // the two figures have separate sources.
  const { partyData: party } = useRoute<'PartyMembers'>().params;
  const { connections, others } = splitByConnection(party, useConnectionIds());
  // The second heading depends on the first group. With 3 connections and 5 others they read "3
  // Zelto Connections" and "5 other members"; with no connections the first group is filtered out
  // below, and "5 Members" stands alone, since "other" would refer to nothing.
  const groups = [
    { heading: `${connections.length} Zelto Connections`, people: connections },
    { heading: `${others.length} ${connections.length > 0 ? 'other members' : 'Members'}`, people: others },
  ];
  return (
    <PlainPage title="Party Members" alignment="center">
      <PeopleList
        top={
          <View style={styles.card}>
            <Text style={typo.cardBody1}>Total Party Members</Text>
            <Text style={typo.h7}>{`${party.partyTotalParticipants ?? 0} members`}</Text>
            <MembersPartyStats partyData={party} />
          </View>
        }
        groups={groups.filter(({ people }) => people.length > 0)}
        renderMember={(member) => <Member member={member} />}
      />
    </PlainPage>
  );
}

/**
 * The whole row is the button here, so PersonLine gets no children. The divider lies inside it and
 * belongs to the area that can be pressed.
 */
function Member({ member }: { member: PartyMember }) {
  const { navigate } = useNavigation();
  return (
    <Touchable onPress={() => navigate(...profileOf(member.userId))}>
      <PersonLine member={member} customBorderColor={colors.quarla.functional.black_400} />
      <RuleDivider size="sm" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginTop: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: 15,
    backgroundColor: colors.quarla.functional.black_500,
  },
});
