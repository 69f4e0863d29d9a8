/*
 * Holds the picture, the words and the length of each clip as plain data, from which the build
 * script in the same folder films one MP4 per entry. A key is a path as well as a name:
 * 'gift-cards/how-to-1' becomes how-to-1.mp4 in the folder gift-cards beside the script. Folders
 * are made as needed, so a new clip takes no more than a new entry. After a change here the clip
 * has to be filmed again, and a renamed key leaves the old film where it was, since the script
 * deletes nothing.
 */
import type { Paint } from '../pictures/brush.ts';
import type { Motif } from '../pictures/motifs.ts';

/**
 * What differs from clip to clip. The ground with its clouds and stars, the place of the figure,
 * the font and the ink are the same for all and belong to the build script.
 */
export interface Clip {
  /**
   * The script spreads these three in front of the figure's numbers, so their order counts:
   * 'rocket', 'rose', 'purple' is drawn as 'rocket', 'rose', 'purple', 50, 68, 52.
   */
  motif: [Motif, Paint, Paint];
  /**
   * Written at 32 pixels, and has to fit in one line of 310. A second line would stand at 440 +
   * 43.2 = 483.2, on top of the text, which starts at 482.
   */
  title: string;
  text: string;
  /** A story stays on its last picture; a video of its own has to last. */
  seconds?: number;
}

/** Every clip by the name under which the file storage keeps it, without its ending. */
export const clips: Record<string, Clip> = {
  'articles/boosts': {
    motif: ['rocket', 'rose', 'purple'],
    title: '25% Boosts. Boom.',
    text: 'Put one on your next purchase, and earn more.',
    seconds: 5,
  },
  'articles/parties': {
    motif: ['cake', 'pink', 'gold'],
    title: 'Party time',
    text: 'Shop together: the more people, the more cashback.',
    seconds: 5,
  },
  'campaigns/boosts/ZeltoBoosts-1': {
    motif: ['rocket', 'rose', 'purple'],
    title: 'Meet boosts',
    text: 'More cashback, on top of what you already earn.',
  },
  'campaigns/boosts/ZeltoBoosts-2': {
    motif: ['people', 'peach', 'periwinkle'],
    title: 'Bring a friend',
    text: 'You get a boost when they join.',
  },
  'campaigns/boosts/ZeltoBoosts-3': {
    motif: ['medal', 'gold', 'rose'],
    title: 'Or take a challenge',
    text: 'Some of them pay in boosts.',
  },
  'campaigns/boosts/ZeltoBoosts-4': {
    motif: ['bag', 'pink', 'gold'],
    title: 'Pick a boost store',
    text: 'A small rocket marks the stores where boosts count.',
  },
  'campaigns/boosts/ZeltoBoosts-5': {
    motif: ['card', 'mint', 'gold'],
    title: 'Buy a gift card',
    text: 'Your next boost goes with it by itself.',
  },
  'campaigns/boosts/ZeltoBoosts-6': {
    motif: ['coins', 'gold', 'gold'],
    title: 'That’s all',
    text: 'Enjoy the extra cashback.',
  },
  'campaigns/parties/party-1': {
    motif: ['cake', 'pink', 'gold'],
    title: 'Meet parties',
    text: 'Shop together, and everybody earns more.',
  },
  'campaigns/parties/party-2': {
    motif: ['bell', 'gold', 'rose'],
    title: 'Save your spot',
    text: 'RSVP before the party starts.',
  },
  'campaigns/parties/party-3': {
    motif: ['gift', 'mint', 'gold'],
    title: 'Buy a gift card',
    text: 'You earn at once, and may use it whenever you like.',
  },
  'campaigns/parties/party-4': {
    motif: ['people', 'peach', 'periwinkle'],
    title: 'Reach the goal',
    text: 'When enough of you buy, there is a bonus for all.',
  },
  'campaigns/virtual-cards/card-1': {
    motif: ['card', 'blue', 'gold'],
    title: 'One-time cards',
    text: 'Make one in Zelto for the amount you need.',
  },
  'campaigns/virtual-cards/card-2': {
    motif: ['phone', 'mint', 'gold'],
    title: 'Tap and pay',
    text: 'It pays from your phone’s wallet.',
  },
  'campaigns/virtual-cards/card-3': {
    motif: ['coins', 'gold', 'gold'],
    title: 'Cashback!',
    text: 'In your balance, like that of a gift card.',
  },
  'gift-cards/how-to-1': {
    motif: ['gift', 'mint', 'gold'],
    title: 'Gift cards',
    text: 'How to earn with them.',
  },
  'gift-cards/how-to-2': {
    motif: ['phone', 'blue', 'sky'],
    title: 'Before you pay',
    text: 'Open Zelto and select the store.',
  },
  'gift-cards/how-to-3': {
    motif: ['chart', 'blue', 'gold'],
    title: 'See what you earn',
    text: 'Every store says it before you buy.',
  },
  'gift-cards/how-to-4': {
    motif: ['clipboard', 'periwinkle', 'blue'],
    title: 'Enter your total',
    text: 'The exact amount, after taxes and tip.',
  },
  'gift-cards/how-to-5': {
    motif: ['bank', 'blue', 'gold'],
    title: 'Choose who pays',
    text: 'Your bank, a card or your balance.',
  },
  'gift-cards/how-to-6': {
    motif: ['card', 'mint', 'gold'],
    title: 'Your card is ready',
    text: 'Show its barcode, or type in the number online.',
  },
  'gift-cards/how-to-7': {
    motif: ['wallet', 'mint', 'gold'],
    title: 'Some money left?',
    text: 'It stays on the card for the next time.',
  },
  'gift-cards/how-to-8': {
    motif: ['coins', 'gold', 'gold'],
    title: 'Cashback!',
    text: 'It is in your balance at once.',
  },
  'how-to-pay/how-to-pay': {
    motif: ['wallet', 'mint', 'gold'],
    title: 'Paying with Zelto',
    text: 'Select the store, enter your total, and pay. Your cashback is there at once.',
    seconds: 5,
  },
  'how-to-pay/in-store': {
    motif: ['phone', 'mint', 'gold'],
    title: 'Paying in a store',
    text: 'Open the card and hold its barcode to the scanner.',
    seconds: 5,
  },
  'network/earn-with-friends': {
    motif: ['people', 'peach', 'periwinkle'],
    title: 'Earn together',
    text: 'Invite your friends, and earn every time they pay.',
    seconds: 5,
  },
};
