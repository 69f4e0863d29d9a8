import { colors } from '@/theme/colors';
import { Icon } from './Icon';

/** At the end of a row that leads on. */
export const Chevron = ({ size = 20 }: { size?: number }) => (
  <Icon type="FontAwesome" name="angle-right" size={size} color={colors.quarla.functional.black_300} />
);
