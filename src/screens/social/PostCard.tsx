import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { reachAround, Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { LikePost } from './LikePost';
import { PostPurchase, type PostPurchaseProps } from './PostPurchase';
import { PurchaseNetworkRewardCount } from './PurchaseNetworkRewardCount';

export interface PostCardProps {
  /** Without one the post is private: nobody learns whose it is. */
  author?: { userId?: string; username?: string; displayName?: string; avatarUrl?: string | null };
  /** "5h"; empty where it is not known. */
  age: string;
  /** Who does not see it, in words. */
  tip?: string;
  purchase: PostPurchaseProps;
  /** On the author's picture. */
  merchantLogo?: string | null;
  /** How many earned on it too. Without it the counter is not there. */
  earnersCount?: number;
  likesCount?: number;
  isLiked?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  onAuthorPress?: () => void;
  /** The three dots: absent without a handler. */
  onMorePress?: () => void;
  /** The heart: absent without a handler. */
  onLikePress?: () => void;
}

const nobody = { userId: undefined, username: 'private', displayName: 'Private', avatarUrl: undefined };

/**
 * One post in a list. The press on the card itself is a button of its own that lies behind the rest, since screen readers
 * find no button inside another.
 */
export function PostCard({
  author,
  age,
  tip,
  purchase,
  merchantLogo,
  earnersCount,
  likesCount,
  isLiked,
  onPress,
  onLongPress,
  onAuthorPress,
  onMorePress,
  onLikePress,
}: PostCardProps) {
  const { secondaryText } = useGround();
  const { userId, username, displayName, avatarUrl } = author ?? nobody;
  const grey = { color: secondaryText };
  const hasReactions = earnersCount !== undefined || !!onLikePress;
  return (
    <View style={styles.card}>
      {(onPress || onLongPress) && (
        <Touchable
          accessibilityLabel={displayName ? `Post of ${displayName}` : 'Post'}
          onPress={onPress}
          onLongPress={onLongPress}
          style={StyleSheet.absoluteFill}
        />
      )}
      {author ? (
        <SocialAvatar
          primaryUrl={avatarUrl}
          primaryName={displayName}
          // A business has no id here: its name picks the colours.
          primaryUserId={userId || displayName}
          subUrl={merchantLogo}
          onPress={onAuthorPress}
          // Where it leads nowhere it does not open the post either.
          style={styles.avatar}
        />
      ) : (
        <View style={[styles.avatar, styles.letThrough]}>
          <Avatar useAsset size={AVATAR} />
        </View>
      )}
      <View style={styles.column}>
        <View style={styles.head}>
          <View style={styles.subject}>
            <Text numberOfLines={1} style={styles.name}>
              {displayName}
            </Text>
            <Text numberOfLines={1} style={[styles.username, grey]}>
              {username && `@${username}`}
            </Text>
            <Text numberOfLines={1} style={[styles.age, grey]}>
              {age && `•  ${age}`}
            </Text>
          </View>
          {onMorePress && (
            <Touchable accessibilityLabel="More" hitSlop={reachAround(22)} onPress={onMorePress}>
              <icons.actions.MoreHorizontal width={22} height={22} color={colors.black_300} />
            </Touchable>
          )}
        </View>
        {tip ? (
          <View style={styles.tip}>
            <Icon type="Feather" name="eye-off" size={14} color={secondaryText} />
            <Text style={[styles.tipText, grey]}>{tip}</Text>
          </View>
        ) : null}
        <View style={styles.letThrough}>
          <PostPurchase {...purchase} />
        </View>
        {hasReactions && (
          <View style={styles.reactions}>
            {earnersCount === undefined ? (
              <View />
            ) : (
              <PurchaseNetworkRewardCount count={earnersCount} onPress={onPress} />
            )}
            {onLikePress && <LikePost count={likesCount} isActive={isLiked} onPress={onLikePress} />}
          </View>
        )}
      </View>
    </View>
  );
}

const AVATAR = 55;

const styles = StyleSheet.create({
  card: {
    ...layout.row.init,
    gap: size.fixed.small,
    paddingTop: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    pointerEvents: 'box-none',
  },
  /** A press on what only shows something is one on the card behind it. */
  letThrough: { pointerEvents: 'none' },
  avatar: { width: AVATAR + 2, height: AVATAR + 2 },
  column: { flex: 1, gap: size.fixed.extraSmall, paddingBottom: size.fixed.small, pointerEvents: 'box-none' },
  head: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall, pointerEvents: 'box-none' },
  subject: { ...layout.row.init, ...layout.row.vCenter, flex: 1, gap: 5, pointerEvents: 'none' },
  name: { ...typo.title5, flexShrink: 1, maxWidth: '65%' },
  // The first to give way. A name that lost but a hundredth of a point would end in dots.
  username: { ...typo.cardBody3, flexShrink: 1e6 },
  age: { ...typo.cardBody3, flexShrink: 0 },
  tip: { ...layout.row.init, ...layout.row.vCenter, gap: 5, pointerEvents: 'none' },
  tipText: { ...typo.caption2, flexShrink: 1 },
  // Their own room around the symbols would set them in from the box above.
  reactions: {
    ...layout.row.init,
    justifyContent: 'space-between',
    margin: -size.fixed.small,
    marginTop: -size.fixed.extraSmall,
    pointerEvents: 'box-none',
  },
});
