import { colors } from '@/theme/colors';

const { black_120, black_500, white } = colors.quarla.functional;

/** How the buttons of a header look on each of the three bands. */
export const headerThemes = {
  white: { fill: black_500, textColor: undefined },
  lightLavender: { fill: colors.pastel.lightLavender, textColor: undefined },
  dark: { fill: black_120, textColor: white },
} as const;

export type HeaderTheme = keyof typeof headerThemes;

export function headerLook(theme: HeaderTheme, buttonBackgroundColor?: string) {
  const look = headerThemes[theme] ?? headerThemes.white;
  return theme === 'white' && buttonBackgroundColor ? { ...look, fill: buttonBackgroundColor } : look;
}
