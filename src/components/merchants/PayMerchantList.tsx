/*
 * Lays out a horizontal, lazily rendered row of merchant cards under an optional header with a
 * title, a voucher label, a link and a note. It holds no state and loads nothing: the caller
 * supplies the merchants, handles presses on cards and fetches more when the end is near. The link
 * is the one action handled here, and it takes the title and two flags along to the full list.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { RouteName } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { StatusLabel } from '../labels/StatusLabel';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { type ListedMerchant, PayMerchantCard, type PressedMerchant } from './PayMerchantCard';

export interface PayMerchantListProps {
  /** The title, and that of the full list behind the link. */
  merchantsCategory?: string;
  actionTitle?: string;
  /**
   * Belongs to the header, so hideHeader hides it too; a missing or empty note draws nothing.
   */
  subtitleNote?: string;
  subtitleNoteStyle?: StyleProp<TextStyle>;
  /**
   * Cards are keyed by position, so a merchant may occur twice without a key clash. After a
   * reorder, the card at a position is reused for whichever merchant now stands there, along with
   * any state it keeps.
   */
  listData?: readonly ListedMerchant[];
  hasNoVouchers?: boolean;
  forceShowVoucherRate?: boolean;
  /**
   * Does not filter listData; it only travels to the full list as showOnlyFavorites.
   */
  onlyFavorites?: boolean;
  /** Chooses the categories of the full list before it opens. */
  setTags?: () => void;
  /**
   * The route must understand showOnlyFavorites, merchantsCategory and noTags, which are sent
   * whatever route is given.
   */
  navigationRoute?: RouteName;
  hideHeader?: boolean;
  noTags?: boolean;
  selectMerchant?: (merchant: PressedMerchant) => void;
  /**
   * FlatList can call this while an earlier load is still running, so the caller has to guard
   * against double fetches, as VouchersList does with its loading flag.
   */
  onEndReached?: () => void;
  /**
   * Measured in visible lengths of the row: 0.5 fires when the end is within half a row's width of
   * view.
   */
  onEndReachedThreshold?: number;
  /** Both of the row of merchants. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Merchants side by side, with a link to all of them. */
export function PayMerchantList({
  merchantsCategory = 'All stores',
  actionTitle = 'See all',
  subtitleNote,
  subtitleNoteStyle,
  listData = [],
  hasNoVouchers = false,
  forceShowVoucherRate = false,
  onlyFavorites = false,
  setTags,
  navigationRoute = 'PayMerchantsFullList',
  hideHeader = false,
  noTags = false,
  selectMerchant,
  onEndReached,
  onEndReachedThreshold,
  style,
  contentContainerStyle,
}: PayMerchantListProps) {
  // Typed by hand with params as a plain object, so the compiler does not check them against the
  // chosen route.
  const { navigate } = useNavigation<{ navigate: (name: RouteName, params: object) => void }>();
  const openAll = () => {
    setTags?.();
    navigate(navigationRoute, { showOnlyFavorites: onlyFavorites, merchantsCategory, noTags });
  };

  return (
    <View>
      {!hideHeader && (
        <>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={typo.title3}>
              {merchantsCategory}
            </Text>
            {hasNoVouchers && (
              <StatusLabel value="0 Vouchers" size="extraSmall" isLessRounded style={styles.label} />
            )}
            <Touchable
              accessibilityLabel={`${actionTitle}: ${merchantsCategory}`}
              hitSlop={12}
              onPress={openAll}
              style={styles.link}
            >
              <Text style={styles.linkText}>{actionTitle}</Text>
            </Touchable>
          </View>
          {!!subtitleNote && <Text style={[styles.note, subtitleNoteStyle]}>{subtitleNote}</Text>}
        </>
      )}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        data={listData}
        // Pages hold a dozen of these rows, and three tiles fit side by side.
        initialNumToRender={4}
        windowSize={5}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <PayMerchantCard
            merchant={item}
            selectMerchant={selectMerchant}
            forceShowVoucherRate={forceShowVoucherRate}
          />
        )}
        onEndReached={onEndReached}
        onEndReachedThreshold={onEndReachedThreshold}
        style={style}
        contentContainerStyle={contentContainerStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...layout.row.init, ...layout.row.vCenter, marginBottom: size.fixed.extraSmall },
  label: { marginLeft: size.fixed.extraSmall },
  link: { marginLeft: 'auto', borderBottomWidth: 2, borderBottomColor: colors.primary.color1 },
  linkText: { ...typo.title5, color: colors.primary.color1 },
  note: {
    ...typo.subtitle5,
    color: colors.quarla.functional.black_150,
    marginBottom: size.fixed.extraSmall,
  },
});
