import type { StyleProp, ViewStyle } from 'react-native';
import { CircleButton, type CircleButtonSize } from '@/components/buttons/CircleButton';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/theme/colors';

const { black_100, black_400 } = colors.quarla.functional;

/** The arrow at the end of a row that leads somewhere. The row takes the press. */
export function ForwardCircle({
  size = 'md',
  isOnCard = false,
  style,
}: {
  size?: CircleButtonSize;
  /** On a grey card, where the usual one would not show. */
  isOnCard?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <CircleButton size={size} hasBackground backgroundColor={isOnCard ? black_400 : undefined} style={style}>
      <Icon type="Zelto" name="ArrowRight" size={12} color={black_100} />
    </CircleButton>
  );
}
