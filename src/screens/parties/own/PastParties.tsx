import { StyleSheet, View } from 'react-native';
import { EmptyBox } from '@/components/lists/EmptyBox';
import { PagedList } from '@/components/lists/PagedList';
import { PlainPage } from '@/components/page/PlainPage';
import { usePaginatedParties } from '@/hooks/parties/usePaginatedParties';
import { PartyCardPlaceholder } from '@/screens/parties/cards/PartyCardPlaceholder';
import { PartyListCard } from '@/screens/parties/cards/PartyListCard';
import type { PartyRecord } from '@/store/records/parties';
import { size } from '@/theme/size';

const keyOf = ({ exclusive_rate_id }: PartyRecord) => exclusive_rate_id;

const renderRow = (party: PartyRecord) => (
  <View style={styles.row}>
    <PartyListCard party={party} horizontal={false} />
  </View>
);

/** The parties that the member attended. */
export const UsersPastParties = () => (
  <PartyPages
    title="Parties attended"
    list="users_past"
    empty="Parties that you have been to will appear here."
    placeholder={
      <View style={styles.row}>
        <PartyCardPlaceholder horizontal={false} />
      </View>
    }
  />
);

/** All that are over. */
export const UsersPastPartiesPage = () => (
  <PartyPages title="Past parties" list="past" empty="Parties will appear here when they are over." />
);

function PartyPages({
  title,
  list,
  empty,
  placeholder,
}: {
  title: string;
  list: 'past' | 'users_past';
  empty: string;
  /** The list's spinner unless given. */
  placeholder?: React.ReactNode;
}) {
  const parties = usePaginatedParties(list);
  return (
    <PlainPage isDark title={title} alignment="center">
      <PagedList
        {...parties}
        keyOf={keyOf}
        renderRow={renderRow}
        placeholder={placeholder}
        empty={
          <View style={styles.row}>
            <EmptyBox title="No parties yet" text={empty} />
          </View>
        }
      />
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: size.fixed.small, paddingBottom: size.fixed.small },
});
