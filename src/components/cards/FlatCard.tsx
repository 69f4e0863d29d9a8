/*
 * Wraps SlotCard in a white card and passes the caller's style names on under the ones that
 * SlotCard takes.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { replayTag } from '@/components/replayPrivacy';
import { colors } from '@/theme/colors';
import { SlotCard } from './SlotCard';

export interface FlatCardProps extends Omit<ViewProps, 'style'> {
  header?: ReactNode;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** The body's. */
  style?: StyleProp<ViewStyle>;
  footer?: ReactNode;
  footerContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Session replays know it by the component's name. */
function PlaneCard({
  headerContainerStyle,
  footerContainerStyle,
  style,
  containerStyle,
  ...rest
}: FlatCardProps) {
  // The replay tag comes before `rest`, so a caller can override it, while the styles after `rest`
  // cannot be replaced that way. `containerStyle` follows the white background and may change it.
  return (
    <SlotCard
      {...replayTag('PlaneCard')}
      {...rest}
      headerStyle={headerContainerStyle}
      bodyStyle={style}
      footerStyle={footerContainerStyle}
      style={[styles.card, containerStyle]}
    />
  );
}

/**
 * Importers use FlatCard, while the function keeps the name that its replay tag repeats.
 */
export { PlaneCard as FlatCard };

const styles = StyleSheet.create({ card: { backgroundColor: colors.basic.white } });
