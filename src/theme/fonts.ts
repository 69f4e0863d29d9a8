/** The faces the app ships, by the names under which their files are registered. */
export const fontFamilies = {
  greed: { regular: 'Greed-CondensedSemiBold', wide: 'Greed-SemiBold' },
  area: {
    regular: 'Area-Semibold',
    italic: 'Area-SemiboldItalic',
    bold: 'Area-Bold',
    'bold-italic': 'Area-BoldItalic',
    medium: 'Area-Extrabold',
    'medium-italic': 'Area-ExtraboldItalic',
    heavy: 'Area-Black',
    'heavy-italic': 'Area-BlackItalic',
  },
};

/** Also names two older families. No file stands behind them and no text style uses them. */
export const fonts = {
  din: {
    regular: 'DINNextLTPro-Regular',
    bold: 'DINNextLTPro-Bold',
    italic: 'DINNextLTPro-Italic',
    heavy: 'DINNextLTPro-Heavy',
    medium: 'DINNextLTPro-Medium',
  },
  caveat: { bold: 'Caveat-Bold' },
  ...fontFamilies,
};

/** For texts with a size of their own, which would otherwise fall back to the phone's font. */
export const bodyFont = { fontFamily: fontFamilies.area.regular, fontWeight: '600' } as const;
