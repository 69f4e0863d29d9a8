import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import isURL from 'validator/lib/isURL';
import { colors } from '@/theme/colors';
import type { GradientSpec } from '@/theme/gradients';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { getColorThemeFromID } from '@/utils/colorTheme';
import { GradientView } from '../gradients/GradientView';
import { Text } from '../primitives/Text';
import { Thumbnail, type ThumbnailProps } from './Thumbnail';

const ringWidth = 2;
/** A backend in one's own network has a host without a domain. */
const webAddress = { require_protocol: true, require_tld: false };

export interface AvatarProps
  extends Omit<ThumbnailProps, 'uri' | 'showIcon' | 'placeholder' | 'isLessRounded'> {
  /** Used only when it is a web address. */
  uri?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  /** Picks the gradient behind the initials: one member always has the same. */
  userId?: string | null;
  size?: number;
  color?: string;
  /** Without a usable `uri`: the default member picture, or the app's own. */
  useAsset?: boolean;
  useZeltoAvatar?: boolean;
  customGradient?: Partial<GradientSpec> | null;
  /** When set, the initials stand on `color` without a gradient. */
  customBackgroundColor?: unknown;
}

/** A member's or merchant's picture, else a default one, else the initials on the member's gradient. */
export function Avatar({
  uri,
  firstName,
  lastName,
  userId,
  size = 54,
  color,
  hasBorder = false,
  customBorderColor = colors.quarla.functional.white,
  useAsset = false,
  useZeltoAvatar = false,
  customGradient,
  customBackgroundColor,
  style,
  containerStyle,
  ...rest
}: AvatarProps) {
  const address = uri && isURL(uri, webAddress) ? uri : undefined;
  const picture =
    address ?? (useAsset ? defaultPictures.member() : useZeltoAvatar ? defaultPictures.brand() : undefined);
  // The picture lies inside the ring; at full size it would cover it.
  const innerSize = hasBorder ? size - 2 * ringWidth : size;
  const gradient = customGradient?.colors ? customGradient : getColorThemeFromID(userId);

  const letters = initial(firstName) + initial(lastName);
  const initials = (
    <View
      // The name stands beside them.
      aria-hidden
      style={[
        styles.circle,
        { width: innerSize, height: innerSize, borderRadius: innerSize / 2 },
        style as StyleProp<ViewStyle>,
      ]}
    >
      {!customBackgroundColor && gradient && (
        <GradientView {...(gradient as GradientSpec)} style={StyleSheet.absoluteFill} />
      )}
      <Ground name="light">
        <Text
          textColor={colors.quarla.functional.black_100}
          style={[styles.initials, { fontSize: size / 2 }]}
        >
          {letters}
        </Text>
      </Ground>
    </View>
  );

  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
        hasBorder && { borderWidth: ringWidth, borderColor: customBorderColor },
        containerStyle,
      ]}
    >
      {picture ? (
        <Thumbnail
          {...rest}
          uri={picture}
          size={innerSize}
          style={style}
          showIcon={!address && !useAsset}
          placeholder={address && letters ? initials : undefined}
          hasBorder={hasBorder}
        />
      ) : (
        initials
      )}
    </View>
  );
}

const initial = (name: string | null | undefined) => Array.from(name ?? '')[0] ?? '';

const defaultPictures = {
  member: () => require('../../../assets/social_network/avatar-default.png'),
  brand: () => require('../../../assets/zelto-avatar-default.png'),
};

const { lineHeight: _lineHeightOfTheFont, ...initialsFont } = typo.title2;

const styles = StyleSheet.create({
  circle: { ...layout.center, overflow: 'hidden' },
  initials: { ...initialsFont, textTransform: 'uppercase', includeFontPadding: false },
});
