/*
 * Draws a padded box in the colours of the ground around it, and leaves touches to `Touchable`. It
 * names no ground of its own: texts inside still go by the surrounding one, whatever
 * `backgroundColor` is.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { platformShadow } from './platformShadow';
import { Touchable, type TouchableProps } from './Touchable';

export interface CardProps extends TouchableProps {
  borderRadius?: number;
  backgroundColor?: string;
  paddingHorizontal?: number;
  paddingVertical?: number;
  /** Only a clickable card calls `onPress`. */
  isClickable?: boolean;
  /** A clickable card that does not dim when pressed. */
  solid?: boolean;
  hasShadow?: boolean;
  /** The opacity while pressed, whatever the flags say. */
  opacity?: number;
}

export function Card({
  borderRadius = 7,
  backgroundColor,
  paddingHorizontal = 15,
  paddingVertical = 20,
  isClickable = false,
  solid = false,
  hasShadow = true,
  opacity,
  onPress,
  style,
  ...rest
}: CardProps) {
  const ground = useGround();
  const surface = backgroundColor ?? (ground.name === 'dark' ? ground.panel : ground.page);
  // A clickable card dims to 0.2, or stays at 1 if `solid`; one that is not clickable hands over
  // 0.5. Without `onPress`, `keepsTouches` makes the card hold a tap instead of letting it through
  // to a pressable row behind.
  const pressedOpacity = isClickable ? (solid ? 1 : 0.2) : 0.5;
  return (
    <Touchable
      keepsTouches
      activeOpacity={opacity || pressedOpacity}
      onPress={isClickable ? onPress : undefined}
      style={[
        { borderRadius, backgroundColor: surface, paddingHorizontal, paddingVertical },
        hasShadow && ground.name === 'light' && styles.shadow,
        style,
      ]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  shadow: platformShadow({ color: colors.black_400, y: 2, radius: 4, elevation: 3 }),
});
