import type { StyleProp, ViewStyle } from 'react-native';
import { CircleButton, type CircleButtonSize } from '@/components/buttons/CircleButton';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/theme/colors';

/** The arrow at the end of a row that leads somewhere. The row takes the press. */
export function ForwardCircle({
  size = 'md',
  style,
}: {
  size?: CircleButtonSize;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <CircleButton size={size} hasBackground style={style}>
      <Icon type="Zelto" name="ArrowRight" size={12} color={colors.quarla.functional.black_100} />
    </CircleButton>
  );
}
