import { type ComponentRef, type Ref, type RefObject, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { ScrollToTop } from '@/components/scrolling/ScrollToTop';
import { SmartScroll, type SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { useScrollIntoView } from '@/components/scrolling/scrollIntoView';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_200, black_400, green, white } = colors.quarla.functional;
const total = 2000;
const pageLength = 20;
const rowsOfPage = [...Array(pageLength).keys()];
const merchants = ['Bluebird Coffee', 'Maple Grocery', 'Northside Books', 'Harbor Sports', 'Lantern Home'];

/** A history of 2,000 purchases that loads itself page by page, or all at once. */
export function LongList() {
  const body = useRef<SmartScrollHandle>(null);
  const secondPage = useRef<ComponentRef<typeof View>>(null);
  const [shown, setShown] = useState(pageLength);
  return (
    <SmartScroll
      ref={body}
      isScrollIntoView
      showHeaderAfter={120}
      header={
        <View style={styles.header}>
          <Text style={typo.title4}>Purchases</Text>
          <Text style={styles.count}>{`${shown} of ${total}`}</Text>
        </View>
      }
      onEndReached={() => setShown((rows) => Math.min(total, rows + pageLength))}
    >
      <View style={styles.intro}>
        <Text style={typo.h4}>Purchases</Text>
        <View style={styles.buttons}>
          <RoundedButton presentation="light" buttonText="Load all 2,000" onPress={() => setShown(total)} />
          <JumpTo target={secondPage} />
        </View>
      </View>
      {Array.from({ length: shown / pageLength }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pages only ever grow at the end
        <PageOfRows key={page} first={page * pageLength} ref={page === 1 ? secondPage : undefined} />
      ))}
      {shown < total ? (
        <Loader applyDefaultStyle={false} style={styles.more} />
      ) : (
        <ScrollToTop onPress={() => body.current?.scroll()} />
      )}
    </SmartScroll>
  );
}

function JumpTo({ target }: { target: RefObject<ComponentRef<typeof View> | null> }) {
  const scrollIntoView = useScrollIntoView();
  return <RoundedButton presentation="light" buttonText="Go to 21" onPress={() => scrollIntoView(target)} />;
}

function PageOfRows({ first, ref }: { first: number; ref?: Ref<ComponentRef<typeof View>> }) {
  return (
    <View ref={ref} style={skippedOffScreen}>
      {rowsOfPage.map((row) => (
        <Purchase key={row} index={first + row} />
      ))}
    </View>
  );
}

function Purchase({ index }: { index: number }) {
  const cents = 250 + ((index * 137) % 9000);
  return (
    <ListItemAdvance
      title={merchants[index % merchants.length]}
      subTitle={[`Purchase ${index + 1}`, 'Gift card']}
      rightElement={<Text style={styles.amount}>{`+$${(cents / 100).toFixed(2)}`}</Text>}
      containerStyle={styles.row}
      onPress={() => {}}
    />
  );
}

/** A browser, which has no list view of its own, then lays out and searches only the pages in sight. */
const skippedOffScreen =
  Platform.OS === 'web' &&
  ({
    contentVisibility: 'auto',
    containIntrinsicHeight: `auto ${75 * pageLength}px`,
  } as unknown as ViewStyle);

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
  intro: { padding: size.fixed.regular, gap: size.fixed.small, alignItems: 'flex-start' },
  buttons: { ...layout.row.init, gap: size.fixed.extraSmall },
  row: {
    marginHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  amount: { ...typo.title5, color: green },
  more: { ...layout.center, padding: size.fixed.large, backgroundColor: white },
});
