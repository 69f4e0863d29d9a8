import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { EmptyBox } from '@/components/lists/EmptyBox';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { getUniqueParties } from '@/hooks/parties/partyRecords';
import type { PartyRecord } from '@/store/records/parties';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PartyCardList } from '../PartyCardList';
import { latestFirst, openParties } from '../partyOrder';

interface ActivePartiesProps {
  activeParties: PartyRecord[];
  upcomingParties: PartyRecord[];
  usersCurrentParties: PartyRecord[];
  usersUpcomingParties: PartyRecord[];
}

/** Every party that is on or to come, each once. */
export const ActiveParties = ({
  activeParties,
  upcomingParties,
  usersCurrentParties,
  usersUpcomingParties,
}: ActivePartiesProps) => (
  <>
    <RuleDivider size="lg" />
    <PartyCardList
      title="Upcoming parties"
      horizontal={false}
      data={openParties(
        getUniqueParties([activeParties, upcomingParties, usersCurrentParties, usersUpcomingParties]),
      )}
      emptyComponent={
        <EmptyBox title="Event planning in progress" text="New parties are coming soon. Watch this space." />
      }
    />
  </>
);

export function PastPartiesLanding({ allPastParties }: { allPastParties: PartyRecord[] }) {
  const navigation = useNavigation();
  return (
    <>
      <RuleDivider size="lg" />
      {allPastParties.length > 0 && (
        <>
          <PartyCardList
            title="Past parties"
            data={latestFirst(allPastParties)}
            actionText="See all"
            actionPress={() => navigation.navigate('UsersPastParties')}
          />
          <RuleDivider size="lg" />
        </>
      )}
    </>
  );
}

export function AboutPartiesPrompt() {
  const navigation = useNavigation();
  return (
    <View style={styles.prompt}>
      <Text center accessibilityRole="header" style={typo.h5}>
        So what exactly is a Zelto Party?
      </Text>
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="accent"
        buttonText="Find out"
        onPress={() => navigation.navigate('AboutParties')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: size.fixed.regular, paddingHorizontal: size.fixed.small },
});
