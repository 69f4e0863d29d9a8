import { drifting, type Picture, spot } from './scenes.ts';

/** What parties show, mostly on dark pages. Other pages borrow the gift card and the coins. */
export const partyPictures: Record<string, Record<string, Picture>> = {
  'images/quarla/illustrations': {
    'zelto-parties-cropped.png': drifting(100, 105, undefined, 0, [
      ['balloon', 'gold', 'blue', 24, 30, 52, -6],
      ['cake', 'pink', 'gold', 60, 62, 78],
      ['star', 'gold', 'pink', 86, 14, 18],
    ]),
    'discoball.png': spot('discoBall', 'periwinkle', 'pink', 120),
    'gc15.png': spot('card', 'mint', 'gold', 70),
    'coin-5.png': spot('coin', 'gold', 'gold', 70),
    'coin-7.png': spot('coins', 'gold', 'gold', 70),
    'medal-pg1.png': spot('rosette', 'blue', 'rose', 70),
    'Medal1.png': spot('medal', 'gold', 'rose', 240),
    'Target.png': spot('target', 'rose', 'blue', 40),
    'lock.png': spot('lock', 'periwinkle', 'gold', 70),
    'balloon-dog.png': spot('balloonDog', 'pink', 'pink', 70),
    'cherries-3.png': spot('cherries', 'rose', 'mint', 70),
    'Ice-creambowl-silver.png': spot('iceCreamBowl', 'silver', 'pink', 80),
  },
};
