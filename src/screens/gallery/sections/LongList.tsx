import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/primitives/Text';
import { ScrollToTop } from '@/components/scrolling/ScrollToTop';
import type { SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { TabSwitchGroup } from '@/components/widgets/TabSwitchGroup';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_200, black_400, green, white } = colors.quarla.functional;
const merchants = ['Bluebird Coffee', 'Maple Grocery', 'Northside Books', 'Harbor Sports', 'Lantern Home'];
const pageSize = 20;

interface Purchase {
  id: string;
  merchant?: string;
  cents: number;
}

const purchases = Array.from(
  { length: 5000 },
  (_, index): Purchase => ({
    id: `Purchase ${index + 1}`,
    merchant: merchants[index % merchants.length],
    cents: 250 + ((index * 137) % 9000),
  }),
);

const lines = [
  { label: 'Online', value: 'online' },
  { label: 'No rows', value: 'empty' },
  { label: 'Offline', value: 'offline' },
] as const;

type Line = (typeof lines)[number]['value'];

/** Answers like a backend: after a moment, page by page, or not at all. */
function usePurchases(line: Line) {
  const [rows, setRows] = useState<Purchase[]>();
  const [asking, setAsking] = useState<'rows' | 'nextPage' | undefined>('rows');
  const [failed, setFailed] = useState<'rows' | 'nextPage'>();

  useEffect(() => {
    if (!asking) return;
    const answer = setTimeout(() => {
      setAsking(undefined);
      setFailed(line === 'offline' ? asking : undefined);
      if (line === 'offline') return;
      setRows((held = []) =>
        line === 'empty' ? [] : purchases.slice(0, asking === 'rows' ? pageSize : held.length + pageSize),
      );
    }, 600);
    return () => clearTimeout(answer);
  }, [asking, line]);

  return {
    rows,
    isRefreshing: asking === 'rows' && !!rows,
    isLoadingMore: asking === 'nextPage',
    failed,
    onRefresh: () => setAsking('rows'),
    onNextPage:
      rows && rows.length > 0 && rows.length < purchases.length ? () => setAsking('nextPage') : undefined,
    loadAll: () => setRows(purchases),
  };
}

/** A history of 5,000 purchases under the rest of its page. */
export function LongList() {
  const page = useRef<SmartScrollHandle>(null);
  const [line, setLine] = useState<Line>('online');
  const { loadAll, ...list } = usePurchases(line);
  const count = list.rows?.length ?? 0;
  return (
    <PagedList
      {...list}
      ref={page}
      keyOf={({ id }) => id}
      renderRow={renderPurchase}
      showHeaderAfter={120}
      header={
        <View style={styles.header}>
          <Text style={typo.title4}>Purchases</Text>
          <Text style={styles.count}>{`${count} of ${purchases.length}`}</Text>
        </View>
      }
      top={
        <View style={styles.top}>
          <Text style={typo.h4}>Purchases</Text>
          <TabSwitchGroup options={lines} onItemPress={setLine} style={styles.lines} />
          <View style={styles.buttons}>
            <RoundedButton presentation="light" buttonText="Load all 5,000" onPress={loadAll} />
            <RoundedButton presentation="light" buttonText="Refresh" onPress={list.onRefresh} />
          </View>
        </View>
      }
      empty={<Text style={styles.empty}>You have not bought anything yet.</Text>}
      bottom={count === purchases.length ? <ScrollToTop onPress={() => page.current?.scroll()} /> : null}
    />
  );
}

const renderPurchase = ({ id, merchant, cents }: Purchase) => (
  <ListItemAdvance
    title={merchant}
    subTitle={[id, 'Gift card']}
    rightElement={<Text style={styles.amount}>{`+$${(cents / 100).toFixed(2)}`}</Text>}
    containerStyle={styles.row}
    onPress={() => {}}
  />
);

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
  amount: { ...typo.title5, color: green },
  empty: { ...typo.p2, padding: size.fixed.large, textAlign: 'center', color: black_200 },
});
