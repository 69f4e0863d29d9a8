import type { ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { type GroundName, groundOf, useGround } from '@/theme/ground';
import type { GradientDirection } from '../gradients/GradientBackground';

const { black_100, black_400, black_500, powder, white } = colors.quarla.functional;

/** How a pill is painted, from the layer around its body to its text. */
export interface PillLook {
  gradient?: GradientDirection;
  /** The gradient shows only as a thin ring round the body. */
  isRing?: boolean;
  /** A flat colour in place of the gradient. */
  fill?: string;
  body?: ViewStyle;
  textColor?: string;
  /** What the button's fill is for whatever stands on it. Without a fill that is the page. */
  ground?: GroundName;
  /** Where the theme's own colour would not show. */
  spinnerColor?: string;
}

const looks = {
  gradient: { gradient: 'primaryGradient' },
  'gradient-horizontal': { gradient: 'secondaryGradient' },
  'gradient-border': { gradient: 'primaryGradient', isRing: true, body: { backgroundColor: white } },
  'gradient-border-horizontal': {
    gradient: 'secondaryGradient',
    isRing: true,
    body: { backgroundColor: white },
  },
  /** The caller's own colour. */
  dynamic: {},
  heavy: { body: { backgroundColor: black_100 }, textColor: white, spinnerColor: white, ground: 'dark' },
  /** The page's own quiet fill. */
  subtle: { body: { backgroundColor: black_500 } },
  light: {
    body: { backgroundColor: white, borderWidth: 1.5, borderStyle: 'solid', borderColor: black_400 },
  },
  'light-no-border': { body: { backgroundColor: white } },
  /** The call to action of dark pages, and the one beside it. */
  accent: { body: { backgroundColor: powder } },
  'accent-border': {
    ground: 'dark',
    body: { borderWidth: 1.5, borderStyle: 'solid', borderColor: powder },
    textColor: powder,
  },
} satisfies Record<string, PillLook>;

/** Any other text is allowed and draws no fill. */
export type Presentation = keyof typeof looks | (string & Record<never, never>);

const TEXTS = { light: black_100, dark: white };

export function usePillLook(
  presentation: Presentation,
  backgroundColor?: string,
  textColor?: string,
): PillLook {
  const ground = useGround();
  if (presentation === 'subtle') {
    return {
      body: { backgroundColor: ground.panel },
      textColor: textColor || ground.text,
      spinnerColor: ground.text,
    };
  }
  const look: PillLook = Object.hasOwn(looks, presentation) ? looks[presentation as keyof typeof looks] : {};
  const fill = presentation === 'dynamic' ? backgroundColor : undefined;
  // The looks' own fills are light, also on a dark page, unless they say otherwise.
  const isFilled = !!(look.gradient || look.body);
  const under = look.ground ?? (fill ? groundOf(fill) : isFilled ? 'light' : undefined);
  return {
    ...look,
    fill,
    textColor: textColor || look.textColor || (under && TEXTS[under]),
    ground: under,
  };
}
