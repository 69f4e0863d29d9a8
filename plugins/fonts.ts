const font = (face: string, weight: number) => ({ path: `./assets/fonts/${face}.ttf`, weight });

/**
 * The faces by name, with the file for each weight that a text may ask for. Without its heavier files Android
 * would draw a bold text in the system's font. iOS finds them by the names inside the files.
 */
const fontFamilies = {
  'Area-Semibold': [
    font('Area-Semibold', 600),
    font('Area-Bold', 700),
    font('Area-Extrabold', 800),
    font('Area-Black', 900),
  ],
  'Area-Bold': [font('Area-Bold', 700)],
  'Area-Extrabold': [font('Area-Extrabold', 800)],
  'Area-Black': [font('Area-Black', 900)],
  'Area-SemiboldItalic': [font('Area-SemiboldItalic', 600)],
  'Area-BoldItalic': [font('Area-BoldItalic', 700)],
  'Area-ExtraboldItalic': [font('Area-ExtraboldItalic', 800)],
  'Area-BlackItalic': [font('Area-BlackItalic', 900)],
  'Greed-SemiBold': [font('Greed-SemiBold', 600)],
  'Greed-CondensedSemiBold': [font('Greed-CondensedSemiBold', 600)],
};

export const fonts = {
  ios: { fonts: Object.keys(fontFamilies).map((face) => `./assets/fonts/${face}.ttf`) },
  android: {
    fonts: Object.entries(fontFamilies).map(([fontFamily, fontDefinitions]) => ({
      fontFamily,
      fontDefinitions,
    })),
  },
};
