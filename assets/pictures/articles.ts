/*
 * Composes the pictures for the articles out of motif names, paint names and a few numbers, and
 * collects them by folder and file name for `build.ts` to draw. The small helpers fix a frame size
 * and the place of the main motif for one kind of page, then hand over to the makers in
 * `scenes.ts`, which give back a `Picture`. The table calls them while the module loads, so the
 * finished markup is there before the browser starts. Where no helper fits, an entry calls
 * `drifting` itself or writes its `content` by hand, with the frame's numbers repeated inside it.
 */
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import type { Paint } from './brush.ts';
import type { Motif } from './motifs.ts';
import { faces } from './portraits.ts';
import { badge, drifting, type Picture, panel, scene, spot, veil } from './scenes.ts';

/**
 * Taken from the fifth parameter of `drifting`, counted from 0, so that an entry checked here is
 * one which that function accepts; moving its parameters would make this type point at something
 * else. An entry is a `Figure` followed by numbers, and the helpers build it by spreading. For
 * `giftCardVideoHero.png`, `hero` turns `['card', 'blue', 'gold']` into `['card', 'blue', 'gold',
 * 50, 45, 50]` and puts `['gift', 'rose', 'gold', 80, 68, 24]` after it. The last number may be
 * left out, as it is here.
 */
type Drift = Parameters<typeof drifting>[4][number];
type Figure = [Motif, Paint, Paint];

/** The large picture of an article's section. */
const hero = (ground: Paint, main: Figure, ...beside: Drift[]) =>
  panel(350, 322, ground, [[...main, 50, 45, 50], ...beside]);

/** Lies over the gradient of an article's head, whose title stands below the middle. */
const splash = (dark: number, ...items: Drift[]): Picture => {
  // The content is taken out of the picture so that the veil can be put before it: SVG paints in
  // the order of the markup, and a veil written last would cover the motifs as well. `frame` keeps
  // the remaining fields, so the size is stated once, in the call. With 390 as its longer side the
  // picture is past the `LARGE` of `build.ts`, which therefore draws it at twice its size, 780 by
  // 600 pixels. `dark` differs by article: 0.6 for `coinSplash.png`, 0.4 for `maximizeSplash.png`.
  const { content, ...frame } = drifting(390, 300, undefined, 0, items);
  return { ...frame, content: veil(dark) + content };
};

/** Beside the lead line of an article in one colour. */
const lead = (main: Figure, beside: Figure) =>
  drifting(85, 124, undefined, 0, [
    [...main, 48, 62, 88],
    [...beside, 74, 116, 46, 8],
  ]);

/**
 * The themes that `card` and `inText` may pass on to `scene`, a narrower choice than `scene`
 * itself offers, since other tables give it no theme at all. Here the theme is a required
 * argument, so leaving it out is a type error instead of a silent default. A name added here must
 * be one that `scene` knows as well. The two helpers differ in height alone, 240 against 287 at a
 * width of 335, and their files are `.jpg`, which `build.ts` saves with an opaque ground.
 */
type Sky = 'simple2' | 'simple3' | 'simple4' | 'dual6';

/** Above a card's words. */
const card = (name: Motif, main: Paint, second: Paint, theme: Sky) =>
  scene(name, main, second, { width: 335, height: 240, theme });

/** Between the paragraphs of an article. */
const inText = (name: Motif, main: Paint, second: Paint, theme: Sky) =>
  scene(name, main, second, { width: 335, height: 287, theme });

/**
 * One large motif a little above the middle, with a small star at the upper left and another at
 * the lower right, so that callers choose the motif and its two paints and nothing else. No theme
 * is passed, and the files made with it are `.png`, for which `build.ts` leaves out the page's
 * ground: what the motifs do not cover stays transparent, and the article's own colour shows
 * through. The longer side is 260, not beyond 300, so it is drawn at three times its size, 780 by
 * 660 pixels.
 */
const closing = (name: Motif, main: Paint, second: Paint) =>
  drifting(260, 220, undefined, 0, [
    [name, main, second, 50, 42, 70],
    ['star', 'gold', 'pink', 10, 22, 13],
    ['star', 'gold', 'pink', 90, 66, 11],
  ]);

/** Home and the articles that it leads to. */
export const articlePictures: Record<string, Record<string, Picture>> = {
  // A button lies over its foot.
  'images/quarla/hero-icons': {
    'refer-friend.png': panel(350, 399, 'pink', [
      ['people', 'peach', 'periwinkle', 50, 46, 64],
      ['coin', 'gold', 'gold', 16, 24, 16, -10],
      ['heart', 'rose', 'rose', 84, 20, 14, 12],
    ]),
  },
  'images/quarla/small-logos': {
    'boost.png': spot('rocket', 'rose', 'purple', 90),
    'cards.png': spot('cards', 'purple', 'pink', 45),
    'cherries.png': drifting(91, 107, undefined, 0, [['cherries', 'rose', 'mint', 52, 56, 92]]),
    'pink-cloud.png': spot('cloud', 'pink', 'pink', 100),
    'slingshot.png': spot('slingshot', 'peach', 'rose', 45),
    'wallet.png': spot('wallet', 'mint', 'gold', 45),
  },
  'images/quarla/royalties': { 'earn-rewards-1.png': spot('rosette', 'blue', 'rose', 45) },
  'images/quarla/illustrations/home-articles': {
    'coinSplash.png': splash(
      0.6,
      ['coin', 'gold', 'gold', 13, 24, 15, -10],
      ['coin', 'gold', 'gold', 88, 20, 20, 12],
      ['coins', 'gold', 'gold', 14, 60, 22],
      ['coin', 'gold', 'gold', 86, 62, 15],
      ['star', 'paper', 'paper', 70, 12, 6],
    ),
    'coinstack2.png': drifting(80, 64, undefined, 0, [['coins', 'gold', 'gold', 50, 42, 68]]),
    'coinstack3.png': drifting(80, 64, undefined, 0, [
      ['coins', 'gold', 'gold', 30, 46, 58],
      ['coins', 'gold', 'gold', 68, 40, 62],
    ]),
    'coinstack4.png': drifting(80, 64, undefined, 0, [['pile', 'gold', 'pink', 50, 38, 78]]),
    'giftCardVideoHero.png': hero('mint', ['card', 'blue', 'gold'], ['gift', 'rose', 'gold', 80, 68, 24]),
    'boostVideoHero.png': hero('peach', ['rocket', 'rose', 'purple'], ['coin', 'gold', 'gold', 20, 66, 16]),
    'partyVideoHero.png': hero(
      'pink',
      ['discoBall', 'periwinkle', 'pink'],
      ['cake', 'rose', 'gold', 80, 66, 26],
    ),
    'stackingPromo.png': drifting(350, 300, undefined, 0, [
      ['coins', 'gold', 'gold', 13, 70, 24],
      ['cards', 'purple', 'pink', 88, 72, 24, 8],
      ['ticket', 'rose', 'gold', 12, 13, 20, -8],
      ['tag', 'mint', 'gold', 88, 13, 18],
    ]),
    'pointlessHero.png': closing('cash', 'green', 'mint'),
    'tripwireFreeHero.png': closing('smilingCloud', 'paper', 'paper'),
    'watchThisButton.png': badge('Watch this', quarlaPalette.functional.black_100, {
      width: 120,
      height: 40,
      letters: 15,
    }),
    'maximizeSplash.png': splash(
      0.4,
      ['rocket', 'rose', 'purple', 86, 20, 24],
      ['milkshake', 'pink', 'blue', 10, 64, 16, -8],
      ['cherries', 'rose', 'mint', 13, 22, 18],
      ['star', 'paper', 'paper', 91, 62, 10],
    ),
    'tileRibbon.png': spot('rosette', 'blue', 'rose', 53),
    'tileCherry.png': spot('cherries', 'rose', 'mint', 53),
    'tileMilkshake.png': drifting(34, 53, undefined, 0, [['milkshake', 'pink', 'blue', 50, 78, 150]]),
    'bonusHero.png': hero('sky', ['rosette', 'blue', 'rose'], ['coin', 'gold', 'gold', 80, 66, 18]),
    'inviteHero.png': hero('rose', ['cherries', 'rose', 'mint'], ['coin', 'gold', 'gold', 22, 66, 18]),
    'networkHero.png': hero(
      'periwinkle',
      ['people', 'peach', 'blue'],
      ['milkshake', 'pink', 'blue', 84, 66, 24],
    ),
    'zeltoDove2.png': closing('dove', 'blue', 'gold'),
    'securitySplash.png': splash(
      0.6,
      ['shield', 'mint', 'mint', 13, 23, 18, -8],
      ['heartLock', 'purple', 'gold', 89, 65, 17, 8],
      ['star', 'paper', 'paper', 86, 14, 8],
      ['cloud', 'paper', 'paper', 9, 67, 17],
    ),
    'oneTimeCardHero.png': hero(
      'purple',
      ['card', 'purple', 'gold'],
      ['cloud', 'paper', 'paper', 74, 62, 30],
    ),
    'linkOnceHero.png': hero('gold', ['chain', 'blue', 'pink'], ['bank', 'night', 'gold', 80, 66, 20]),
    'encryptionHero.png': hero(
      'sky',
      ['vault', 'periwinkle', 'gold'],
      ['shield', 'mint', 'mint', 78, 64, 22],
    ),
    'depositsInsured.png': drifting(160, 160, undefined, 0, [
      ['piggyBank', 'pink', 'gold', 46, 46, 84],
      ['shield', 'mint', 'mint', 78, 76, 40],
    ]),
    'biometricsHero.png': drifting(220, 220, undefined, 0, [
      ['faceId', 'blue', 'blue', 50, 50, 96],
      ['heart', 'rose', 'rose', 88, 84, 18, 10],
    ]),
    // Words and boxes lie over it, on a nearly black page.
    'securityFooter.png': drifting(390, 534, undefined, 0, [
      ['shield', 'night', 'night', 12, 22, 40, -14],
      ['lock', 'night', 'night', 88, 50, 44, 10],
      ['shield', 'night', 'night', 10, 88, 36, 8],
      ['vault', 'night', 'night', 86, 118, 40, -6],
    ]),
    'privacyHero.png': splash(
      0.6,
      ['sunglasses', 'night', 'purple', 50, 14, 34],
      ['cloud', 'paper', 'paper', 13, 62, 22],
      ['heartLock', 'rose', 'gold', 88, 60, 20, 8],
    ),
    'heartLock.png': hero('mint', ['heartLock', 'rose', 'gold'], ['eye', 'blue', 'purple', 80, 68, 22]),
    'heartLock2.png': spot('heartLock', 'rose', 'gold', 140),
    'sociable.png': hero('gold', ['people', 'peach', 'mint'], ['chat', 'blue', 'pink', 82, 22, 22]),
    'accountSettings.png': drifting(310, 200, undefined, 0, [
      ['person', 'peach', 'blue', 40, 34, 46],
      ['shield', 'mint', 'mint', 64, 46, 20],
    ]),
    'defaultVisibility.png': drifting(310, 200, undefined, 0, [
      ['eye', 'blue', 'purple', 50, 32, 44],
      ['lock', 'gold', 'peach', 74, 48, 18],
    ]),
    'perTransaction.png': drifting(310, 200, undefined, 0, [
      ['clipboard', 'periwinkle', 'blue', 44, 32, 46],
      ['eye', 'blue', 'purple', 66, 46, 22],
    ]),
    'heartGlobeHero.png': hero('sky', ['globe', 'blue', 'mint'], ['heart', 'rose', 'rose', 74, 62, 24, 10]),
    'airplaneHero.png': hero('periwinkle', ['plane', 'blue', 'blue'], ['star', 'gold', 'pink', 20, 64, 14]),
    'quarlaLadderHero.png': hero(
      'pink',
      ['ladder', 'gold', 'peach'],
      ['smilingCloud', 'paper', 'paper', 70, 22, 34],
    ),
    // The headline starts 35 hundredths down.
    'facesBackground.png': {
      width: 390,
      height: 540,
      content: faces([
        [52, 52, 72],
        [140, 84, 62],
        [228, 44, 66],
        [330, 76, 80],
        [24, 142, 54],
        [98, 158, 52],
        [294, 156, 48],
        [370, 166, 56],
        [44, 462, 76],
        [136, 490, 62],
        [222, 458, 66],
        [330, 478, 82],
      ]),
    },
    'device-cash-cropped.png': lead(['phone', 'blue', 'sky'], ['cash', 'green', 'mint']),
    'no-bill-cropped.png': lead(['noBill', 'periwinkle', 'rose'], ['coin', 'gold', 'gold']),
    'infinite-cash-cropped.png': lead(['endless', 'mint', 'blue'], ['cash', 'green', 'mint']),
    'billboard-expensive.jpg': inText('billboard', 'purple', 'gold', 'simple4'),
    'assorted-items.jpg': inText('basket', 'gold', 'peach', 'simple3'),
    'residual-income.jpg': inText('pile', 'gold', 'pink', 'dual6'),
    'device-gradient-background.jpg': card('phone', 'blue', 'sky', 'simple2'),
    'saleskit-booklets.jpg': card('booklets', 'blue', 'gold', 'simple3'),
    'whatsapp-tools.jpg': card('chat', 'green', 'mint', 'dual6'),
    'laptop-in-scene.jpg': card('laptop', 'night', 'sky', 'simple4'),
    'holding-phone-circle.png': {
      width: 90,
      height: 90,
      content: `<circle cx="45" cy="45" r="45" fill="${quarlaPalette.gradient.blue_200}"/>${drifting(90, 90, undefined, 0, [['phone', 'purple', 'sky', 50, 50, 74, 8]]).content}`,
    },
  },
};
