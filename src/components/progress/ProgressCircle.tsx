import { colors } from '@/theme/colors';
import { percentRole } from './percentRole';
import { Ring, type RingProps } from './Ring';

export interface ProgressCircleProps extends Partial<Omit<RingProps, 'fraction' | 'color' | 'trackColor'>> {
  /** The filled share in per cent. */
  progress?: number;
  color?: string;
  unfilledColor?: string;
}

/** A small ring, such as what has been spent of a limit. With `indeterminate` it spins without a value. */
export function ProgressCircle({
  progress = 0,
  unfilledColor = colors.gray.regular,
  color = colors.primary.color1,
  size = 30,
  thickness = 8,
  ...rest
}: ProgressCircleProps) {
  return (
    <Ring
      {...percentRole(rest.indeterminate ? undefined : progress)}
      {...rest}
      size={size}
      thickness={thickness}
      color={color}
      trackColor={unfilledColor}
      fraction={progress / 100}
    />
  );
}
