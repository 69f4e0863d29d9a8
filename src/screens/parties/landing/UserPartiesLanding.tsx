import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { PartyRecord, UserPartyMetrics } from '@/store/records/parties';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { formatCurrency } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import { MetricBox, PartyMetricsPlaceholder } from '../MetricBox';
import { PartyCardList } from '../PartyCardList';

/** What the member has had of parties, and those they attend. */
export function UserPartiesLanding({
  usersCurrentParties,
  userPartyMetrics,
}: {
  usersCurrentParties: PartyRecord[];
  userPartyMetrics?: UserPartyMetrics | null;
}) {
  const navigation = useNavigation();
  const { userTotalPartyReward, userTotalPartyCount: count } = userPartyMetrics ?? {};
  return (
    <View style={styles.section}>
      <View style={styles.boxes}>
        {userPartyMetrics ? (
          <>
            <MetricBox label="Lifetime earnings" value={formatCurrency(userTotalPartyReward ?? 0)} />
            <MetricBox
              label="Parties attended"
              value={formatNumber(count ?? 0)}
              onPress={count ? () => navigation.navigate('UsersPastParties') : undefined}
            />
          </>
        ) : (
          <>
            <PartyMetricsPlaceholder />
            <PartyMetricsPlaceholder />
          </>
        )}
      </View>
      {usersCurrentParties.length > 0 && (
        <PartyCardList title="You're attending" data={usersCurrentParties} />
      )}
      <View style={styles.button}>
        <RoundedButton
          isFullWidth
          size="button2"
          presentation="subtle"
          buttonText="My party dashboard"
          onPress={() => navigation.navigate('UserParties')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.large },
  boxes: { ...layout.row.init, gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.small },
  button: { paddingHorizontal: size.fixed.small },
});
