/*
 * Renders the centred head of the details page: the party logo over a disco ball, then name, dates
 * and description. It keeps no state and takes what it shows from the party record.
 */
import { StyleSheet, View } from 'react-native';
import { illustrations } from '@/components/images/illustrations';
import { PartyLogo } from '@/components/parties/PartyLogo';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';

/** Whose party it is, and when. */
export function DetailsHeader({ party }: { party: PurchasePartyRecord }) {
  // Start and end are independent of each other: a missing or empty date just drops its own line.
  // The start line asks for weekday, date and time, the end line for the time alone.
  const { name, start_date, end_date, party_description, logo_url, has_party_goal_been_met } = party;
  return (
    <View style={styles.header}>
      <View style={layout.center}>
        <Image source={illustrations.DiscoBall} resizeMode="contain" style={styles.ball} />
        <View style={styles.logo}>
          <PartyLogo uri={logo_url.uri} isGoalMet={has_party_goal_been_met} />
        </View>
      </View>
      <Text center accessibilityRole="header" style={typo.h5}>
        {name}
      </Text>
      <View style={styles.dates}>
        {!!start_date && (
          <Text center style={typo.cardTitle1}>
            {`${formatDate(start_date, 'dddd, MMMM DD, YYYY')} @ ${formatDate(start_date, 'h:mm A')}`}
          </Text>
        )}
        {!!end_date && (
          <Text center style={typo.label4}>
            {`ENDS AT ${formatDate(end_date, 'h:mm A')} OR WHILE SUPPLIES LAST`}
          </Text>
        )}
      </View>
      <Text center style={typo.cardBody1}>
        {party_description}
      </Text>
    </View>
  );
}

/**
 * The logo is taken out of the flow, so it lies over the ball and the ball's 150 by 150 alone sets
 * the space they occupy.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: size.fixed.small },
  ball: { width: 150, height: 150 },
  logo: { position: 'absolute' },
  dates: { gap: 6 },
});
