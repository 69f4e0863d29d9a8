/*
 * Shows one long paged list, with switches for the kind of row and for how the backend answers.
 * LongList creates the backend and provides its Apollo client; Rows reads pages through
 * usePagedQuery and hands the result to PagedList. The setLine and loadAll functions come from
 * that same backend object, so the buttons act on the data the list is reading. The chosen kind
 * steers both the query's variables and the function that draws a row.
 */
import { ApolloProvider } from '@apollo/client/react';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/primitives/Text';
import { ScrollToTop } from '@/components/scrolling/ScrollToTop';
import type { SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { TabSwitchGroup } from '@/components/widgets/TabSwitchGroup';
import { usePagedQuery } from '@/hooks/generic/usePagedQuery';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import {
  COUNT,
  type Kind,
  kinds,
  type Line,
  LONG_LIST,
  type LongListRow,
  longListClient,
} from './longListBackend';

const { black_200, black_400, green, white } = colors.quarla.functional;

const lines = [
  { label: 'Online', value: 'online' },
  { label: 'No rows', value: 'empty' },
  { label: 'Offline', value: 'offline' },
] as const satisfies { label: string; value: Line }[];

/**
 * Built once outside the component, so the switch gets the same array on every render.
 */
const kindOptions = kinds.map((kind) => ({ label: kind, value: kind }));

/** Thousands of rows from the app's cache, under the rest of their page. */
export function LongList() {
  // The function is passed and not called, so React runs it when the component mounts and keeps
  // the result. Calling it here would run it on every render.
  const [backend] = useState(longListClient);
  return (
    <ApolloProvider client={backend.client}>
      <Rows {...backend} />
    </ApolloProvider>
  );
}

/**
 * Kept apart from LongList because context reaches components below a provider, not the one that
 * renders it: hooks that look for the Apollo client have to run in here.
 */
function Rows({ setLine, loadAll }: ReturnType<typeof longListClient>) {
  // Null until the list has mounted, hence the optional call in the scroll button.
  const page = useRef<SmartScrollHandle>(null);
  const [kind, setKind] = useState<Kind>('Purchases');
  // The hook supplies offset and limit, and kind is added as the type variable. Another kind
  // therefore means other variables, and so another set of rows in place of the present one.
  const list = usePagedQuery(LONG_LIST, {
    variables: (offset, limit) => ({ offset, limit, type: kind }),
    rowsOf: (data) => data.getActiveZeltoCards,
  });
  // Before the first answer there are no rows and the count is 0. It fills the "of" text in the
  // header, and the button back to the top appears when it equals COUNT, that is, when the whole
  // list is loaded.
  const count = list.rows?.length ?? 0;
  return (
    <PagedList
      {...list}
      ref={page}
      keyOf={({ purchaseId }) => purchaseId}
      renderRow={drawings[kind]}
      showHeaderAfter={120}
      header={
        <View style={styles.header}>
          <Text style={typo.title4}>{kind}</Text>
          <Text style={styles.count}>{`${count} of ${COUNT}`}</Text>
        </View>
      }
      top={
        <View style={styles.top}>
          <Text style={typo.h4}>{kind}</Text>
          <TabSwitchGroup options={kindOptions} onItemPress={setKind} style={styles.lines} />
          <TabSwitchGroup options={lines} onItemPress={setLine} style={styles.lines} />
          <View style={styles.buttons}>
            <RoundedButton presentation="light" buttonText="Load 4,900" onPress={() => loadAll(kind)} />
            <RoundedButton presentation="light" buttonText="Refresh" onPress={list.onRefresh} />
          </View>
        </View>
      }
      empty={<Text style={styles.empty}>There is nothing here yet.</Text>}
      bottom={count === COUNT ? <ScrollToTop onPress={() => page.current?.scroll()} /> : null}
    />
  );
}

/**
 * Takes cents: 1234 becomes "$12.34" and 5 becomes "$0.05".
 */
const dollars = (cents: number) => `$${(cents / 100).toFixed(2)}`;
const nameOf = ({ firstName, lastName }: LongListRow['member']) => `${firstName} ${lastName}`;

/**
 * The Record type makes the compiler ask for a drawing for each Kind. Standing outside the
 * component, each function keeps its identity between renders. The styles are declared further
 * down, which works because they are read when a row is drawn, after the module has loaded.
 */
const drawings: Record<Kind, (row: LongListRow) => ReactNode> = {
  Purchases: ({ purchaseId, merchant, cents }) => (
    <ListItemAdvance
      title={merchant.name}
      subTitle={[purchaseId, 'Gift card']}
      rightElement={<Text style={styles.amount}>{`+${dollars(cents)}`}</Text>}
      containerStyle={styles.row}
      onPress={() => {}}
    />
  ),
  Members: ({ purchaseId, member, cents }) => (
    <ListItemAdvance
      title={nameOf(member)}
      subTitle={purchaseId}
      leftElement={<Avatar size={40} {...member} />}
      rightElement={<Text style={styles.amount}>{dollars(cents)}</Text>}
      containerStyle={styles.row}
      onPress={() => {}}
    />
  ),
  // Built from plain views instead of ListItemAdvance, and without a press handler, so the list
  // also shows rows of another shape.
  Posts: ({ purchaseId, member, merchant, cents }) => (
    <View style={styles.post}>
      <Avatar size={40} {...member} />
      <View style={styles.words}>
        <Text style={typo.title5}>{`${nameOf(member)} earned ${dollars(cents)}`}</Text>
        <Text style={typo.cardBody3}>{`${purchaseId} • at ${merchant.name}`}</Text>
      </View>
    </View>
  ),
};

/**
 * Rows use a horizontal margin and not padding, which insets the bottom line along with the
 * content. In a post, flex: 1 on the words gives them the width left beside the avatar, so long
 * text wraps there.
 */
const styles = StyleSheet.create({
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    padding: size.fixed.regular,
    backgroundColor: white,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  count: { ...typo.cardBody3, color: black_200 },
  top: { padding: size.fixed.regular, gap: size.fixed.small },
  lines: { alignSelf: 'stretch' },
  buttons: { ...layout.row.init, gap: size.fixed.extraSmall },
  row: {
    marginHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  post: {
    ...layout.row.init,
    gap: size.fixed.small,
    marginHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.regular,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  words: { flex: 1, gap: 3 },
  amount: { ...typo.title5, color: green },
  empty: { ...typo.p2, padding: size.fixed.large, textAlign: 'center', color: black_200 },
});
