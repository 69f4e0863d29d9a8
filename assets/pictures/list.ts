/*
 * Lists the larger part of the app's pictures as a table from folder to file name to finished
 * `Picture`, which `build.ts` walks first among its lists. The short helpers at the top settle the
 * frame and the placing for one kind of spot in the app; two functions write a small mock-up by
 * hand; the table then calls these or the makers of `scenes.ts` directly. It is all computed when
 * the module loads, as strings, without touching a file. Other tables add to some of the same
 * folders, so a file name must be free there too: a later list would draw over an earlier one.
 */
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { adaptive, favicon, icon, start } from './appFace.ts';
import type { Paint } from './brush.ts';
import type { Motif } from './motifs.ts';
import { portraits } from './portraits.ts';
import {
  badge,
  banner,
  clouds,
  drifting,
  floatingClouds,
  hills,
  onCard,
  openBanner,
  type Picture,
  scene,
  spot,
  stars,
  tile,
  worth,
} from './scenes.ts';

/**
 * Two ways of naming a colour meet in the table. `badge` and `banner` are given colour values from
 * here, such as `functional.blue`, while motifs are given names of paints, such as `'blue'`. The
 * two are not the same blue: the paint is made from `hue.blue_100` in `brush.ts`. So the Visa
 * badges and a card painted `'blue'` take their colours from different entries of the palette,
 * whereas the Amex badges, on `hue.blue_100`, match the plain tone of that paint.
 */
const { gradient: hue, functional } = quarlaPalette;
/**
 * A colour value for the grounds of badges, equal to the plain tone of the paint of that name in
 * `brush.ts`. Mind the quotes: `night` is this string and goes where a colour is wanted, as in
 * `badge('MC', night)`, while `'night'` is the name of a paint with three tones and goes to a
 * motif, as in `spot('bank', 'night', 'night', 24)`.
 */
const night = functional.black_130;

/**
 * From file name to picture. The ending of the name decides how `build.ts` saves it: `.jpg` gives
 * a JPEG on an opaque ground, anything else a PNG whose unpainted parts stay transparent. Renaming
 * an entry from one to the other therefore changes its look, not just its format. The name is also
 * joined to the folder and read as a URL, so a `#` or `?` in it would cut the path short. The
 * folder `'.'` resolves to the assets folder itself.
 */
type Folder = Record<string, Picture>;
/**
 * What to draw, without where: a motif, its main paint and its second one, in the order in which
 * the helpers take them. Being a tuple of fixed length, it can be spread at the front of an entry
 * for `drifting`, and the compiler still knows that the numbers start at the fourth place. The
 * second paint must be given even where one colour is enough, which is why a coin reads `['coin',
 * 'gold', 'gold']`.
 */
type Figure = [Motif, Paint, Paint];

/**
 * Both figures are kept to the right, at 82 and 92 of 100 across, since the card's words need the
 * left. The caller names the main figure first, but the one beside it comes first in the list. For
 * `drawerArticleEarn.png` the entries become `['coin', 'gold', 'gold', 92, 9, 10, -12]` and
 * `['coins', 'gold', 'gold', 82, 31, 31, 6]`. `moneySplash.png` has the same frame of 270 by 140
 * but places three figures of its own, so a change of size here has to be made there too.
 */
const learnCard = (main: Figure, beside: Figure) =>
  drifting(270, 140, undefined, 0, [
    [...beside, 92, 9, 10, -12],
    [...main, 82, 31, 31, 6],
  ]);

/** Fills the left of a card whose words start where the picture ends. */
const besideWords = (motif: Motif, main: Paint, second: Paint) =>
  drifting(95, 155, undefined, 0, [[motif, main, second, 51, 82, 76, -6]]);

/**
 * The frame of a small payment card, shared by the twelve pictures of `images/payment-methods` and
 * by `add-card.png`. `badge` takes the object whole as its options, and `onPlastic` takes the two
 * numbers apart, so wordmarks and motifs come out equally large and line up in one list. It names
 * no size for the letters, which leaves that to `badge`. At three times its size such a picture
 * has 180 by 114 pixels. Another number here resizes the whole set at once.
 */
const plastic = { width: 60, height: 38 };

/** The lower two fifths are for a panel with text. */
const underText = { height: 268, textHeight: 107 };

/** A motif where a card's picture would stand. */
const onPlastic = (motif: Motif, main: Paint, second: Paint) =>
  drifting(plastic.width, plastic.height, undefined, 0, [[motif, main, second, 50, 32, 60]]);

/** One line of a bank's statement between two others, with the few cents of a hold. */
function statementLine(): Picture {
  // The neutrals go from back to front: `black_450` for the sheet, `black_400` for the bars that
  // stand in for other text, and white for the line that matters, which is lifted out by its
  // lighter ground. `black_100` is kept for the words that are meant to be read, and the green is
  // used once, for the disc.
  const { black_400, black_450, black_100, green, white } = functional;
  // A bar in place of a line of words. The radius of 4 is half the height of 8, so the ends are
  // fully round; a change of the height needs the radius changed with it. `grey(24, 6, 90)` covers
  // 24 to 114 across and 6 to 14 down. The bars at the right are placed by their left edge, so
  // their widths are chosen to end together: 276 + 50 and 290 + 36 both give 326.
  const grey = (x: number, y: number, width: number) =>
    `<rect x="${x}" y="${y}" width="${width}" height="8" rx="4" fill="${black_400}"/>`;
  // Painted in this order: sheet, bars, white line, then the disc and the words on it. The white
  // line has to come before its words, or it would hide them. The heights leave equal gaps of 6:
  // bars from 6 to 14, the line from 20 to 56, bars from 62 to 70, and the sheet's end at 76. The
  // disc sits at 38, the middle of the line, while the words are set at 43 because `y` is the
  // baseline of a text. The amount is anchored at its end, at 326, so it closes flush with the
  // bars whatever its length.
  const content =
    `<rect width="350" height="76" rx="14" fill="${black_450}"/>` +
    `${grey(24, 6, 90)}${grey(276, 6, 50)}${grey(24, 62, 120)}${grey(290, 62, 36)}` +
    `<rect x="12" y="20" width="326" height="36" rx="10" fill="${white}"/>` +
    `<circle cx="32" cy="38" r="9" fill="${green}"/>` +
    `<text x="50" y="43" font-family="Area-Extrabold" font-size="14" fill="${black_100}">Hold</text>` +
    `<text x="326" y="43" text-anchor="end" font-family="Area-Extrabold" font-size="14" fill="${black_100}">$0.72</text>`;
  // The size repeats that of the sheet at the start of the content. `build.ts` makes the view box
  // from these two numbers, so a smaller height would cut off the lower bars and a larger one
  // would leave an empty strip. The file is a PNG, so the corners outside the sheet's rounding
  // stay transparent. With 350 as its longer side it counts as large and is drawn at twice its
  // size, 700 by 152 pixels.
  return { width: 350, height: 76, content };
}

/** What the agreement on the wallet account allows, in rows. */
function limitsTable(): Picture {
  // `black_100` is for the names and amounts, `black_200` for the column heads alone, `black_400`
  // for the thin rules between the rows, and white for the ground below them.
  const { black_100, black_200, black_400, white } = functional;
  // The first row holds the heads of the columns and is told apart by its index alone, so it must
  // stay first. The amounts are words to be drawn: nothing is added up or formatted, and the
  // dollar sign and comma are part of the text. The strings go into the markup as they stand, so
  // an `&` or `<` would have to be written as an entity. There is room for these six rows: a
  // seventh would have its baseline at 46 + 6 * 62 = 418, below the picture's height of 400.
  const rows: [string, string, string][] = [
    ['', 'At once', 'In a day'],
    ['From a bank', '$500', '$1,000'],
    ['From a card', '$250', '$500'],
    ['To a bank', '$1,000', '$1,500'],
    ['To PayPal', '$500', '$500'],
    ['To Venmo', '$300', '$300'],
  ];
  // `x` is where the text starts and `y` its baseline. SVG does not wrap or clip a text to its
  // column, so the words must be short enough for the gap to the next one: the columns start at
  // 16, 170 and 260, which leaves 154 for a name and 90 for an amount. A longer name would run
  // into the amounts instead of moving them. The font is one that `build.ts` loads into the page,
  // and the widths depend on it.
  const cell = (x: number, y: number, text: string, color: string) =>
    `<text x="${x}" y="${y}" font-family="Area-Extrabold" font-size="15" fill="${color}">${text}</text>`;
  // Gives one string of markup per row, made of its rule and its three cells. The index does the
  // work of a layout: it sets the height at which the row stands and marks the heading. Reordering
  // `rows` below the heading is therefore enough to reorder the table.
  const content = rows.map(([name, once, daily], index) => {
    // The baseline of the row's words: 46 for the heading, then 108, 170, 232, 294 and 356. The
    // last leaves 44 to the foot of the picture, close to the 46 above the first baseline. A
    // larger step than 62 needs a taller picture and a taller ground, both of which are written
    // out below.
    const y = 46 + index * 62;
    // Index 0 counts as false, so the heading takes `black_200` and the later rows `black_100`.
    // The paler colour reaches the two right-hand columns only.
    const color = index ? black_100 : black_200;
    // A rule above each row but the heading, so the table has five of them and neither a top nor a
    // bottom edge. It lies 40 above the row's baseline: for the first amounts that is 108 - 40 =
    // 68, which is 22 below the baseline of the heading. It runs from 16 to 334 and so keeps the
    // same margin of 16 at both sides of a picture 350 wide. It is a filled rectangle of height 1,
    // which needs no stroke.
    const line = index ? `<rect x="16" y="${y - 40}" width="318" height="1" fill="${black_400}"/>` : '';
    // The name is given `black_100` directly, not `color`, so the choice made for the heading does
    // not touch the first column. The x positions are written here and nowhere else; a fourth
    // column would need a longer tuple in `rows` as well as a place of its own.
    return line + cell(16, y, name, black_100) + cell(170, y, once, color) + cell(260, y, daily, color);
  });
  // Covers the full picture, and must keep the same size as the one returned below. It is kept
  // apart from the rows because it has to be painted before them.
  const ground = `<rect width="350" height="400" fill="${white}"/>`;
  // The ground goes first, or it would hide the table. `join('')` matters: adding the array to a
  // string directly would put commas between the rows in the markup. The height of 400 makes this
  // a large picture, drawn at twice its size, 700 by 800 pixels.
  return { width: 350, height: 400, content: ground + content.join('') };
}

/**
 * The white is not painted here. It comes from the file names: the pictures made with this helper
 * end in `.jpg`, and for those `build.ts` keeps the browser page's own ground, which is white,
 * around the motif. Under a name ending in `.png` the same call would give a transparent ground.
 * The size of 24 is shared by the four motifs in `images/funding-source`, which stand among badges
 * that leave their size to the default of `badge`, so a change here should be compared with those.
 */
const onWhite = (motif: Motif, main: Paint, second: Paint) => spot(motif, main, second, 24);

/** Every picture by folder and file, in the order in which the app's tables name them. */
export const pictures: Record<string, Folder> = {
  app: {
    'icon.png': icon,
    'android-background.png': adaptive.background,
    'android-foreground.png': adaptive.foreground,
    'android-monochrome.png': adaptive.monochrome,
    'start.png': start,
    'favicon.png': favicon,
  },
  'images/quarla/icons/full-color': {
    'cherries.png': spot('cherries', 'rose', 'mint', 100),
    'coin-angle.png': spot('coin', 'gold', 'gold', 100),
    'coin-delete.png': {
      ...spot('coin', 'gold', 'gold', 120),
      content:
        spot('coin', 'gold', 'gold', 120).content +
        `<g transform="translate(74 70)">${spot('cross', 'rose', 'rose', 46).content}</g>`,
    },
    'heart.png': spot('heart', 'rose', 'rose', 100),
  },
  'images/quarla/icons/wallet': {
    'big-coin.png': spot('coin', 'gold', 'gold', 120),
    'gift-card.png': spot('card', 'mint', 'gold', 120),
  },
  'images/quarla/discover': {
    'amex-angled.jpg': scene('card', 'blue', 'gold', { theme: 'simple4', ...underText }),
    'chain-link.jpg': scene('chain', 'gold', 'pink', { theme: 'simple2', ...underText }),
    'coupons.png': tile('ticket', 'rose', 'gold', 'simple4', 44),
    'dining.jpg': scene('meal', 'mint', 'gold', { theme: 'dual6' }),
    'donate.jpg': scene('heart', 'rose', 'rose', { theme: 'simple2' }),
    'dove-coins.jpg': scene('dove', 'blue', 'gold', { theme: 'simple4', ...underText }),
    'entertainment.jpg': scene('balloon', 'gold', 'blue', { theme: 'simple3' }),
    'fashion.jpg': scene('dress', 'purple', 'gold', { theme: 'simple3' }),
    'furniture.jpg': scene('chair', 'mint', 'peach', { theme: 'dual6' }),
    'grocery.jpg': scene('basket', 'gold', 'peach', { theme: 'simple4' }),
    'headphones.png': spot('headphones', 'periwinkle', 'blue', 140),
    'sneaker.png': spot('sneaker', 'mint', 'gold', 140),
    'tote-bag.png': spot('bag', 'pink', 'purple', 140),
    'travel.jpg': scene('plane', 'blue', 'gold', { theme: 'simple4' }),
    'wallet-with-cards.png': scene('wallet', 'purple', 'gold'),
    'wallet-with-coupons.png': scene('wallet', 'mint', 'rose'),
  },
  'images/quarla/boosts': {
    'rocket-40.png': spot('rocket', 'rose', 'purple', 40),
    'rocket-18.png': spot('rocket', 'rose', 'purple', 18),
    'cropped-rocket.png': besideWords('rocket', 'rose', 'purple'),
  },
  // Buttons lie over its top, and dark words over its lower left.
  'images/quarla/banners': {
    'boosts.jpg': drifting(390, 375, 'multi1', 0.25, [
      ['cloud', 'paper', 'paper', 12, 34, 34],
      ['cloud', 'paper', 'paper', 90, 58, 40],
      ['rocket', 'rose', 'purple', 58, 44, 50, 10],
      ['star', 'paper', 'paper', 26, 50, 8],
      ['star', 'paper', 'paper', 86, 26, 6],
      ['coin', 'gold', 'gold', 84, 82, 16, 12],
    ]),
  },
  'images/quarla/parties': {
    'cake-40.png': spot('cake', 'pink', 'gold', 40),
    'cake-18.png': spot('cake', 'pink', 'gold', 18),
    'nailpolish.png': spot('bottle', 'pink', 'purple', 80),
  },
  'images/quarla/logos': {
    'Amex.png': badge('Amex', hue.blue_100),
    'Discover.png': badge('Disc', hue.red_300),
    'Mastercard.png': badge('MC', night),
    'Visa.png': badge('Visa', functional.blue),
    'zelto-logo-multi-2.png': tile('star', 'paper', 'paper', 'multi2', 60),
    'Zelto-sm.png': tile('star', 'gold', 'paper', 'dual1', 40),
    'sms.png': spot('chat', 'blue', 'mint', 40),
    'WhatsApp.png': spot('chat', 'green', 'mint', 40),
  },
  'images/quarla/invite': {
    'cropped-cherries.png': besideWords('cherries', 'rose', 'mint'),
    'falling-coin-hearts.png': drifting(335, 200, undefined, 0, [
      ['coin', 'gold', 'gold', 16, 16, 14],
      ['heart', 'rose', 'rose', 34, 36, 13, -12],
      ['coin', 'gold', 'gold', 52, 18, 18],
      ['heart', 'pink', 'pink', 70, 42, 16, 10],
      ['coin', 'gold', 'gold', 87, 18, 13],
    ]),
    'heart-glossy.png': spot('heart', 'rose', 'rose', 40),
    'pay-friends.png': scene('people', 'peach', 'periwinkle'),
  },
  'images/quarla/royalties': {
    'accumulate-earnings.png': onCard('coins', 'gold', 'gold'),
    'cropped-coin-stack.png': besideWords('coins', 'gold', 'gold'),
    'feature-image.png': scene('crown', 'gold', 'rose', { height: 322 }),
    'gather-troops.png': onCard('people', 'peach', 'periwinkle'),
    'get-cash.png': onCard('wallet', 'mint', 'gold'),
    'level-up.png': onCard('chart', 'blue', 'gold'),
  },
  'images/quarla/backgrounds': {
    'aurora-starfield.png': stars(350, 397),
    'cake-background.png': scene('cake', 'pink', 'gold', { theme: 'dual6', width: 224, height: 238 }),
    'clouds-background.png': clouds(390, 240, 'dual1'),
    'clouds-background-2.png': floatingClouds(390, 390),
    'crown.png': spot('crown', 'gold', 'rose', 200),
    'desert-with-clouds.png': hills(390, 240, 'dual6', true),
    'falling-coins-cropped.png': drifting(160, 120, undefined, 0, [
      ['coin', 'gold', 'gold', 26, 20, 26],
      ['coin', 'gold', 'gold', 66, 30, 40],
      ['coin', 'gold', 'gold', 30, 62, 32],
      ['coin', 'gold', 'gold', 82, 72, 24],
    ]),
    'globe-with-pink-clouds.png': {
      ...clouds(335, 240, undefined, 'pink'),
      content:
        scene('globe', 'blue', 'mint', { height: 240 }).content + clouds(335, 240, undefined, 'pink').content,
    },
    'Heart.png': scene('heart', 'rose', 'rose', { height: 154, onColour: true }),
    'hills-with-clouds.png': hills(390, 300, 'multi1'),
    'hotel-bell.png': scene('bell', 'rose', 'gold', { height: 154, onColour: true }),
    'hotel-bell-1.png': spot('bell', 'rose', 'gold', 120),
    'hourglass.png': spot('hourglass', 'purple', 'gold', 150),
    'multi-stacked-cards.png': spot('cards', 'blue', 'pink', 140),
    'bottom-pink-cloud.png': clouds(390, 120, undefined, 'pink'),
    'sunglasses.png': scene('sunglasses', 'night', 'purple', { height: 154, onColour: true }),
  },
  'images/quarla/spend-power': {
    'coin.png': spot('coin', 'gold', 'gold', 33),
    'open-laptop.png': spot('laptop', 'periwinkle', 'sky', 33),
    'question-coin.png': spot('questionCoin', 'gold', 'gold', 33),
    'zelto-power.png': badge('Zelto Power', functional.black_100, { width: 54, height: 18, letters: 7 }),
    'airplane.png': drifting(290, 290, undefined, 0, [
      ['cloud', 'sky', 'paper', 20, 70, 30],
      ['plane', 'blue', 'blue', 50, 48, 56],
      ['cloud', 'sky', 'paper', 78, 82, 36],
      ['star', 'gold', 'pink', 22, 26, 12],
    ]),
  },
  'images/quarla/virtual-cards': {
    'vault.png': spot('vault', 'periwinkle', 'gold', 36),
  },
  'images/quarla/gift-cards': { 'flash-deal.png': spot('bolt', 'gold', 'gold', 16) },
  'images/quarla/wallet': {
    'megaphone.png': spot('megaphone', 'purple', 'gold', 40),
    'black-bank.png': spot('bank', 'night', 'night', 24),
    'blue-gemstone.png': spot('gem', 'blue', 'sky', 40),
    'card-stack-logo.png': spot('cards', 'purple', 'gold', 40),
    'Cash-Wiggle.png': spot('cash', 'green', 'mint', 110),
    'challenge_img.png': spot('medal', 'gold', 'blue', 40),
    'coin-3.png': spot('coin', 'gold', 'gold', 40),
    'crown.png': spot('crown', 'gold', 'rose', 40),
    'IceCream.png': spot('iceCream', 'pink', 'gold', 40),
    'maximize_img.png': spot('rocket', 'purple', 'gold', 40),
    'message_img.png': spot('chat', 'blue', 'pink', 40),
    'PaperAirplane.png': spot('plane', 'blue', 'blue', 40),
    'PigCoin.png': spot('piggyBank', 'pink', 'gold', 110),
    'rocket.png': spot('rocket', 'rose', 'purple', 40),
    'Slingshot.png': spot('slingshot', 'peach', 'rose', 40),
    'gift-card.png': spot('card', 'mint', 'gold', 40),
    'space.png': stars(350, 96, 0.62),
  },
  'images/quarla/illustrations': {
    // The middle stays free for the words that the error screen lays over it.
    'whoops_page.png': drifting(390, 844, undefined, 0, [
      ['sorryCloud', 'paper', 'paper', 50, 44, 62],
      ['star', 'gold', 'pink', 82, 24, 12],
      ['plane', 'blue', 'blue', 17, 28, 18],
      ['cloud', 'paper', 'paper', 6, 196, 60],
      ['cloud', 'paper', 'paper', 52, 206, 74],
      ['cloud', 'paper', 'paper', 98, 196, 60],
    ]),
  },
  // The cards' words stand in white at the left.
  'images/quarla/illustrations/home-articles': {
    'drawerArticleEarn.png': learnCard(['coins', 'gold', 'gold'], ['coin', 'gold', 'gold']),
    'drawerArticleMaximize.png': learnCard(['rocket', 'rose', 'purple'], ['star', 'gold', 'pink']),
    'drawerArticleYourEyesOnly.png': learnCard(['sunglasses', 'night', 'purple'], ['star', 'gold', 'pink']),
    'drawerArticleSecure.png': learnCard(['lock', 'gold', 'blue'], ['shield', 'mint', 'mint']),
    // The head of its article shows the middle of it too, beside a title.
    'moneySplash.png': drifting(270, 140, undefined, 0, [
      ['coin', 'gold', 'gold', 70.5, 12, 6, -12],
      ['wallet', 'mint', 'gold', 76.5, 24, 13, 6],
      ['coin', 'gold', 'gold', 91, 38, 10, 12],
    ]),
  },
  images: {
    'apple-logo.png': badge('Apple', functional.pure_black, { width: 64, letters: 13 }),
    'trans-gift-card.png': spot('card', 'mint', 'gold', 96),
    'clo-card.png': spot('card', 'night', 'gold', 96),
    'mastercard-logo-tm.png': badge('Mastercard', night, { width: 50, height: 31, letters: 7 }),
    'network_voucher_banner_2.jpg': banner('ticket', 'rose', 'gold', [hue.blue_100, hue.purple_100], 128),
    'network_top_banner.jpg': openBanner(
      ['gift', 'mint', 'gold'],
      ['coin', 'gold', 'gold'],
      [hue.blue_100, hue.pink_100],
      146,
    ),
  },
  /** Apps of partners that take a card's code. */
  'images/deepLink': {
    'uber.png': drifting(390, 84, undefined, 0, [
      ['phone', 'night', 'gold', 38, 11, 17, -8],
      ['coin', 'gold', 'gold', 50, 10, 11],
      ['ticket', 'mint', 'gold', 62, 11, 17, 8],
    ]),
    'uberEats.png': drifting(390, 84, undefined, 0, [
      ['meal', 'gold', 'mint', 38, 11, 17, -8],
      ['coin', 'gold', 'gold', 50, 10, 11],
      ['bag', 'mint', 'gold', 62, 11, 17, 8],
    ]),
  },
  'images/payment-methods': {
    'amex-thumbnail.png': badge('Amex', hue.blue_100, plastic),
    'visa-thumbnail.png': badge('Visa', functional.blue, plastic),
    'mastercard-thumbnail.png': badge('MC', night, plastic),
    'discover-thumbnail.png': badge('Discover', hue.red_300, plastic),
    'diners-thumbnail.png': badge('Diners', hue.purple_400, plastic),
    'jcb-tumbnail.png': badge('JCB', hue.mint_200, plastic),
    'bank-card-thumbnail.png': onPlastic('card', 'blue', 'gold'),
    'bank-front-thumbnail.png': onPlastic('bank', 'night', 'gold'),
    'paypal-thumbnail.png': badge('PayPal', functional.blue, plastic),
    'apple-pay-thumbnail.png': badge('Apple Pay', functional.pure_black, plastic),
    'google-pay-thumbnail.png': badge('Google Pay', night, plastic),
    'vidazavu.png': onPlastic('coin', 'gold', 'gold'),
  },
  'images/funding-source': {
    'bank-fill.jpg': onWhite('bank', 'night', 'gold'),
    'card-fill.jpg': onWhite('card', 'blue', 'gold'),
    'paypal-fill.jpg': badge('PP', functional.blue),
    'venmo-fill.jpg': badge('Ven', hue.blue_100),
    'applepay-fill.jpg': badge('Pay', functional.pure_black),
    'gpay-fill.jpg': badge('GPay', night),
    'amex-fill.jpg': badge('Amex', hue.blue_100),
    'visa-fill.jpg': badge('Visa', functional.blue),
    'mastercard-fill.jpg': badge('MC', night),
    'discover-fill.jpg': badge('Disc', hue.red_300),
    'diners-fill.jpg': badge('Din', hue.purple_400),
    'zelto-balance.jpg': onWhite('coin', 'gold', 'gold'),
    'orange-alert-md.jpg': onWhite('alert', 'gold', 'gold'),
  },
  'images/session': {
    // Words and a button lie over its lower half.
    'login-graphic.jpg': drifting(390, 844, 'multi1', 0.35, [
      ['cloud', 'paper', 'paper', 10, 112, 62],
      ['cloud', 'paper', 'paper', 92, 120, 70],
      ['phone', 'blue', 'sky', 50, 86, 66, -6],
      ['coin', 'gold', 'gold', 19, 62, 23],
      ['gift', 'purple', 'gold', 82, 60, 25, 8],
      ['heart', 'rose', 'rose', 84, 90, 16, 12],
      ['rocket', 'rose', 'blue', 16, 92, 22],
      ['star', 'paper', 'paper', 50, 44, 9],
      ['cloud', 'paper', 'paper', 52, 124, 46],
    ]),
    // A coin turns in its middle while the account is made.
    'load-registration.jpg': drifting(390, 844, 'multi1', 0.35, [
      ['cloud', 'paper', 'paper', 8, 46, 46],
      ['cloud', 'paper', 'paper', 94, 30, 38],
      ['star', 'paper', 'paper', 34, 30, 9],
      ['star', 'paper', 'paper', 80, 62, 7],
      ['star', 'paper', 'paper', 16, 142, 8],
      ['cloud', 'paper', 'paper', 48, 212, 84],
      ['cloud', 'paper', 'paper', 4, 198, 92],
      ['cloud', 'paper', 'paper', 96, 196, 100],
    ]),
    'stop-hand.png': tile('hand', 'paper', 'paper', 'dual4', 112, 0.6),
  },
  'images/bank-cards': {
    'add-card.png': onPlastic('card', 'mint', 'gold'),
    'bankhold-preview.png': statementLine(),
    'chat-boxes.png': spot('chat', 'blue', 'mint', 43),
    'discount-in-circle.png': spot('tag', 'rose', 'gold', 45),
    'failed-apples.png': spot('sorryCloud', 'blue', 'blue', 152),
    'limited.jpg': spot('hourglass', 'gold', 'blue', 77),
    'verify-graphic.png': tile('shield', 'mint', 'mint', 'multi2', 152, 0.7),
  },
  'images/security': {
    'face-id-logo.png': spot('faceId', 'blue', 'blue', 90),
    'finger-print-logo.png': spot('fingerprint', 'blue', 'blue', 90),
    'red-bell.png': spot('bell', 'rose', 'gold', 60),
  },
  'images/banks': {
    'link.jpg': drifting(390, 305, 'multi2', 0.25, [
      ['cloud', 'paper', 'paper', 8, 66, 46],
      ['cloud', 'paper', 'paper', 94, 58, 52],
      ['chain', 'gold', 'pink', 50, 42, 48, -8],
      ['coin', 'gold', 'gold', 18, 36, 13, -12],
      ['star', 'paper', 'paper', 80, 42, 9],
      ['star', 'paper', 'paper', 20, 52, 5],
    ]),
    // Words lie over it from 165 points down. It heads a link that failed as well.
    'linked.jpg': drifting(390, 475, 'multi2', 0.25, [
      ['cloud', 'paper', 'paper', 6, 44, 40],
      ['cloud', 'paper', 'paper', 95, 36, 44],
      ['chain', 'mint', 'gold', 50, 25, 32, 8],
      ['star', 'paper', 'paper', 24, 28, 8],
      ['star', 'paper', 'paper', 74, 25, 5],
    ]),
  },
  'images/account': {
    'business.png': spot('bank', 'blue', 'gold', 60),
    'company.png': spot('clipboard', 'periwinkle', 'blue', 60),
  },
  social_network: { 'avatar-default.png': tile('person', 'peach', 'paper', 'simple4', 64, 0.86) },
  '.': {
    'zelto-avatar-default.png': tile('star', 'paper', 'paper', 'multi2', 64),
    'face-id-logo.png': spot('faceId', 'blue', 'blue', 60),
    'push-icon.png': spot('bell', 'rose', 'gold', 60),
    'icon-alert-circle.png': spot('alert', 'rose', 'rose', 18),
  },
  reveal: {
    'scan-barcode.png': {
      width: 263,
      height: 70,
      content: `<g transform="translate(0 -17.5) scale(2.63 1.05)">${spot('barcode', 'night', 'night', 100).content}</g>`,
    },
    'copy-clipboard.png': spot('clipboard', 'periwinkle', 'blue', 80),
  },
  earn: {
    'enable-permissions.jpg': drifting(390, 520, 'multi1', 0.2, [
      ['phone', 'blue', 'sky', 50, 70, 76],
      ['bell', 'rose', 'gold', 20, 36, 26, -10],
      ['globe', 'sky', 'mint', 82, 40, 24],
      ['coin', 'gold', 'gold', 18, 96, 20],
      ['heart', 'rose', 'rose', 84, 92, 18, 10],
      ['cloud', 'paper', 'paper', 14, 124, 50],
      ['cloud', 'paper', 'paper', 84, 126, 58],
    ]),
    'success-bg.jpg': scene('star', 'gold', 'pink', { theme: 'simple4', width: 160, height: 100 }),
    'success-avatar.png': spot('check', 'mint', 'mint', 60),
  },
  'earn/rotating': {
    'earn-1.jpg': scene('coin', 'gold', 'gold', { theme: 'simple4', width: 160, height: 100 }),
    'earn-2.jpg': scene('gift', 'purple', 'gold', { theme: 'simple3', width: 160, height: 100 }),
    'earn-3.jpg': scene('rocket', 'rose', 'blue', { theme: 'dual6', width: 160, height: 100 }),
    'earn-4.jpg': scene('cards', 'blue', 'pink', { theme: 'simple2', width: 160, height: 100 }),
    'earn-5.jpg': scene('people', 'peach', 'periwinkle', { theme: 'simple4', width: 160, height: 100 }),
  },
  shop: {
    'vouchers.jpg': scene('ticket', 'rose', 'gold', { theme: 'dual6', width: 390 }),
    'voucher-tab-banner.jpg': scene('rocket', 'rose', 'purple', { theme: 'simple4', width: 390 }),
    'how-it-works.jpg': scene('question', 'blue', 'gold', { theme: 'simple4', width: 160, height: 100 }),
    'voucher-icon.png': spot('ticket', 'rose', 'gold', 40),
    'how-it-works-box.jpg': scene('gift', 'mint', 'gold', { theme: 'dual6', width: 160, height: 100 }),
    'stack-your-rewards.jpg': scene('coins', 'gold', 'gold', { theme: 'simple3', width: 160, height: 100 }),
    'how-to-guide.jpg': scene('clipboard', 'periwinkle', 'blue', {
      theme: 'simple2',
      width: 160,
      height: 100,
    }),
    'stack-rewards.jpg': scene('cards', 'mint', 'gold', { theme: 'dual6', width: 160, height: 100 }),
  },
  invite: {
    'qr-red.png': spot('qr', 'rose', 'paper', 60),
    'qr-black.png': spot('qr', 'night', 'paper', 60),
    'android-scan-app.png': spot('scan', 'mint', 'paper', 60),
    'ios-scan-app.png': spot('scan', 'blue', 'paper', 60),
    'link.png': spot('chain', 'blue', 'periwinkle', 60),
  },
  explore: {
    'artboard3.png': spot('medal', 'gold', 'rose', 60),
    'artboard3Badges.png': spot('medal', 'gold', 'blue', 60),
    'artboard4Badges.png': spot('medal', 'periwinkle', 'rose', 60),
    'artboard6Badges.png': spot('medal', 'peach', 'mint', 60),
    'artboard7Badges.png': spot('medal', 'mint', 'gold', 60),
    'artboard8Badges.png': spot('medal', 'purple', 'gold', 60),
    'badge-banner-blurred.jpg': scene('medal', 'gold', 'rose', { theme: 'simple3', width: 160, height: 100 }),
    'become-a-leader.jpg': scene('crown', 'gold', 'rose', { theme: 'simple2', width: 160, height: 100 }),
    'facebook-strategy.png': spot('megaphone', 'blue', 'gold', 60),
    'setting-providence.jpg': scene('bank', 'blue', 'gold', { theme: 'simple4', width: 160, height: 100 }),
    'ten-dollars.png': badge('$10', hue.mint_200, { width: 60 }),
    'twenty-dollars.png': badge('$20', hue.blue_100, { width: 60 }),
    'fifty-dollars.png': badge('$50', hue.purple_400, { width: 60 }),
    'hundred-dollars.png': badge('$100', hue.pink_100, { width: 60 }),
    'leader-banner.jpg': scene('person', 'peach', 'blue', { theme: 'dual6', width: 160, height: 100 }),
  },
  onboarding: {
    'slider-1.jpg': scene('bag', 'pink', 'gold', { theme: 'simple4', width: 160, height: 200 }),
    'slider-2.jpg': scene('coin', 'gold', 'gold', { theme: 'simple2', width: 160, height: 200 }),
    'slider-3.jpg': scene('people', 'peach', 'mint', { theme: 'dual6', width: 160, height: 200 }),
    'slider-4.jpg': scene('rocket', 'rose', 'blue', { theme: 'simple3', width: 160, height: 200 }),
  },
  reward_status: {
    'diamond-status.png': spot('gem', 'periwinkle', 'pink', 60),
  },
  // The backend's: the sandbox sends them.
  faces: portraits,
  bonuses: {
    // A challenge's picture stands large on its page.
    '2k-main-logo.png': worth('2K', 'purple'),
    '5-dollar-challenge-new-main.png': worth('$5', 'mint'),
    '5-invite-bonus.png': spot('people', 'peach', 'periwinkle', 180),
    'challenge-bag.png': spot('bag', 'rose', 'gold', 180),
    'challenge-coins.png': spot('coins', 'gold', 'gold', 180),
    'challenge-crown.png': spot('crown', 'gold', 'rose', 180),
    'challenge-gift.png': spot('gift', 'pink', 'gold', 180),
    'challenge-plane.png': spot('plane', 'blue', 'gold', 180),
    'challenge-rocket.png': spot('rocket', 'paper', 'rose', 180),
  },
  wallet: {
    'card_img.png': spot('card', 'mint', 'gold', 40),
    'cash_fold_angled.png': spot('wallet', 'green', 'gold', 70),
    'blue_gemstones.png': drifting(70, 70, undefined, 0, [
      ['gem', 'sky', 'paper', 74, 28, 44, 14],
      ['gem', 'blue', 'sky', 42, 58, 74, -8],
    ]),
    'gift_card_angled.png': spot('card', 'mint', 'gold', 70),
    'cash_wiggle1.png': drifting(63, 80, 'dual6', 0.55, [['cash', 'green', 'mint', 50, 64, 92]]),
    'jar_hearts.png': drifting(63, 80, 'simple2', 0.55, [['jar', 'rose', 'pink', 50, 66, 84]]),
    // Words stand on the left of both headers.
    'wallet_header.png': drifting(390, 250, undefined, 0, [
      ['wallet', 'purple', 'gold', 82, 37, 27, 6],
      ['cloud', 'paper', 'paper', 91, 50, 16],
      ['cloud', 'paper', 'paper', 76, 51, 20],
      ['coin', 'gold', 'gold', 66, 24, 9, -10],
      ['coin', 'gold', 'gold', 93, 20, 7, 12],
      ['star', 'paper', 'paper', 78, 17, 5],
    ]),
    'balance_details_header.png': drifting(220, 280, undefined, 0, [
      ['gem', 'blue', 'sky', 76, 42, 34, 10],
      ['coins', 'gold', 'gold', 66, 73, 42],
      ['cloud', 'paper', 'paper', 80, 90, 30],
      ['cloud', 'paper', 'paper', 55, 92, 34],
      ['star', 'paper', 'paper', 44, 50, 10],
    ]),
    'transfer_from.png': spot('moneyOut', 'periwinkle', 'night', 40),
    'transfer_to.png': spot('moneyIn', 'mint', 'night', 40),
    'blue_gemstone.png': spot('gem', 'blue', 'sky', 40),
    'party_cake.png': spot('cake', 'rose', 'gold', 50),
    'empty_jar.png': spot('jar', 'sky', 'paper', 100),
    'maximize_img.png': spot('rocket', 'purple', 'gold', 50),
    'challenge_img.png': spot('medal', 'gold', 'blue', 50),
    'map.png': spot('globe', 'sky', 'mint', 60),
    'no-transactions.jpg': scene('wallet', 'periwinkle', 'gold', {
      theme: 'simple4',
      width: 160,
      height: 100,
    }),
    'medal.jpg': tile('medal', 'gold', 'rose', 'simple4', 60),
  },
  'wallet/cash_balance_terms_conditions': { 'transaction_limitations.jpg': limitsTable() },
  'images/quarla/CIPVerify': {
    'ZeltoDoveFull.png': drifting(300, 240, undefined, 0, [
      ['dove', 'blue', 'gold', 50, 42, 62],
      ['star', 'gold', 'gold', 12, 20, 13],
      ['star', 'gold', 'rose', 88, 56, 16],
    ]),
    'PaperAirplane-01.png': drifting(300, 300, undefined, 0, [
      ['plane', 'blue', 'blue', 54, 50, 72],
      ['star', 'gold', 'gold', 18, 26, 13],
      ['star', 'gold', 'rose', 84, 82, 14],
    ]),
    // Buttons lie over their upper corners.
    'verify-yourself.jpg': drifting(390, 300, 'dual6', 0.25, [
      ['cloud', 'paper', 'paper', 12, 62, 34],
      ['shield', 'mint', 'gold', 50, 44, 44],
      ['cloud', 'paper', 'paper', 90, 58, 40],
      ['star', 'paper', 'paper', 20, 38, 8],
      ['star', 'paper', 'paper', 79, 42, 6],
    ]),
    'last-four.jpg': drifting(390, 300, 'simple4', 0.25, [
      ['cloud', 'paper', 'paper', 12, 62, 34],
      ['lock', 'gold', 'peach', 50, 43, 44],
      ['cloud', 'paper', 'paper', 90, 58, 40],
      ['star', 'paper', 'paper', 20, 38, 8],
      ['star', 'paper', 'paper', 79, 42, 6],
    ]),
  },
  'images/document-verification': {
    'document-submission-success.png': drifting(200, 200, undefined, 0, [
      ['clipboard', 'periwinkle', 'blue', 46, 50, 78],
      ['check', 'mint', 'mint', 76, 76, 32],
    ]),
    'document-submission-failure.png': drifting(220, 200, undefined, 0, [
      ['clipboard', 'periwinkle', 'blue', 46, 45, 70],
      ['cross', 'rose', 'rose', 74, 68, 29],
    ]),
  },
  support: {
    'question.png': spot('question', 'blue', 'gold', 40),
    'call-us.png': spot('phone', 'mint', 'paper', 40),
    'cashback.png': spot('coin', 'gold', 'gold', 40),
    'my-network.png': spot('people', 'peach', 'periwinkle', 40),
    'help-center.png': spot('question', 'mint', 'gold', 40),
    'msg.png': spot('chat', 'blue', 'periwinkle', 40),
    'privacy-security.png': spot('shield', 'mint', 'mint', 40),
    'seat.png': spot('chair', 'purple', 'gold', 40),
    'past-purchases.png': spot('clipboard', 'periwinkle', 'blue', 40),
    'cart-icon.png': spot('bag', 'rose', 'purple', 40),
    'qr-code.png': spot('qr', 'night', 'paper', 40),
    'voucher.png': spot('ticket', 'night', 'gold', 40),
    'credit-card.png': spot('card', 'blue', 'gold', 40),
  },
  vouchers: {
    'checkmark.png': spot('check', 'mint', 'mint', 40),
    'voucher-banner-1.jpg': scene('ticket', 'rose', 'gold', { theme: 'simple4', width: 160, height: 100 }),
    'voucher-count-banner.jpg': scene('ticket', 'blue', 'gold', {
      theme: 'dual6',
      width: 160,
      height: 100,
    }),
    'no-vouchers.jpg': scene('cloud', 'periwinkle', 'gold', { theme: 'simple2', width: 160, height: 100 }),
  },
  missedEarnings: {
    'connection-issue.png': spot('sorryCloud', 'periwinkle', 'gold', 60),
    'missed-earnings-banner.png': spot('hourglass', 'purple', 'gold', 60),
    'missed-earnings-loading.jpg': scene('hourglass', 'purple', 'gold', {
      theme: 'simple3',
      width: 160,
      height: 100,
    }),
    'benefit-1.png': spot('coin', 'gold', 'gold', 60),
    'benefit-2.png': spot('shield', 'mint', 'mint', 60),
    'benefit-3.png': spot('chart', 'blue', 'gold', 60),
    'benefit-4.png': spot('heart', 'rose', 'rose', 60),
    'shops.png': spot('bag', 'pink', 'purple', 60),
    'food.png': spot('meal', 'mint', 'gold', 60),
    'utilities.png': spot('phone', 'blue', 'sky', 60),
    'travel.png': spot('plane', 'blue', 'gold', 60),
    'services.png': spot('clipboard', 'periwinkle', 'blue', 60),
    'recreation.png': spot('balloon', 'gold', 'pink', 60),
    'earn-per-invite.jpg': scene('people', 'peach', 'periwinkle', {
      theme: 'simple4',
      width: 160,
      height: 100,
    }),
  },
  virtual_card: {
    'floating-1time-card.png': spot('card', 'purple', 'gold', 100),
    'coins-hot-dog.png': spot('coins', 'gold', 'gold', 100),
    'quarlas.png': spot('smilingCloud', 'pink', 'gold', 100),
  },
};
