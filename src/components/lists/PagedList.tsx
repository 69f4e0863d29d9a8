import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Activity, memo, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { RoundedButton } from '../buttons/RoundedButton';
import { UnseenAtFirst } from '../page/UnseenAtFirst';
import { Loader } from '../panels/Loader';
import { PullToRefresh } from '../scrolling/PullToRefresh';
import type { SmartScrollHandle } from '../scrolling/SmartScroll';
import { type ScrollLayersProps, useScrollLayers } from '../scrolling/useScrollLayers';
import { Awaited } from './Awaited';
import { MeasuredRow } from './MeasuredRow';
import { NotLoaded } from './NotLoaded';
import { SecondTry } from './SecondTry';
import { useKeptPlace } from './useKeptPlace';
import { useNextPages } from './useNextPages';

/** From here on drawing all rows is felt: a list that is covered rests. */
const LONG = 100;

/** How far beyond the window rows are drawn, above and below. */
const AHEAD = 250;

/**
 * The list view fills its window in rounds, of two rows each by itself, and measures all of them after each. It never takes more
 * rows than it finds room for.
 */
const FILLING = { initialDrawBatchSize: 12 };

type Handled = 'data' | 'renderItem' | 'keyExtractor' | 'onEndReached' | 'onRefresh' | 'refreshing';

export interface PagedListProps<Row>
  extends Omit<FlashListProps<Row>, Handled | `List${string}`>,
    ScrollLayersProps {
  /** Nothing is known yet while there are none. */
  rows?: readonly Row[];
  keyOf: (row: Row) => string;
  /** Runs again only for a row that is another record than before, or when the function itself is another. */
  renderRow: (row: Row, index: number) => ReactNode;
  isRefreshing?: boolean;
  isLoadingMore?: boolean;
  /** Of the spinner under the last row. */
  moreColor?: string;
  failed?: 'rows' | 'nextPage';
  onRefresh?: () => void;
  /** Missing once the last row is there: a page that brings no row to show is followed by the next one. */
  onNextPage?: () => void;
  /** The page above the rows and below them: it scrolls with them as one. */
  top?: ReactNode;
  bottom?: ReactNode;
  /** In place of the rows when there are none, and while the first ones load. */
  empty?: ReactNode;
  placeholder?: ReactNode;
  ref?: Ref<SmartScrollHandle>;
}

/**
 * Every long list, and the page around it. Only the rows near the window exist, so it must not stand inside another
 * scroll view: give what else belongs to the page as `top` and `bottom`, and the layers of `SmartScroll` by their names.
 * `usePagedQuery` answers what it needs to know of the rows.
 */
export function PagedList<Row>({
  rows,
  keyOf,
  renderRow,
  isRefreshing = false,
  isLoadingMore = false,
  moreColor,
  failed,
  onRefresh,
  onNextPage,
  top,
  bottom,
  empty,
  placeholder,
  onScroll,
  ref,
  ...props
}: PagedListProps<Row>) {
  const list = useRef<FlashListRef<Row>>(null);
  const [isAtTop, setIsAtTop] = useState(true);
  const [isTopTall, setIsTopTall] = useState(false);
  const { offset, settleAt, layers, headerHeight, viewProps: listProps } = useScrollLayers(props);

  useImperativeHandle(ref, () => {
    const scroll: SmartScrollHandle['scroll'] = ({ y = 0, animated = true } = {}) =>
      list.current?.scrollToOffset({ offset: y, animated });
    return {
      scroll,
      scrollTo: scroll,
      scrollToEnd: () => void list.current?.scrollToEnd({ animated: true }),
    };
  }, []);

  const waiting =
    placeholder === undefined ? <Loader applyDefaultStyle={false} style={styles.state} /> : placeholder;
  const hasRows = !!rows && rows.length > 0;
  const covered = listProps.stickyHeaderIndices?.length ? headerHeight : 0;
  const mayLoadMore = !isLoadingMore && !isRefreshing && failed !== 'nextPage';
  /** Nothing to show has come yet, but something may. */
  const isSearching = !hasRows && (isLoadingMore || !!onNextPage);

  const next = useNextPages({ length: rows?.length, mayLoad: mayLoadMore, hasFailed: !!failed, onNextPage });

  const { isCovered, life, onLayout, notePlace, onContentSizeChange } = useKeptPlace((y) =>
    list.current?.scrollToOffset({ offset: y, animated: false }),
  );
  const isResting = isCovered && (rows?.length ?? 0) > LONG;
  return (
    <View style={styles.frame} onLayout={onLayout}>
      <SecondTry>
        <Activity mode={isResting ? 'hidden' : 'visible'}>
          <FlashList
            key={life}
            ref={list}
            CellRendererComponent={MeasuredRow}
            // A browser takes every scroll for a drag, also the one of a list that has become shorter as its member types.
            keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            overrideProps={FILLING}
            // At the top the list view adds the height of what stands above the rows: behind a tall page that is enough.
            drawDistance={isAtTop && isTopTall ? 0 : AHEAD}
            // What sticks does so below the header, which is there by then. The list view also leaves that much room above its
            // first row, where `top` stands.
            stickyHeaderConfig={{ offset: covered }}
            ListHeaderComponentStyle={covered ? { marginBottom: -covered } : undefined}
            // Whoever reads further down keeps their place when rows come above it. At the top that would hide the newest ones.
            maintainVisibleContentPosition={{ disabled: isAtTop }}
            {...listProps}
            data={rows ?? []}
            keyExtractor={keyOf}
            // A list view hands the views of rows that have left to others. With a key of its own, a row starts afresh and
            // never shows what was typed, opened or loaded in another.
            renderItem={({ item, index }) => (
              <Cell key={keyOf(item)} row={item} index={index} render={renderRow} />
            )}
            onScroll={(event) => {
              const { y } = event.nativeEvent.contentOffset;
              notePlace(y);
              offset.set(y);
              settleAt(y);
              setIsAtTop(y <= 0);
              const { contentSize, layoutMeasurement } = event.nativeEvent;
              if (next.isResting && y + 1.5 * layoutMeasurement.height > contentSize.height) next.ask();
              onScroll?.(event);
            }}
            onContentSizeChange={onContentSizeChange}
            // Until rows are known their placeholder says that they are being asked for.
            refreshControl={
              onRefresh && <PullToRefresh refreshing={isRefreshing && !!rows} onRefresh={onRefresh} />
            }
            onEndReached={next.reachEnd}
            ListHeaderComponent={
              <View onLayout={({ nativeEvent }) => setIsTopTall(nativeEvent.layout.height > 2 * AHEAD)}>
                {top}
                {/* Here with rows and without: a button that moves when the first ones come loses the tap on it. */}
                {failed === 'rows' ? <NotLoaded onRetry={onRefresh} /> : null}
              </View>
            }
            ListEmptyComponent={
              <View>
                {failed ? null : rows && !isSearching ? (
                  empty
                ) : (
                  <Awaited onRetry={onRefresh}>{waiting}</Awaited>
                )}
              </View>
            }
            ListFooterComponent={
              <>
                {isLoadingMore && hasRows ? (
                  <Loader color={moreColor} applyDefaultStyle={false} style={styles.more} />
                ) : null}
                {next.isResting ? (
                  // A page that fits the window has no end to scroll to.
                  <RoundedButton
                    presentation="light"
                    size="button3"
                    buttonText="Show more"
                    onPress={next.ask}
                    style={styles.next}
                  />
                ) : null}
                {failed === 'nextPage' ? <NotLoaded onRetry={onNextPage} /> : null}
                {bottom}
              </>
            }
          />
        </Activity>
      </SecondTry>
      <UnseenAtFirst>{layers}</UnseenAtFirst>
    </View>
  );
}

interface CellProps<Row> {
  row: Row;
  index: number;
  render: (row: Row, index: number) => ReactNode;
}

const Cell = memo(<Row,>({ row, index, render }: CellProps<Row>) => render(row, index)) as <Row>(
  props: CellProps<Row>,
) => ReactNode;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  state: { ...layout.center, gap: size.fixed.small, padding: size.fixed.large },
  next: { alignSelf: 'center', marginVertical: size.fixed.regular },
  more: { ...layout.center, padding: size.fixed.regular },
});
