/*
 * Lays a small gradient badge with a tick over the lower right corner of a bordered avatar.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { Avatar } from '../avatars/Avatar';
import { GradientBackground } from '../gradients/GradientBackground';
import { Icon } from '../icons/Icon';

const { black_100, powder, white } = colors.quarla.functional;

/** The merchant's logo with a tick, at the head of a party's sheets. */
export const CheckedLogo = ({ uri }: { uri?: string }) => (
  <View>
    <Avatar uri={uri} size={90} hasBorder customBorderColor={powder} color={white} useZeltoAvatar />
    <GradientBackground theme="multi12" style={styles.badge}>
      <Icon type="Zelto" name="Check" size={14} color={black_100} />
    </GradientBackground>
  </View>
);

/**
 * A radius of 13 is half of 26, which makes the badge a circle, and the hidden overflow cuts the
 * gradient to it. Its offsets count from the view around the avatar.
 */
const styles = StyleSheet.create({
  badge: {
    ...layout.center,
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 26,
    height: 26,
    borderRadius: 13,
    overflow: 'hidden',
  },
});
