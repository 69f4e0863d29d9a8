/*
 * Gives each of four alert levels its theme colour.
 */
import { colors } from '@/theme/colors';

export const alertLevelColors = {
  info: colors.black_500,
  danger: colors.red_100,
  warning: colors.orange_100,
  success: colors.green_100,
} as const;
