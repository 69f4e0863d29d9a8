/*
 * Lays out card values as a grid of tiles under a header that opens a sort sheet and, for flash
 * deals, an explanation. The chosen order is local state and feeds `sortedTiles` on each render,
 * while the entered amount comes from the parent and decides which tile looks selected. A press on
 * a tile goes up through `onSelect`, and the selection shows once the parent passes the new amount
 * back.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { Button } from '../buttons/Button';
import { PaddedGradientBorder } from '../gradients/PaddedGradientBorder';
import { Icon } from '../icons/Icon';
import { TapArea } from '../modals/TapArea';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { type Denominations, type SortChoice, sortedTiles, usualSort } from './denominations';
import { FlashDealIcon } from './FlashDealIcon';
import { GiftCardSortByBottomSheet } from './GiftCardSortByBottomSheet';
import { GiftCardWhatAreFlashDeals } from './GiftCardWhatAreFlashDeals';

export interface GiftCardFixedDenominationsContentProps {
  title?: string;
  /** The amount on the page. */
  enteredAmount?: string;
  offers: Denominations;
  /**
   * Disables the sort button while true. A tap on the section goes to `hideKeyboard`.
   */
  showingKeyboard?: boolean;
  flashOffers?: boolean;
  isParty?: boolean;
  /**
   * Gets the denomination string of the offer, not the formatted text on the tile.
   */
  onSelect: (denomination: string) => void;
  hideKeyboard: () => void;
}

/**
 * Serves both as the section's padding and in the tile width, so the two cannot drift apart.
 */
const MARGIN = 24;
const GAP = 10;

/** Cards of one kind as tiles, two in a row, in an order of the member's choice. */
export function GiftCardFixedDenominationsContent({
  title = 'Fixed amounts',
  enteredAmount = '0',
  offers,
  showingKeyboard = false,
  flashOffers = false,
  isParty = false,
  onSelect,
  hideKeyboard,
}: GiftCardFixedDenominationsContentProps) {
  const { width } = useWindowDimensions();
  // Each section holds its own order: sorting the flash deals leaves the other cards as they are.
  const [sort, setSort] = useState<SortChoice>(usualSort);
  // One value for both sheets, so that at most one is open. Undefined means none.
  const [openSheet, setOpenSheet] = useState<'sort' | 'explanation'>();
  // A party page uses the dark look for all its sections, not just for flash deals.
  const isDark = flashOffers || isParty;
  // Two tiles and one gap fill the row inside the padding: a window 390 wide gives (390 - 48 - 10)
  // / 2 = 166 for each. A wider tile would wrap and leave one in a row.
  const tile = { isDark, width: (width - 2 * MARGIN - GAP) / 2 };
  // A sheet reports its closing again once it has gone: by then the other one may be open.
  const close = (sheet: typeof openSheet) => () =>
    setOpenSheet((open) => (open === sheet ? undefined : open));

  return (
    <TapArea onTap={hideKeyboard} style={[styles.section, isDark && styles.dark, isParty && styles.clear]}>
      <View style={styles.header}>
        {flashOffers && <FlashDealIcon size={16} />}
        <Text accessibilityRole="header" style={[typo.title4, isDark && styles.light]}>
          {title}
        </Text>
        {flashOffers && (
          <Icon
            type="Zelto"
            name="InfoOutline"
            size={15}
            color={black_350}
            aria-label="What are Flash Deals?"
            onPress={() => setOpenSheet('explanation')}
          />
        )}
        <View style={styles.sort}>
          <Button
            widthAuto
            centerText={false}
            size="small"
            theme={isDark ? 'flash_denom_sort' : 'fixed_denom_sort'}
            title={`Sort by ${sort.sortBy}`}
            iconRight={{ type: 'Feather', name: 'chevron-down' }}
            disabled={showingKeyboard}
            onPress={() => setOpenSheet('sort')}
          />
        </View>
      </View>
      <View style={styles.grid}>
        {sortedTiles(offers, sort).map(({ denomination, amount, rate, inStock }) => (
          <Tile
            {...tile}
            key={denomination}
            amount={formatCurrency(denomination)}
            note={inStock ? `Earn ${rate}%` : 'Out of stock'}
            inStock={inStock}
            isSelected={inStock && Number(enteredAmount) === amount}
            onPress={() => onSelect(denomination)}
          />
        ))}
      </View>
      <GiftCardSortByBottomSheet
        visible={openSheet === 'sort'}
        initialData={sort}
        onDone={setSort}
        closeModal={close('sort')}
      />
      <GiftCardWhatAreFlashDeals isVisible={openSheet === 'explanation'} onClose={close('explanation')} />
    </TapArea>
  );
}

interface TileProps {
  amount: string;
  note: string;
  inStock: boolean;
  /**
   * The entered text is compared as a number, so "25.00" selects the tile of 25. A tile that is
   * out of stock is not selected even when the amounts match.
   */
  isSelected: boolean;
  isDark: boolean;
  width: number;
  onPress: () => void;
}

/**
 * Draws one value with its note as a radio option. A light tile shows selection by swapping its
 * plain border for a gradient frame, a dark one by a yellow border. Out of stock, it is faded and
 * takes no press.
 */
function Tile({ amount, note, inStock, isSelected, isDark, width, onPress }: TileProps) {
  const content = (
    <>
      <Text style={[typo.title3, isDark && styles.light]}>{amount}</Text>
      <Text style={[styles.note, isDark && (inStock ? styles.yellow : styles.pale)]}>{note}</Text>
    </>
  );
  const isFramed = isSelected && !isDark;
  const body = [styles.tile, isDark ? styles.darkTile : styles.lightTile];
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      disabled={!inStock}
      onPress={onPress}
      style={[{ width }, !inStock && styles.soldOut]}
    >
      {isFramed ? (
        <PaddedGradientBorder
          theme="multi2"
          direction="secondaryGradient"
          borderThickness={1}
          backgroundColor={white}
          style={styles.frame}
          contentStyle={[styles.tile, styles.framed]}
        >
          {content}
        </PaddedGradientBorder>
      ) : (
        <View style={[body, isSelected && styles.chosen]}>{content}</View>
      )}
    </Touchable>
  );
}

const { black_100, black_130, black_350, black_400, black_600, white, yellow } = colors.quarla.functional;

/**
 * The frame is rounded by 15 and its content by 14, one less for the border of thickness 1, so
 * that the two curves run parallel.
 */
const RADIUS = 15;

/**
 * `clear` comes after `dark` in the section's style list. Both apply on a party page, and the
 * later one keeps the background transparent.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: MARGIN, backgroundColor: black_600 },
  dark: { backgroundColor: black_100 },
  clear: { backgroundColor: 'transparent' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  light: { color: white },
  yellow: { color: yellow },
  pale: { color: black_350 },
  sort: { marginLeft: 'auto' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: { alignItems: 'center', gap: 4, paddingVertical: size.fixed.small, borderRadius: RADIUS },
  lightTile: { borderWidth: 1, borderColor: black_400, backgroundColor: white },
  darkTile: { borderWidth: 1, borderColor: black_130, backgroundColor: black_130 },
  frame: { borderRadius: RADIUS, overflow: 'hidden' },
  framed: { borderRadius: RADIUS - 1 },
  chosen: { borderColor: yellow },
  soldOut: { opacity: 0.5 },
  note: { ...typo.subtitle4, color: colors.secondaryText },
});
