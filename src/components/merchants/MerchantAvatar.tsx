import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import type { GradientSpec } from '@/theme/gradients';

export interface MerchantAvatarProps {
  merchantName?: string | null;
  merchantLogoUrl?: string | null;
  size?: number;
  alignCenter?: boolean;
  /** Behind the initial of a merchant without a logo; else the plain colour. */
  customGradient?: Partial<GradientSpec> | null;
  customBackgroundColor?: string | null;
}

/** A merchant's logo in a white ring, or the first letter of its name. */
export function MerchantAvatar({
  merchantName,
  merchantLogoUrl,
  size,
  alignCenter = false,
  customGradient,
  customBackgroundColor,
}: MerchantAvatarProps) {
  return (
    <Avatar
      hasBorder
      uri={merchantLogoUrl}
      firstName={merchantName}
      size={size}
      customGradient={customGradient}
      customBackgroundColor={customGradient ? undefined : customBackgroundColor}
      color={customGradient ? undefined : (customBackgroundColor ?? undefined)}
      containerStyle={alignCenter ? styles.centre : styles.start}
    />
  );
}

const styles = StyleSheet.create({
  centre: { alignSelf: 'center' },
  start: { alignSelf: 'flex-start' },
});
