/*
 * Shows one member, or two when `avatars` holds more than one entry. Pictures, names and ids are
 * parallel lists, read by the same index through `entry`. Both avatars of a pair get the same
 * `onPress`, and a pair shows no online dot.
 */
import { StyleSheet, View } from 'react-native';
import { SocialAvatar } from './SocialAvatar';

type OneOrMore = string | null | (string | null | undefined)[];

export interface StackingAvatarsProps {
  /** Picture addresses, with the names and ids that belong to them in the same order. */
  avatars?: OneOrMore;
  names?: OneOrMore;
  ids?: OneOrMore;
  isOnline?: boolean;
  onPress?: () => void;
  listAvatar?: boolean;
  /** Accepted without an effect. */
  carouselAvatar?: boolean;
}

/**
 * A lone value counts as the entry at index 0: `entry('a', 1)` is undefined. Null and '' become
 * undefined too.
 */
const entry = (values: OneOrMore | undefined, index: number) =>
  (Array.isArray(values) ? values[index] : index === 0 ? values : undefined) || undefined;

/** One avatar, or two overlapping ones for a pair of members. */
export function StackingAvatars({
  avatars,
  names,
  ids,
  isOnline = false,
  onPress,
  listAvatar = false,
}: StackingAvatarsProps) {
  const member = (index: number) => ({
    primaryUrl: entry(avatars, index),
    primaryName: entry(names, index),
    primaryUserId: entry(ids, index),
    onPress,
  });
  // Only the number of picture entries decides, even if they are empty: `[null, null]` is a pair
  // drawn with initials, while two names beside a single address show the first member alone.
  const isPair = Array.isArray(avatars) && avatars.length > 1;
  const pairSize = listAvatar ? 37 : 28;
  return (
    <View style={[styles.box, listAvatar && styles.inList]}>
      {isPair ? (
        <>
          <View style={styles.behind}>
            <SocialAvatar {...member(1)} size={pairSize} hasBorder />
          </View>
          <View style={listAvatar ? styles.inFrontInList : styles.inFront}>
            <SocialAvatar {...member(0)} size={pairSize} hasBorder />
          </View>
        </>
      ) : (
        <SocialAvatar
          {...member(0)}
          size={listAvatar ? 55 : 40}
          isOnline={isOnline}
          listAvatar={listAvatar}
        />
      )}
    </View>
  );
}

/**
 * In a list each avatar of a pair is 37 + 2 = 39 high, so the front one reaches down to 17 + 39 =
 * 56, past the box of 42. The bottom margin makes up for most of that.
 */
const styles = StyleSheet.create({
  box: { width: 42, height: 42 },
  inList: { marginBottom: 13 },
  behind: { position: 'absolute', top: 0, left: 10 },
  inFront: { position: 'absolute', bottom: 0, left: 0 },
  inFrontInList: { position: 'absolute', top: 17, right: 10 },
});
