/*
 * Draws a member's follower lists one at a time, with tabs and a search above them. The route's
 * `tab` decides which list is marked and reloaded, while `useFollowerLists` supplies the rows, the
 * flags and the calls that load them. A tab press goes out through `showTab`, and when the param
 * changes, the effect scrolls to the top and loads again. Each row opens a profile and, unless it
 * is the signed-in member's own, carries a follow button. The component keeps no copy of the rows,
 * so what shows follows what the hook hands over.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Avatar } from '@/components/avatars/Avatar';
import { Button } from '@/components/buttons/Button';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { SearchInput } from '@/components/inputs/SearchInput';
import { PagedList } from '@/components/lists/PagedList';
import { Row } from '@/components/lists/Row';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import type { SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useSteady } from '@/hooks/generic/useSteady';
import { followUser, unfollowUser } from '@/hooks/social/useFollowUser';
import { useSocialNavigation } from '@/hooks/social/useSocialNavigation';
import type { SocialMember, SocialUser } from '@/store/records/social';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { localeNumber } from '@/utils/numbers';
import { EmptyText } from './notices';
import { FOLLOWER_NETWORK_TABS, type FollowerTab } from './socialTabs';
import { useFollowerLists } from './useFollowerLists';

/**
 * The component itself reads only `tab` and `user` from these.
 */
export interface FollowerNetworkParams {
  /** The signed-in member when it is missing. */
  targetUserId?: string;
  tab: FollowerTab;
  /** The profile that led here. The page keeps the lists in it. */
  user?: SocialUser;
}

/** Who follows a member, and whom they follow. */
export function FollowerNetwork() {
  // `user` may be missing. The title and names then stay blank and the tabs show their titles
  // without numbers, so every read of it here goes through `?.`.
  const { tab, user } = useRoute<'FollowerNetwork'>().params;
  const { rows, isHidden, failed, isLoading, isLoadingMore, load, onNextPage, showTab } = useFollowerLists();
  // Compared with each row's `userId`, so that members get no button to follow themselves.
  const ownUserId = useSelector(({ user: own }: RootState) => own.user.userId);
  const list = useRef<SmartScrollHandle>(null);
  // The submitted text goes to `load` as its argument. The effect below and the pull to refresh
  // call `load` with none.
  const search = useSteady((typed: string) => void load(typed));

  // Runs on the first showing and again at each change of `tab`. The same list stays mounted
  // across tabs, so without the scroll the new rows would open at the offset where the old ones
  // were left. Effects run after the commit, when the ref is normally filled; `?.` covers a list
  // that is not there.
  useEffect(() => {
    list.current?.scrollTo({ y: 0 });
    void load();
  }, [tab]);

  // One element put in two places, the sticky header and the top of the list. Each place mounts
  // its own instance, which measures its own width, so the two share nothing but their props.
  const tabs = <FollowerNetworkInfoStats tab={tab} user={user} onPress={showTab} />;
  // Row keys start with the tab: someone who is in two lists gets two keys, and no row is carried
  // over from one list to the other. `empty` is null while loading, so that "There is nobody
  // here." does not show before the answer is in. A hidden list has a text of its own, since no
  // rows there does not mean no members.
  return (
    <PageSafeArea>
      <PagedList
        ref={list}
        rows={rows}
        keyOf={({ userId }) => `${tab} ${userId}`}
        renderRow={(member) => <FollowerRow member={member} isOwn={member.userId === ownUserId} />}
        ItemSeparatorComponent={Separator}
        testID="members"
        showsVerticalScrollIndicator={false}
        failed={failed}
        isLoadingMore={isLoadingMore}
        onRefresh={() => void load()}
        onNextPage={onNextPage}
        empty={
          isLoading ? null : <EmptyText text={isHidden ? 'This list is hidden.' : 'There is nobody here.'} />
        }
        header={
          <View style={styles.sticky}>
            <NavBarTop alignment="center" title={user?.displayName} />
            {tabs}
            <RuleDivider size="sm" />
          </View>
        }
        showHeaderAfter={95}
        top={
          <>
            <NavBarTop />
            <View style={styles.head}>
              <Text numberOfLines={1} accessibilityRole="header" style={typo.h5}>
                {user?.displayName}
              </Text>
              <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody1}>
                {user?.username ? `@${user.username}` : ''}
              </Text>
            </View>
            {tabs}
            <View style={styles.search}>
              <SearchInput
                autoFocus={false}
                placeholder="Search a name or username"
                searching={isLoading}
                onSubmit={search}
              />
            </View>
            <RuleDivider size="sm" />
          </>
        }
      />
    </PageSafeArea>
  );
}

/**
 * Defined outside the component to stay the same component type at each render. An inline function
 * would be a new type each time, and React would remount the separators.
 */
const Separator = () => <RuleDivider size="sm" />;

/** Without a number until it is known. */
const tabText = (title: string, count?: number) =>
  count === undefined ? title : `${localeNumber(count)} ${title}`;

/**
 * A count of 0 is a known number and shows as "0" before the title; only `undefined` leaves the
 * title alone.
 */
interface StatsProps {
  tab: FollowerTab;
  user?: SocialUser;
  onPress: (tab: FollowerTab) => void;
}

/** Both lists with their numbers. The line moves to the one that shows. */
function FollowerNetworkInfoStats({ tab, user, onPress }: StatsProps) {
  // Stays 0 until the first layout, so the line has no width at first. With 360 points and two
  // tabs, `tabWidth` becomes 180, and the line for the second tab (`place` 1) moves by 1 * 180 =
  // 180.
  const [width, setWidth] = useState(0);
  const tabWidth = width / FOLLOWER_NETWORK_TABS.length;
  // `tab` has to be among the listed types: for an unlisted one `findIndex` gives -1, which puts
  // the line one tab's width left of the first.
  const place = FOLLOWER_NETWORK_TABS.findIndex(({ type }) => type === tab);
  // A press on the tab that already shows is dropped here, so `onPress` is called only for a real
  // change. Of the line's styles only `transform` is in the transition: it slides to its place,
  // while a new width applies at once.
  return (
    <View
      accessibilityRole="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.tabs}
    >
      {FOLLOWER_NETWORK_TABS.map(({ type, dataKey, followerListTab }) => (
        <Touchable
          key={type}
          accessibilityRole="tab"
          accessibilityState={{ selected: type === tab }}
          onPress={() => type !== tab && onPress(type)}
          style={styles.tab}
        >
          <Text
            numberOfLines={1}
            textColor={type === tab ? colors.black_100 : colors.secondaryText}
            style={typo.title5}
          >
            {tabText(followerListTab, user?.[dataKey])}
          </Text>
        </Touchable>
      ))}
      <Animated.View
        style={[
          styles.line,
          { width: tabWidth, transform: [{ translateX: place * tabWidth }] },
          styles.moving,
        ]}
      />
    </View>
  );
}

/**
 * The button stands beside the pressable row, not inside it, so that following does not open the
 * profile. The row holds no follow state: its colour, title and action all come from `member` and
 * turn together when a changed record arrives.
 */
function FollowerRow({ member, isOwn }: { member: SocialMember; isOwn: boolean }) {
  const { pushNewUserProfile } = useSocialNavigation();
  const { userId, displayName, username, avatarUrl, isUserFollowedByAuth: isFollowed } = member;
  const handle = username ? `@${username}` : '';
  const name = displayName || handle;
  return (
    <View style={styles.row}>
      <Row
        accessibilityLabel={[displayName, handle].filter(Boolean).join(', ')}
        onPress={() => pushNewUserProfile(userId)}
        containerStyle={styles.member}
        left={<Avatar size={40} uri={avatarUrl} firstName={displayName} userId={userId} />}
      >
        <Text numberOfLines={1} ellipsizeMode="middle" style={typo.title5}>
          {displayName}
        </Text>
        <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody3}>
          {handle}
        </Text>
      </Row>
      {isOwn ? null : (
        <Button
          widthAuto
          size="small"
          theme={isFollowed ? 'black_500' : 'blue'}
          title={isFollowed ? 'Following' : 'Follow'}
          accessibilityLabel={`${isFollowed ? 'Following' : 'Follow'} ${name}`}
          onPress={() => void (isFollowed ? unfollowUser(member) : followUser(member))}
          containerStyle={styles.follow}
        />
      )}
    </View>
  );
}

/**
 * `line` sits at `bottom: -1` to cover the 1 point border of `tabs`, since absolute children are
 * placed from inside the border. `moving` is cast because `StyleSheet.create` may not know the
 * transition properties.
 */
const styles = StyleSheet.create({
  sticky: { backgroundColor: colors.white },
  head: { gap: 4, paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.extraSmall },
  search: { padding: size.fixed.regular },
  tabs: { ...layout.row.init, borderBottomWidth: 1, borderBottomColor: colors.black_500 },
  tab: { ...layout.center, flex: 1, height: 44 },
  line: {
    position: 'absolute',
    bottom: -1,
    left: 0,
    height: 2,
    backgroundColor: colors.quarla.functional.blue,
  },
  moving: { transitionProperty: 'transform', transitionDuration: 100 } as object,
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
  },
  member: { flex: 1, gap: size.fixed.small },
  follow: { alignSelf: 'center' },
});
