/*
 * Draws the top of a profile: the names beside the picture, then the bio, the inviter and a
 * sideways row of counts. What it shows and what a tap does come from the caller; it loads nothing
 * itself. For the names and the counts, undefined draws a Figure of fixed width, while null passes
 * as known and leaves the text empty. The bio and the inviter are left out when there is nothing
 * to show. Counts are keyed by label, so no two may share one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { Row } from '@/components/lists/Row';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { reachAbove, Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * What an Avatar is drawn from, for the member and the inviter alike; displayName goes in as its
 * firstName.
 */
interface Person {
  userId?: string | null;
  displayName?: string | null;
  avatarUrl?: string | null;
}

/** A name or a number that is missing is not known yet. */
export interface ProfileHeadProps extends Person {
  username?: string | null;
  /**
   * An empty bio counts as none: the invitation takes its place in blue, or the block is left out
   * when there is no invitation either.
   */
  bio?: string | null;
  /** Where a bio would stand, for whoever can write it. */
  bioInvitation?: string;
  /**
   * Serves a written bio as well as the invitation. Without it the text still shows, but a tap has
   * nothing to call.
   */
  onBioPress?: () => void;
  /** Who brought the member, and when. */
  inviter?: Person & { title: string; subtitle: string; onPress?: () => void };
  /** "12.3k Followers" */
  counts: readonly { value?: string; label: string; onPress?: () => void }[];
}

/** Who a member is: the top of their profile. */
export function ProfileHead({
  userId,
  displayName,
  avatarUrl,
  username,
  bio,
  bioInvitation,
  onBioPress,
  inviter,
  counts,
}: ProfileHeadProps) {
  const { secondaryText } = useGround();
  // Made on each render because the colour comes from a hook, which the StyleSheet below, built
  // once when the module loads, cannot read.
  const grey = { color: secondaryText };
  return (
    <View style={styles.head}>
      <View style={styles.who}>
        <View style={styles.names}>
          {displayName === undefined ? (
            <Figure text={undefined} style={typo.h5} width={170} />
          ) : (
            <Text numberOfLines={2} accessibilityRole="header" style={typo.h5}>
              {displayName}
            </Text>
          )}
          {username === undefined ? (
            <Figure text={undefined} style={typo.cardBody1} width={90} />
          ) : (
            <Text numberOfLines={1} style={[typo.cardBody1, grey]}>
              {username && `@${username}`}
            </Text>
          )}
        </View>
        <Avatar uri={avatarUrl} firstName={displayName} userId={userId} size={65} />
      </View>
      {bio || bioInvitation ? (
        <Touchable onPress={onBioPress} hitSlop={reachAbove(21)}>
          <Text
            numberOfLines={4}
            textColor={bio ? undefined : colors.quarla.functional.blue}
            style={typo.cardBody1}
          >
            {bio || bioInvitation}
          </Text>
        </Touchable>
      ) : null}
      {inviter && (
        <Row
          onPress={inviter.onPress}
          containerStyle={styles.inviter}
          left={
            <Avatar
              uri={inviter.avatarUrl}
              firstName={inviter.displayName}
              userId={inviter.userId}
              size={35}
            />
          }
        >
          <Text numberOfLines={1} ellipsizeMode="middle" style={typo.title6}>
            {inviter.title}
          </Text>
          <Text numberOfLines={1} style={[typo.cardBody3, grey]}>
            {inviter.subtitle}
          </Text>
        </Row>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.counts}>
        {counts.map(({ value, label, onPress }) =>
          value === undefined ? (
            <Figure key={label} text={undefined} style={typo.cardBody1} width={90} />
          ) : (
            <Touchable key={label} onPress={onPress} hitSlop={reachAbove(20)}>
              <Text style={[typo.cardBody1, grey]}>
                <Text style={typo.title5}>{value}</Text> {label}
              </Text>
            </Touchable>
          ),
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The names may shrink, so that a long one wraps or is cut instead of pushing the picture out of
 * the row.
 */
const styles = StyleSheet.create({
  head: { gap: size.fixed.small, padding: size.fixed.regular },
  who: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', gap: size.fixed.small },
  names: { flexShrink: 1, maxWidth: 250, gap: 4 },
  inviter: { gap: size.fixed.extraSmall },
  counts: { gap: size.fixed.regular },
});
