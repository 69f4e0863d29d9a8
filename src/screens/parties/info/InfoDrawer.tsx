import { ScrollView, StyleSheet, View } from 'react-native';
import { PlainPage } from '@/components/page/PlainPage';
import { Members } from '@/components/parties/sheets/Members';
import { PartyStage } from '@/constants/appEnums';
import { useRoute } from '@/hooks/app/navigationHooks';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { MyPartyProgress } from './MyPartyProgress';
import { PartyInfo } from './PartyInfo';
import { PartyProgress } from './PartyProgress';

export interface InfoDrawerParams {
  party: PurchasePartyRecord;
}

/** All about one party, as it was when the page opened. */
export function InfoDrawer() {
  const { party } = useRoute<'InfoDrawer'>().params;
  const hasStarted = usePartyStage(party) !== PartyStage.UPCOMING;
  return (
    <PlainPage alignment="center" title="Party Details">
      <ScrollView>
        <PartyInfo party={party} />
        <Divider />
        <PartyProgress party={party} />
        <Divider />
        {party.is_rsvp && hasStarted && <MyPartyProgress party={party} />}
        <Divider />
        <View style={styles.members}>
          <Members party={party} onClose={() => {}} />
        </View>
      </ScrollView>
    </PlainPage>
  );
}

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  divider: { height: 6, backgroundColor: colors.black_500 },
  members: { marginTop: size.fixed.medium, marginBottom: size.fixed.large },
});
