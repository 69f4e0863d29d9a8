import { colors } from '@/theme/colors';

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

export function headerLook(theme: HeaderTheme, buttonBackgroundColor?: string) {
  const look = headerThemes[theme] ?? headerThemes.white;
  return theme === 'white' && buttonBackgroundColor ? { ...look, fill: buttonBackgroundColor } : look;
}
