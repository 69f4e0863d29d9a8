/*
 * Draws the post at the head of a thread: author, purchase box, time, heart and, for its owner, a
 * strip of figures. All of it comes from the `post` prop, and no state is kept here. Presses go to
 * the profile navigation or to the like actions, and the heart changes only when a changed `post`
 * comes back in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { PURCHASE_PRIVACY_SETTING } from '@/components/social/privacySettings';
import { likePost, undoLikePost } from '@/hooks/social/usePostActions';
import { useSocialNavigation } from '@/hooks/social/useSocialNavigation';
import type { RewardPost } from '@/store/records/social';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { localeNumber } from '@/utils/numbers';
import { LikePost } from './LikePost';
import { PostPurchase } from './PostPurchase';
import { postColours, purchaseTexts } from './postTexts';
import { socialDate } from './socialDates';
import { POST_META_TABS } from './socialTabs';

/** The post that a thread is about. */
export function PostThreadPrimary({ post, isOwningUser }: { post: RewardPost; isOwningUser: boolean }) {
  const { pushNewUserProfile } = useSocialNavigation();
  const { postId, isPostLikedByAuth, createdAt } = post;
  // A post without an author gives four undefined values in place of an error. The name lines are
  // then empty, and the row has no press handler, as there is no profile to open.
  const { userId, username, displayName, avatarUrl } = post.author ?? {};
  // Only the owner is told who does not see the post. Someone else's post gives `false`, a setting
  // without an entry gives `undefined`, and both leave the line out below.
  const tip = isOwningUser && PURCHASE_PRIVACY_SETTING[post.privacySetting]?.tip;
  // The picture is hidden from screen readers because the button around it already carries the
  // name. A missing or empty `userId` is replaced by the display name for the avatar. The
  // merchant's logo is passed only for a `PURCHASER_REWARD`, and `?.` lets it be absent there too.
  // The heart picks its action from the like state of this render: a liked post calls
  // `undoLikePost`, another one `likePost`.
  return (
    <View style={styles.post}>
      <Touchable
        accessibilityLabel={displayName}
        onPress={userId ? () => pushNewUserProfile(userId) : undefined}
        style={styles.author}
      >
        <View aria-hidden style={styles.picture}>
          <SocialAvatar
            primaryUrl={avatarUrl}
            primaryName={displayName}
            primaryUserId={userId || displayName}
            subUrl={post.rewardType === 'PURCHASER_REWARD' ? post.purchase?.merchant?.logoUrl : undefined}
          />
        </View>
        <View style={styles.names}>
          <Text numberOfLines={1} style={typo.title4}>
            {displayName}
          </Text>
          <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody3}>
            {username && `@${username}`}
          </Text>
        </View>
      </Touchable>
      {tip ? (
        <View style={styles.tip}>
          <Icon type="Feather" name="eye-off" size={14} color={colors.secondaryText} />
          <Text textColor={colors.secondaryText} style={typo.caption2}>
            {tip}
          </Text>
        </View>
      ) : null}
      <PostPurchase {...purchaseTexts(post, postColours.thread)} />
      <View style={styles.actions}>
        <Text textColor={colors.secondaryText} style={typo.cardBody3}>
          {socialDate(createdAt, (date) => formatDate(date, 'h:mm A  •  M/D/YY'))}
        </Text>
        <LikePost
          count={post.likesCount}
          isActive={isPostLikedByAuth}
          onPress={() => (isPostLikedByAuth ? undoLikePost(postId) : likePost(postId))}
        />
      </View>
      {isOwningUser ? (
        <>
          <RuleDivider size="sm" />
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            style={styles.figures}
            contentContainerStyle={{ gap: size.fixed.regular }}
          >
            {POST_META_TABS.map(({ type, dataKey, title }) => (
              <Text key={type} textColor={colors.secondaryText} style={typo.cardBody1}>
                <Text style={typo.title5}>{localeNumber(post[dataKey])}</Text> {title}
              </Text>
            ))}
          </ScrollView>
        </>
      ) : null}
    </View>
  );
}

/**
 * `names` takes the width left beside the picture, so long names are cut to one line within the
 * row. `figures` sets `flexGrow: 0` because a `ScrollView` grows by default and would otherwise
 * claim spare height; `maxHeight` holds the strip to 25 points.
 */
const styles = StyleSheet.create({
  post: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular, paddingTop: size.fixed.small },
  author: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  // The row around it is the button.
  picture: { pointerEvents: 'none' },
  names: { flex: 1, gap: 2 },
  tip: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
  // The room around the heart would set it in from the box above.
  actions: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    marginVertical: -size.fixed.small,
    marginRight: -size.fixed.small,
  },
  figures: { flexGrow: 0, maxHeight: 25 },
});
