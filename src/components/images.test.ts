/*
 * Checks the picture tables as a whole; importing them already fails if a required file is
 * missing.
 */
import { icons } from './icons/icons';
import { images } from './images';
import { legacyImages } from './legacyImages';

it('names only files that exist, and shares the icons with their own index', () => {
  // Icons and hero images hold drawings, not only picture sources, so they stay out of the count.
  const bitmaps = Object.entries(images).filter(
    ([family]) => !['icons', 'heroImages', 'maximizeImages'].includes(family),
  );
  const pictures = bitmaps.flatMap(([, members]) => Object.values(members));
  // Requiring one file twice gives the same value, so a picture listed under two names makes the
  // set smaller than the list.
  expect(new Set(pictures).size).toBe(pictures.length);
  expect(images.icons).toBe(icons);
  expect(icons.Timer).toBe(icons.otherIcons.Timer);
  expect(legacyImages.missedEarnings.opt.benefits).toHaveLength(4);
  expect(legacyImages.earnRotatingImages).toHaveLength(5);
});
