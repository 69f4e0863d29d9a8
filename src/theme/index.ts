import { colors } from './colors';
import { debugOutlines } from './debugOutlines';
import { fonts } from './fonts';
import { gradients } from './gradients';
import { layout } from './layout';
import { size } from './size';
import { theming } from './theming';
import { typo } from './typo';

/** Every design token under one name, for screens. */
export const themeTokens = {
  colors,
  fonts,
  gradients,
  layout,
  size,
  theming,
  typo,
  utils: debugOutlines,
};
