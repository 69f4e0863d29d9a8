/*
 * Puts an `Avatar` inside a touchable and lays two optional marks over it: a second picture at the
 * bottom right and an online dot at the bottom left. Remaining props are spread last on the
 * touchable, so a label or `style` from the caller replaces the one set here, the box size
 * included. `containerStyle` is merged instead.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { shadows } from '@/theme/shades';
import { platformShadow } from '../primitives/platformShadow';
import { Touchable, type TouchableProps } from '../primitives/Touchable';
import { Avatar, type AvatarProps } from './Avatar';

export interface SocialAvatarProps
  extends Omit<TouchableProps, 'busy' | 'keepsTouches'>,
    Pick<AvatarProps, 'hasBorder' | 'customBorderColor' | 'useAsset' | 'containerStyle'> {
  primaryUrl?: string | null;
  primaryName?: string | null;
  primaryUserId?: string | null;
  size?: number;
  /** A small second picture, such as the merchant's logo on a purchase. */
  subUrl?: string | null;
  /**
   * Has no effect together with `listAvatar`.
   */
  isOnline?: boolean;
  /** In lists nobody is shown as online. */
  listAvatar?: boolean;
}

/** The avatar of the social feed. */
export function SocialAvatar({
  primaryUrl,
  primaryName,
  primaryUserId,
  size = 55,
  subUrl,
  isOnline = false,
  listAvatar = false,
  hasBorder,
  customBorderColor,
  useAsset,
  containerStyle,
  ...rest
}: SocialAvatarProps) {
  // `||` also catches an empty name. Without a usable picture, a member whose name is null or ''
  // therefore shows the initial U, and is read out as "User" when the avatar can be pressed.
  const name = primaryName || 'User';
  return (
    <Touchable
      activeOpacity={1}
      // Without a press it only decorates the name beside it.
      accessibilityLabel={rest.onPress ? name : undefined}
      style={[{ width: size + 2, height: size + 2 }, containerStyle]}
      {...rest}
    >
      <Avatar
        uri={primaryUrl}
        size={size}
        firstName={name}
        userId={primaryUserId}
        hasBorder={hasBorder}
        customBorderColor={customBorderColor}
        useAsset={useAsset}
      />
      {!!subUrl && (
        <View style={styles.second}>
          <Avatar uri={subUrl} size={24} hasBorder loaderColor="white" />
        </View>
      )}
      {isOnline && !listAvatar && <View style={styles.online} />}
    </Touchable>
  );
}

/**
 * The radius of 12 is half of the second picture's 24, which makes its shadow round as well.
 */
const styles = StyleSheet.create({
  second: {
    position: 'absolute',
    bottom: 0,
    right: 0,
    borderRadius: 12,
    ...platformShadow({ color: shadows.avatar, x: -4, y: 2, radius: 4, elevation: 2 }),
  },
  online: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.quarla.functional.blue,
  },
});
