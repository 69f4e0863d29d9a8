/*
 * Lists the people of one party in two groups, those the member is connected with and the rest,
 * with a button on a person's row that leads to their profile. Both the party and the connection
 * ids arrive in the route's params. splitByConnection parts the members, PeopleList turns the two
 * groups into rows, and it calls back here to draw an Attendee for a member.
 */
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { CircleButton } from '@/components/buttons/CircleButton';
import { icons } from '@/components/icons/icons';
import { DarkPage } from '@/components/page/DarkPage';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { splitByConnection } from '@/hooks/parties/partyPeople';
import { profileOf } from '@/hooks/social/profileOf';
import type { PartyMember, PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PeopleList, PersonLine } from './PeopleList';

export interface PartyAttendeesParams {
  party: PurchasePartyRecord;
  /** User ids. */
  connections?: string[];
}

/** Who has joined a party as it was when the page opened. */
export function PartyAttendeesPage() {
  // The ids are optional. Without them new Set(undefined) is simply an empty set, so the split has
  // no id to match and needs no check of its own.
  const { party, connections: ids } = useRoute<'PartyAttendeesPage'>().params;
  // The headings count these two lists. With nobody in the first, its heading reads "0 Zelto
  // connections" and the note stands below it; the second group has no note, so its heading would
  // stand alone.
  const { connections, others } = splitByConnection(party, new Set(ids));
  return (
    <DarkPage>
      <PageSafeArea>
        <View style={styles.header}>
          <BackButton />
          <Text accessibilityRole="header" style={typo.h7}>
            Party Attendees
          </Text>
        </View>
        <PeopleList
          groups={[
            {
              heading: `${connections.length} Zelto connections`,
              people: connections,
              empty: 'No Zelto connections have joined yet',
            },
            { heading: `${others.length} other Attendees`, people: others },
          ]}
          renderMember={(member) => <Attendee member={member} />}
        />
      </PageSafeArea>
    </DarkPage>
  );
}

/**
 * Only the round button leads on, not the whole row. Its label falls back to "Profile of this
 * member" when the user record or the first name is missing.
 */
function Attendee({ member }: { member: PartyMember }) {
  const { navigate } = useNavigation();
  return (
    <PersonLine member={member} customBorderColor={colors.quarla.functional.black_100}>
      <CircleButton
        accessibilityLabel={`Profile of ${member.userByUserId?.firstName ?? 'this member'}`}
        onPress={() => navigate(...profileOf(member.userId))}
      >
        <icons.ChevronRight width="100%" height="100%" />
      </CircleButton>
    </PersonLine>
  );
}

const styles = StyleSheet.create({
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
});
