/*
 * Two gradients that run straight down, each with one location for every colour. The first
 * location of `notifications` is 0.35, so the top 35 percent stay plain `orange_100` before the
 * blend begins.
 */
import { colors } from '@/theme/colors';
import type { GradientSpec } from '@/theme/gradients';

const { blue_200, orange_100, periwinkle_200, pink_300, purple_100 } = colors.quarla.gradient;

const down = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

/** The grounds that steps of the account set-up have to themselves. */
export const stepGradients = {
  notifications: { ...down, colors: [orange_100, purple_100], locations: [0.35, 1] },
  contacts: {
    ...down,
    colors: [blue_200, periwinkle_200, pink_300, orange_100],
    locations: [0, 0.35, 0.7, 1],
  },
} satisfies Record<string, GradientSpec>;
