import { StyleSheet, View } from 'react-native';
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
    placeholder={
      <View style={styles.row}>
        <PartyCardPlaceholder horizontal={false} />
      </View>
    }
  />
);

/** All that are over. */
export const UsersPastPartiesPage = () => <PartyPages title="Past parties" list="past" />;

function PartyPages({
  title,
  list,
  placeholder,
}: {
  title: string;
  list: 'past' | 'users_past';
  /** The list's spinner unless given. */
  placeholder?: React.ReactNode;
}) {
  const parties = usePaginatedParties(list);
  return (
    <PlainPage isDark title={title} alignment="center">
      <PagedList {...parties} keyOf={keyOf} renderRow={renderRow} placeholder={placeholder} />
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: size.fixed.small, paddingBottom: size.fixed.small },
});
