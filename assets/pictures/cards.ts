import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { type Paint, sparkle } from './brush.ts';
import type { Motif } from './motifs.ts';
import { badge, banner, drifting, type Picture, spot, type ThemeName } from './scenes.ts';

const { functional, gradient: hue } = quarlaPalette;

/** A slide of the carousel on a coloured sky: words stand below it. */
const slide = (items: Parameters<typeof drifting>[4]) => drifting(230, 270, undefined, 0, items);

/** A card in a hand, over a panel whose words stand at its top and whose button stands at its foot. */
const held = (card: Paint, second: Paint) =>
  drifting(350, 397, undefined, 0, [['heldCard', card, second, 50, 64, 58]]);

/** The same hand where a row shows its upper half only. */
const heldCrop = (card: Paint, second: Paint) =>
  drifting(160, 120, undefined, 0, [['heldCard', card, second, 50, 50, 92]]);

/** The face of a card: by default of one that brings no picture of its own. */
function cardFace(
  network = 'Mastercard',
  bank = '',
  [ground, light]: [string, string] = [functional.black_120, functional.black_130],
): Picture {
  const { white } = functional;
  const word = (x: number, y: number, text: string, size: number, anchor: string) =>
    `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="Area-Extrabold" font-size="${size}" fill="${white}">${text}</text>`;
  return {
    width: 255,
    height: 160,
    content:
      `<clipPath id="card"><rect width="255" height="160" rx="12"/></clipPath><g clip-path="url(#card)">` +
      `<rect width="255" height="160" fill="${ground}"/>` +
      `<path d="M150 0h105v160H60z" fill="${light}"/>` +
      sparkle(196, 62, 52, hue.purple_400) +
      sparkle(236, 116, 22, hue.blue_100) +
      `<rect x="20" y="58" width="34" height="26" rx="6" fill="${hue.orange_100}"/></g>` +
      word(20, 36, 'Zelto', 20, 'start') +
      (bank && word(20, 51, bank, 10, 'start')) +
      word(235, 142, network, 13, 'end'),
  };
}

/** Beside what the service would like the member to do: upright, and whole whichever way the card is cut. */
const action = (theme: ThemeName, name: Motif, main: Paint, second: Paint) =>
  drifting(110, 160, theme, 0.2, [[name, main, second, 50, 73, 62]]);

/** One-time cards, cards in the phone's wallet, and the network. */
export const cardPictures: Record<string, Record<string, Picture>> = {
  'images/quarla/link-bank': {
    'digital-wallets.png': slide([
      ['phone', 'blue', 'sky', 46, 58, 84, -6],
      ['card', 'purple', 'gold', 66, 82, 56, 8],
      ['star', 'paper', 'paper', 18, 20, 14],
    ]),
    'flying-1-time-mc.png': slide([
      ['cloud', 'paper', 'paper', 20, 92, 46],
      ['cards', 'purple', 'pink', 52, 52, 88, -10],
      ['cloud', 'paper', 'paper', 78, 96, 56],
      ['star', 'gold', 'paper', 80, 16, 14],
    ]),
    'heart-lock_2_Green.png': slide([
      ['heartLock', 'mint', 'gold', 50, 56, 84],
      ['star', 'paper', 'paper', 16, 24, 14],
      ['star', 'paper', 'paper', 88, 100, 12],
    ]),
    'laptop.png': slide([
      ['laptop', 'night', 'sky', 50, 62, 96],
      ['card', 'rose', 'gold', 74, 36, 40, 14],
      ['star', 'paper', 'paper', 18, 22, 14],
    ]),
    'visa-fill-thumbnail.png': badge('Visa', functional.blue, { width: 29 }),
  },
  'images/quarla/virtual-cards': {
    'master-card.png': cardFace(),
    'virtual-card-ios.png': held('purple', 'gold'),
    'virtual-card-android.png': held('blue', 'gold'),
    'virtual-card-ios-crop.png': heldCrop('purple', 'gold'),
    'virtual-card-android-crop.png': heldCrop('blue', 'gold'),
    'starburst.png': spot('starburst', 'gold', 'pink', 100),
    'digital-wallet.png': spot('wallet', 'purple', 'gold', 40),
    'add-to-g-pay.png': badge('Add to Google Pay', functional.pure_black, {
      width: 220,
      height: 48,
      letters: 16,
    }),
  },
  virtual_card: {
    'mastercard-logo-tm.png': badge('Mastercard', functional.black_130, {
      width: 50,
      height: 31,
      letters: 7,
    }),
    'visa-card-logo.png': badge('Visa', functional.blue, { width: 50, height: 31, letters: 14 }),
  },
  images: {
    // White words stand on both.
    'network_empty_earn.jpg': banner('people', 'peach', 'sky', [hue.blue_100, hue.purple_100], 160),
    'network_empty_how.jpg': banner('ticket', 'rose', 'gold', [hue.purple_100, hue.pink_100], 160),
  },
  // The sandbox's own, which it sends with its offers.
  'wallet-cards': {
    'sutton-visa.png': cardFace('Visa', 'Sutton Bank', [functional.black_130, functional.blue]),
    'cfsb-mastercard.png': cardFace('Mastercard', 'CFSB', [functional.black_130, hue.teal_100]),
  },
  actions: {
    'set-up.png': action('dual3', 'clipboard', 'paper', 'blue'),
    'bank.png': action('dual5', 'bank', 'paper', 'gold'),
    'documents.png': action('dual4', 'shield', 'blue', 'paper'),
    'card.png': action('dual6', 'card', 'purple', 'gold'),
    'time.png': action('dual7', 'hourglass', 'gold', 'paper'),
    'declined.png': action('dual8', 'alert', 'gold', 'paper'),
    'boost.png': action('multi1', 'rocket', 'paper', 'rose'),
  },
  'images/quarla/royalties': { 'cherries.png': spot('cherries', 'rose', 'mint', 40) },
};
