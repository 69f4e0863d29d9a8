import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { EmptyBox } from '@/components/lists/EmptyBox';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { useWatchedList } from '@/hooks/merchants/useWatchedMerchants';
import { havePartiesCome, renewParties } from '@/hooks/parties/loadParties';
import { useFirstParties } from '@/hooks/parties/useFirstParties';
import type { Decimal } from '@/store/records/amounts';
import type { RootState } from '@/store/store';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { formatCurrency } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import { MetricBox } from '../MetricBox';
import { PartyCardList } from '../PartyCardList';
import { WatchedPartiesList } from '../watched/WatchedMerchantsList';

/** The member's dashboard: what parties have brought, and where they were, are and will be. */
export function UserParties() {
  // From a notification it is the first page that tells of them.
  const { state, load, askAtOnce } = useFirstParties(havePartiesCome() ? 'loaded' : 'loading');
  useEffect(() => {
    if (state === 'loading') void load();
  }, []);
  useOnReturn(() => state === 'loaded' && renewParties());
  return (
    <PlainPage isDark title="My parties" alignment="center">
      {state === 'loading' && <Loader onRetry={askAtOnce} />}
      {state === 'failed' && <NotLoaded onRetry={load} />}
      {state === 'loaded' && <Dashboard />}
    </PlainPage>
  );
}

function Dashboard() {
  const navigation = useNavigation();
  const watched = useWatchedList();

  const party = useSelector((state: RootState) => state.party);
  const metrics = party.userPartyMetrics;
  const count = metrics?.userTotalPartyCount;
  // Nobody knows yet, which is not nothing.
  const total = (amount?: Decimal | null) => (metrics ? formatCurrency(amount ?? 0) : '--');
  const seeAttended = () => navigation.navigate('UsersPastParties');
  const sections = [
    { title: 'Live parties', data: party.usersCurrentParties },
    { title: 'Upcoming parties', data: party.usersUpcomingParties },
    {
      title: 'Parties attended',
      data: party.usersPastParties,
      actionText: 'See all',
      actionPress: seeAttended,
    },
  ].filter(({ data }) => data.length > 0);

  return (
    <SmartScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
      <View style={styles.boxes}>
        <View style={styles.row}>
          <MetricBox label={'Lifetime\nparty earnings'} value={total(metrics?.userTotalPartyReward)} />
          <MetricBox label={'Lifetime\nparty spend'} value={total(metrics?.userTotalPartyPurchaseAmount)} />
        </View>
        <View style={styles.row}>
          <MetricBox
            label={'Parties\nattended'}
            value={metrics ? formatNumber(count ?? 0) : '--'}
            onPress={count ? seeAttended : undefined}
          />
          <MetricBox
            label={'Merchants\nfollowing'}
            value={watched.rows ? formatNumber(watched.rows.length) : '--'}
            onPress={() => navigation.navigate('WatchedMerchantsList')}
          />
        </View>
      </View>
      <RuleDivider size="lg" />
      {sections.map((section) => (
        <View key={section.title} style={styles.section}>
          <PartyCardList {...section} />
          <RuleDivider size="lg" />
        </View>
      ))}
      {sections.length === 0 && (
        <View style={styles.empty}>
          <EmptyBox
            title="RSVP to an upcoming party"
            text="Any parties you plan to attend will appear here after you RSVP."
          >
            <RoundedButton
              size="button3"
              presentation="accent"
              buttonText="Browse parties"
              onPress={() => navigation.navigate('PartyLanding')}
            />
          </EmptyBox>
        </View>
      )}
      <WatchedPartiesList {...watched} />
    </SmartScroll>
  );
}

const SIDE = size.fixed.small;

const styles = StyleSheet.create({
  body: { gap: size.fixed.large, paddingTop: size.fixed.extraSmall, paddingBottom: size.fixed.large },
  boxes: { gap: size.fixed.extraSmall, paddingHorizontal: SIDE },
  row: { ...layout.row.init, gap: size.fixed.extraSmall },
  section: { gap: size.fixed.large },
  empty: { paddingHorizontal: SIDE },
});
