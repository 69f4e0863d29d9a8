/*
 * Draws one person of a network list, with the name and the age of the seat on the left and one
 * statistic on the right. The statistic is no prop: the row reads stateView through useStatView
 * and has networkFigure put it into words, so one choice in the sheet reaches the rows together. A
 * press only sets the flag in the store that opens the sheet of NetworkFilterbar.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { SortableDots } from '@/components/widgets/SortableDots';
import { useByClock } from '@/hooks/app/useByClock';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { timeAgo } from '@/utils/dates';
import { type NetworkFigure, type NetworkMemberRow, networkFigure } from './networkRows';
import { networkScreenConstants } from './networkScreenConstants';
import { useStatView } from './useStatView';

/** Somebody in the network. A press offers the other statistics, for all rows at once. */
export function NetworkListItem({ details }: { details: NetworkMemberRow }) {
  const dispatch = useDispatch();
  const { stateView } = useStatView();
  const { firstName, lastName, userId, thumb, shortName, joined } = details;
  // Both useByClock calls stand inside the JSX but run on every render in the same order, as hooks
  // must, so neither may move behind a condition. The second one's title comes after the spread
  // and replaces the title that networkFigure gave there.
  return (
    <Touchable
      onPress={() => dispatch({ type: 'SET_NETWORK_MODAL_VISIBLE', isFilterModalVisible: true })}
      style={styles.row}
    >
      {/* A grip that says there is more: the row itself takes the press. */}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.dots}>
        <SortableDots disabled />
      </View>
      <Avatar firstName={firstName} lastName={lastName} userId={userId} uri={thumb} size={42} />
      <View style={styles.who}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={typo.title5}>
          {shortName}
        </Text>
        <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody4}>
          {`Joined: ${useByClock(() => timeAgo(joined))}`}
        </Text>
      </View>
      <NetworkListItemDetails
        {...networkFigure(stateView, details)}
        title={useByClock(() => networkFigure(stateView, details).title)}
      />
    </Touchable>
  );
}

/**
 * A figure with something to tell leaves titleIsEmpty out, hence the default. When it is set, as
 * for "0 invites", the title takes the primary colour instead of black.
 */
function NetworkListItemDetails({ title, subTitle, titleIsEmpty = false }: NetworkFigure) {
  return (
    <View style={styles.figure}>
      {subTitle ? (
        <Text textColor={colors.secondaryText} style={typo.cardBody4}>
          {subTitle}
        </Text>
      ) : null}
      <Text
        numberOfLines={1}
        ellipsizeMode="middle"
        textColor={titleIsEmpty ? colors.primary.color1 : colors.black_100}
        style={typo.title5}
      >
        {title}
      </Text>
    </View>
  );
}

/**
 * The figure takes at most 40% of the row and the name what remains, so long texts shorten on
 * their one line.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    paddingVertical: size.fixed.extraSmall,
    paddingRight: networkScreenConstants.contentHorizontalPadding,
  },
  dots: { pointerEvents: 'none' },
  who: { flex: 1, marginHorizontal: size.fixed.extraSmall, gap: 2 },
  figure: { alignItems: 'flex-end', maxWidth: '40%', gap: 2 },
});
