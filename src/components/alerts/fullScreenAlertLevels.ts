import { colors } from '@/theme/colors';

/** The page looks the same at every level; these name the colours that go with one. */
export const fullScreenAlertLevels = {
  info: { theme: 'black', color: colors.black_100 },
  danger: { theme: 'red', color: colors.red_100 },
  warning: { theme: 'orange', color: colors.orange_100 },
  success: { theme: 'green', color: colors.green_100 },
} as const;
