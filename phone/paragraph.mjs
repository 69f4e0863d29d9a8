/** Breaks texts into lines as phones do, and tells how much room they take. */
import { faceOf } from './fonts.mjs';

/** What a text within another one takes from it. */
const inherited = [
  ...['fontFamily', 'fontWeight', 'fontSize', 'lineHeight', 'letterSpacing', 'textTransform'],
  ...['allowFontScaling', 'maxFontSizeMultiplier'],
];
const FONT_SIZE = 14;
/** To which both systems shrink a text that is to fit. */
const SMALLEST = 4;
const SHRINKING = 0.97;
/** Of what a phone measures in pixels. */
const TOLERANCE = 0.01;

const transforms = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()),
};

/** Whether a line may end after the first of two letters. */
const mayBreak = (letter, next) =>
  letter === ' ' || letter === '\u200b' || (/[-–—/]/.test(letter) && /\p{L}/u.test(next));

/** Every letter of a paragraph with its size. Views within the text count as one letter each. */
function readLetters(view, fontScale, style = {}) {
  const own = { ...style };
  for (const name of inherited) {
    const value = view.props[name];
    if (value !== undefined && value !== null) own[name] = value;
  }
  if (view.props.text === undefined) {
    if (!/Text$|^Paragraph$/.test(view.name)) {
      const { width = 0, height = 0 } = view.props;
      return [{ letter: '\ufffc', width, line: height, ascent: height, top: height, bottom: 0 }];
    }
    return view.children.flatMap((child) => readLetters(child, fontScale, own));
  }
  const { fontSize = FONT_SIZE, lineHeight, letterSpacing = 0, allowFontScaling = true } = own;
  const scale = allowFontScaling ? Math.min(fontScale, own.maxFontSizeMultiplier || fontScale) : 1;
  const size = fontSize * scale;
  const face = faceOf(own.fontFamily, own.fontWeight);
  const text = transforms[own.textTransform]?.(view.props.text) ?? view.props.text;
  return [...text].map((letter) => {
    const { width, top, bottom } = face.letter(letter);
    return {
      letter,
      size,
      width: letter === '\n' ? 0 : width * size + letterSpacing,
      line: lineHeight ? lineHeight * scale : undefined,
      ascent: face.ascent * size,
      descent: face.descent * size,
      top: top * size,
      bottom: bottom * size,
    };
  });
}

/** Where each line begins and ends. `isSplit` says that a word has found no room in a line of its own. */
function breakLines(letters, room) {
  const lines = [];
  let isSplit = false;
  let isWrapped = false;
  let start = 0;
  while (start < letters.length) {
    let end = start;
    let width = 0;
    /** Without the blanks at its end, which take no room. */
    let inked = 0;
    let last;
    for (; end < letters.length && letters[end].letter !== '\n'; end += 1) {
      const { letter, width: wide } = letters[end];
      width += wide;
      if (letter !== ' ') {
        if (width > room + TOLERANCE && end > start) break;
        inked = width;
      }
      if (end + 1 < letters.length && mayBreak(letter, letters[end + 1].letter))
        last = { end: end + 1, inked };
    }
    if (end === letters.length || letters[end].letter === '\n') {
      lines.push({ start, end, width: inked });
      start = end + 1;
    } else {
      isWrapped = true;
      isSplit ||= !last;
      lines.push({ start, end: last?.end ?? end, width: last?.inked ?? inked });
      start = last?.end ?? end;
    }
  }
  return { lines, isSplit, isWrapped };
}

const most = (letters, of) => letters.reduce((all, one) => Math.max(all, of(one)), 0);

/** How high a line is, and between which heights it has ink. */
function heightOf(letters, platform) {
  const ascent = most(letters, (one) => one.ascent);
  const descent = most(letters, (one) => one.descent ?? 0);
  const own = ascent + descent;
  const height = most(letters, (one) => one.line ?? one.ascent + one.descent);
  // An iPhone moves letters to the middle of a higher line only, and lets them rise out of a lower one.
  const foot = platform === 'android' || height >= own ? (height - own) / 2 + ascent : height - descent;
  const inked = letters.filter(({ letter }) => letter.trim());
  return {
    height,
    top: foot - most(inked, (one) => one.top),
    bottom: foot + most(inked, (one) => -one.bottom),
  };
}

const shrunk = (letters, scale) =>
  letters.map((one) => {
    const by = Math.max(scale, SMALLEST / (one.size ?? SMALLEST));
    const all = { ...one };
    for (const name of ['size', 'width', 'ascent', 'descent', 'top', 'bottom']) all[name] *= by;
    return all;
  });

/** A text, or what stands in a field, as it is set in a box of whatever width. */
export function createParagraph(view, { platform, fontScale }) {
  const { numberOfLines, adjustsFontSizeToFit, text, placeholder } = view.props;
  const written = /TextInput/.test(view.name)
    ? { name: 'RCTText', children: [], props: { ...view.props, text: text || placeholder || ' ' } }
    : view;
  const letters = readLetters(written, fontScale);
  const longest = numberOfLines || Number.POSITIVE_INFINITY;

  const set = (room) => {
    let used = letters;
    let broken = breakLines(used, room);
    for (let scale = SHRINKING; adjustsFontSizeToFit && scale > 0.1; scale *= SHRINKING) {
      if (!broken.isSplit && broken.lines.length <= longest) break;
      used = shrunk(letters, scale);
      broken = breakLines(used, room);
    }
    let height = 0;
    const lines = broken.lines.slice(0, longest).map(({ start, end, width }) => {
      const line = heightOf(used.slice(start, Math.max(end, start + 1)), platform);
      const above = height;
      height += line.height;
      return { width, top: above + line.top, bottom: above + line.bottom, end: height };
    });
    return {
      lines,
      height,
      // What has been wrapped takes all of its room.
      width: broken.isWrapped ? room : Math.max(0, ...lines.map((line) => line.width)),
      size: Math.min(...used.map(({ size = FONT_SIZE }) => size)),
      isSplit: broken.isSplit,
      isShortened: broken.lines.length > longest,
    };
  };

  const known = new Map();
  return (room = Number.POSITIVE_INFINITY) => {
    if (!known.has(room)) known.set(room, set(room));
    return known.get(room);
  };
}
