import type { Paint } from './brush.ts';
import type { Motif } from './motifs.ts';
import { drifting, type Picture, panel, spot, stars } from './scenes.ts';

/** A step's picture above its words: one motif and a few sparkles, on whatever ground the step has. */
const step = (name: Motif, main: Paint, second: Paint) =>
  drifting(260, 240, undefined, 0, [
    [name, main, second, 50, 48, 72],
    ['star', 'paper', 'paper', 12, 20, 12],
    ['star', 'gold', 'pink', 90, 70, 10],
  ]);

/** What a level of the reward status gives, over the page's whole width. */
const benefit = (ground: Paint, name: Motif, main: Paint, second: Paint) =>
  panel(350, 310, ground, [[name, main, second, 50, 44, 52]]);

/** The set-up challenge, the reward status and the giveaway. */
export const challengePictures: Record<string, Record<string, Picture>> = {
  'images/challenges': { 'leader_bonus.png': spot('crown', 'gold', 'rose', 82) },
  'images/quarla/challenges/five-dollar': {
    'build-credit.png': drifting(220, 210, undefined, 0, [
      ['chart', 'blue', 'gold', 48, 50, 78],
      ['check', 'mint', 'mint', 84, 74, 26],
      ['star', 'paper', 'paper', 12, 16, 12],
    ]),
    'gift-card.png': spot('card', 'mint', 'gold', 110),
    'globe.png': spot('globe', 'sky', 'mint', 46),
    'coin-benefit.png': spot('coin', 'gold', 'gold', 46),
    'lock-heart.png': spot('heartLock', 'rose', 'gold', 46),
    'dove_qs_1.png': step('dove', 'blue', 'gold'),
    'slingshot.png': step('slingshot', 'peach', 'rose'),
    'tied-card.png': step('cards', 'purple', 'pink'),
    'wallet-2.png': step('wallet', 'mint', 'gold'),
    'space-bg.png': stars(390, 844),
  },
  'images/quarla/illustrations': {
    'cherry-hearts-2.png': drifting(260, 240, undefined, 0, [
      ['cherries', 'rose', 'mint', 50, 48, 70],
      ['heart', 'pink', 'pink', 14, 34, 18, -14],
      ['heart', 'rose', 'rose', 88, 22, 14, 12],
      ['heart', 'pink', 'pink', 90, 70, 18, 10],
    ]),
    'coin-4-2.png': spot('coins', 'gold', 'gold', 80),
    // On a yellow page.
    'hotel-bell-2.png': drifting(260, 240, undefined, 0, [
      ['bell', 'rose', 'purple', 50, 48, 72],
      ['star', 'paper', 'paper', 12, 20, 12],
      ['star', 'paper', 'paper', 90, 70, 10],
    ]),
    // They frame a page, each in its own corner.
    'pinkcloud1-1.png': spot('cloud', 'pink', 'pink', 130),
    'pinkcloud1-2.png': spot('cloud', 'pink', 'pink', 170),
    'pinkcloud1-3.png': spot('cloud', 'pink', 'pink', 110),
    'pinkcloud1-4.png': spot('cloud', 'pink', 'pink', 190),
    'pinkcloud2-1.png': drifting(180, 120, undefined, 0, [
      ['cloud', 'pink', 'pink', 30, 26, 50],
      ['cloud', 'pink', 'pink', 68, 36, 62],
    ]),
  },
  reward_status: {
    'pile-silver.png': spot('pile', 'silver', 'gold', 100),
    'pile-gold.png': spot('pile', 'gold', 'pink', 100),
    'pile-platinum.png': spot('pile', 'platinum', 'gold', 100),
    'coin-silver.png': spot('coin', 'silver', 'silver', 40),
    'coin-gold.png': spot('coin', 'gold', 'gold', 40),
    'coin-platinum.png': spot('coin', 'platinum', 'platinum', 40),
    // The title stands at its lower left.
    'reward-hero.png': drifting(390, 260, 'simple4', 0, [
      ['cloud', 'paper', 'paper', 92, 58, 40],
      ['pile', 'gold', 'paper', 76, 38, 34],
      ['cloud', 'paper', 'paper', 62, 62, 26],
      ['star', 'paper', 'paper', 52, 20, 7],
    ]),
    'royalties.png': benefit('purple', 'crown', 'gold', 'rose'),
    'exclusive-rates.png': benefit('rose', 'tag', 'blue', 'gold'),
    'parties.png': benefit('pink', 'discoBall', 'periwinkle', 'pink'),
    'beta-feature.png': benefit('sky', 'flask', 'pink', 'purple'),
    'boosts.png': benefit('peach', 'rocket', 'rose', 'purple'),
    'cash-bonus.png': benefit('mint', 'cash', 'green', 'mint'),
    'sidekick.png': benefit('periwinkle', 'headset', 'night', 'blue'),
    'uber-credit.png': benefit('gold', 'car', 'night', 'night'),
    'ama.png': benefit('blue', 'chat', 'purple', 'pink'),
    'expanded-features.png': benefit('mint', 'phone', 'blue', 'sky'),
    'checks-2.png': spot('cheque', 'mint', 'gold', 110),
    'giveaway-entry.png': spot('ticket', 'gold', 'gold', 30),
  },
};
