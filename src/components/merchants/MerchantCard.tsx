/*
 * Draws a square tile with an icon above a title and a subtitle, on a dark ground that is a layer
 * of its own. Both texts pass through one helper that styles plain text and lets ready elements
 * through. The boost status changes only how solid the ground is, while disabled fades the whole
 * tile.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { isPlainText } from '../primitives/isPlainText';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { BoostStatus } from './boostStatus';

const { black_100, black_400, black_500 } = colors.quarla.functional;

export interface MerchantCardProps {
  icon?: ReactNode;
  /** What is not a text stands there unchanged. */
  title?: ReactNode;
  subtitle?: ReactNode;
  onPress?: () => void;
  boostStatus?: BoostStatus;
  disabled?: boolean;
}

/**
 * Plain text is cut to one line and takes the given look. An element ignores the look and must
 * bring its own style, as the loader and the earn lines of PayMerchantCard do.
 */
const line = (content: ReactNode, look: TextStyle) =>
  isPlainText(content) ? (
    <Text numberOfLines={1} ellipsizeMode="tail" style={look}>
      {content}
    </Text>
  ) : (
    content
  );

/** A square tile for a sideways list. */
export function MerchantCard({
  icon,
  title,
  subtitle,
  onPress,
  boostStatus = BoostStatus.AVAILABLE,
  disabled = false,
}: MerchantCardProps) {
  // The ground comes first so that it lies under the icon and texts, and its 0.65 opacity leaves
  // them at full strength. Opacity on the tile reaches its children too: a disabled tile with a
  // pale ground shows that ground at 0.24 × 0.65, about 0.16.
  return (
    <Touchable onPress={onPress} disabled={disabled} style={[styles.tile, disabled && styles.disabled]}>
      <View
        style={[StyleSheet.absoluteFill, styles.ground, boostStatus !== BoostStatus.POST && styles.pale]}
      />
      <View style={styles.icon}>{icon}</View>
      {line(title, styles.title)}
      {line(subtitle, styles.subtitle)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 130,
    height: 130,
    padding: 13.5,
    borderWidth: 1.5,
    borderRadius: 15,
    borderColor: black_400,
    overflow: 'hidden',
  },
  disabled: { opacity: 0.24 },
  ground: { backgroundColor: black_500 },
  pale: { opacity: 0.65 },
  icon: { alignItems: 'flex-start', marginBottom: 16 },
  title: { ...typo.cardBody4, color: black_100 },
  subtitle: { ...typo.title7, color: black_100 },
});
