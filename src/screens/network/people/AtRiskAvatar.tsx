/*
 * Lays a small yellow dot over the lower right corner of a person's avatar, for the at-risk card
 * in NetworkHeader and the rows of NetworkShuffle.
 */
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import type { AtRiskMember } from '@/hooks/network/useNetworkUsersAtRisk';
import { colors } from '@/theme/colors';

/** Somebody who may lose their place, with a warning dot. */
export const AtRiskAvatar = ({ member }: { member: AtRiskMember }) => (
  <View>
    <PersonAvatar size={32} person={member} />
    <View style={styles.dot} />
  </View>
);

/**
 * Has to stand above the styles, because StyleSheet.create reads both colours as soon as the
 * module loads.
 */
const { black_500, yellow } = colors.quarla.functional;

/**
 * The dot reaches 2 points past the avatar on the right and at the bottom, so a clipping parent
 * needs that much padding, as the faces style in NetworkHeader has. The radius is half of 15,
 * which makes it round.
 */
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 15,
    height: 15,
    borderRadius: 7.5,
    borderWidth: 1.5,
    borderColor: black_500,
    backgroundColor: yellow,
  },
});
