/**
 * One face may stand for several files: the browser takes the one for the weight that a text asks for. For a browser the
 * bundler puts a file's address in its place.
 */
const files: [face: string, weights: string, address: string][] = [
  ['Area-Semibold', '1 699', require('../../assets/fonts/Area-Semibold.ttf')],
  ['Area-Semibold', '700 799', require('../../assets/fonts/Area-Bold.ttf')],
  ['Area-Semibold', '800 899', require('../../assets/fonts/Area-Extrabold.ttf')],
  ['Area-Semibold', '900 1000', require('../../assets/fonts/Area-Black.ttf')],
  ['Area-Bold', '1 1000', require('../../assets/fonts/Area-Bold.ttf')],
  ['Area-Extrabold', '1 1000', require('../../assets/fonts/Area-Extrabold.ttf')],
  ['Area-Black', '1 1000', require('../../assets/fonts/Area-Black.ttf')],
  ['Area-SemiboldItalic', '1 1000', require('../../assets/fonts/Area-SemiboldItalic.ttf')],
  ['Area-BoldItalic', '1 1000', require('../../assets/fonts/Area-BoldItalic.ttf')],
  ['Area-ExtraboldItalic', '1 1000', require('../../assets/fonts/Area-ExtraboldItalic.ttf')],
  ['Area-BlackItalic', '1 1000', require('../../assets/fonts/Area-BlackItalic.ttf')],
  ['Greed-SemiBold', '1 1000', require('../../assets/fonts/Greed-SemiBold.ttf')],
  ['Greed-CondensedSemiBold', '1 1000', require('../../assets/fonts/Greed-CondensedSemiBold.ttf')],
];

/** Every start shows a text in each. Fetched before that is drawn, they are there when it is. */
const firstFaces = ['Area-Semibold', 'Greed-SemiBold', 'Greed-CondensedSemiBold'];

/**
 * Names the faces to the browser, which fetches a file when a text first needs it, and draws the text then: it would
 * begin in a face of its own otherwise.
 */
export async function loadFonts() {
  const rules = files.map(
    ([face, weights, address]) =>
      `@font-face{font-family:"${face}";font-weight:${weights};font-display:block;src:url("${address}")}`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('');
  document.head.append(sheet);
  for (const face of firstFaces) document.fonts.load(`16px ${face}`).catch(() => {});
}
