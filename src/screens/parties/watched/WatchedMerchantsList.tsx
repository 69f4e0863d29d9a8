/*
 * Lists the merchants that the member follows, once as a full page and once as a short section.
 * The page loads its own rows through useWatchedList, while the section is given rows, failure and
 * refresh by whoever shows it. Both draw the same rows and share the box that stands in for an
 * empty list.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { EmptyBox } from '@/components/lists/EmptyBox';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PagedList } from '@/components/lists/PagedList';
import { ListNotKnown } from '@/components/notKnown/NotKnown';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { PagedRows } from '@/hooks/generic/usePagedQuery';
import { useWatchedList } from '@/hooks/merchants/useWatchedMerchants';
import type { WatchedMerchant } from '@/store/records/merchants';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { WatchedMerchantRow } from './WatchedMerchantCard';

/**
 * This and renderRow stand outside the component, so the list gets the same functions at every
 * render.
 */
const keyOf = ({ merchantId }: WatchedMerchant) => merchantId;
const renderRow = (merchant: WatchedMerchant) => <WatchedMerchantRow merchant={merchant} />;

/** Every merchant that the member follows. */
export function WatchedMerchantsList() {
  const watched = useWatchedList();
  return (
    <PlainPage isDark title="Merchants following" alignment="center">
      <PagedList
        {...watched}
        keyOf={keyOf}
        renderRow={renderRow}
        empty={<NoWatchedMerchants />}
        contentContainerStyle={styles.list}
      />
    </PlainPage>
  );
}

/** As many as the dashboard has room for. Its figure leads to all of them. */
const FIRST = 3;

/**
 * Undefined rows mean not known yet, an empty array means none followed. Without rows,
 * placeholders show until a failure replaces them with a retry; after a failed refresh, rows
 * already there stay below the retry. Of five merchants the first three appear.
 */
export function WatchedPartiesList({ rows, failed, onRefresh }: PagedRows<WatchedMerchant>) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h6}>
        Merchants you're following
      </Text>
      {failed && <NotLoaded onRetry={onRefresh} />}
      {!rows && !failed && <ListNotKnown rows={FIRST} />}
      {!!rows?.length && (
        <View>
          {rows.slice(0, FIRST).map((merchant) => (
            <WatchedMerchantRow key={merchant.merchantId} merchant={merchant} />
          ))}
        </View>
      )}
      {rows?.length === 0 && <NoWatchedMerchants />}
    </View>
  );
}

/**
 * Exported on its own, and it finds the navigation itself, so it needs no props wherever it
 * stands.
 */
export function NoWatchedMerchants() {
  const navigation = useNavigation();
  return (
    <EmptyBox
      title="No merchants yet"
      text="See our past parties for merchants to follow and be notified when another one is happening."
    >
      <RoundedButton
        size="button3"
        presentation="accent"
        buttonText="See past parties"
        onPress={() => navigation.navigate('UsersPastParties')}
      />
    </EmptyBox>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: size.fixed.small, paddingBottom: size.fixed.large },
  section: { gap: size.fixed.regular, paddingHorizontal: size.fixed.small },
});
