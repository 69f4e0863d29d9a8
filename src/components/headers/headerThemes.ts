import { colors } from '@/theme/colors';
import type { GroundName } from '@/theme/ground';

const { black_100, black_120, black_500, white } = colors.quarla.functional;

/** The three bands that a header can be, and how its buttons and texts look on each. */
const headerThemes = {
  white: { band: white, fill: black_500, textColor: undefined },
  lightLavender: {
    band: colors.pastel.lightLavender,
    fill: colors.pastel.lightLavender,
    textColor: undefined,
  },
  dark: { band: black_100, fill: black_120, textColor: white },
} as const;

export type HeaderTheme = keyof typeof headerThemes;

/** What a header is when nobody says: the page's. */
export const headerThemeOn = { light: 'white', dark: 'dark' } satisfies Record<GroundName, HeaderTheme>;

export function headerLook(theme: HeaderTheme, buttonBackgroundColor?: string) {
  const look = headerThemes[theme] ?? headerThemes.white;
  return theme === 'white' && buttonBackgroundColor ? { ...look, fill: buttonBackgroundColor } : look;
}
