/*
 * Checks which square of a picture is kept for a given zoom and drag, and that it never reaches
 * past the picture's edges.
 */
import { cropSquare } from './cropSquare';

const wide = { width: 600, height: 400 };
const side = 200;

test.each([
  ['the middle of it', wide, { zoom: 1, x: 0, y: 0 }, [100, 0, 400]],
  ['its left end, however far it is dragged', wide, { zoom: 1, x: 900, y: 900 }, [0, 0, 400]],
  ['its right end', wide, { zoom: 1, x: -50, y: 0 }, [200, 0, 400]],
  ['a quarter of its height', wide, { zoom: 4, x: 0, y: 0 }, [250, 150, 100]],
  ['a whole square', { width: 333, height: 333 }, { zoom: 1, x: 0, y: 0 }, [0, 0, 333]],
  [
    'whole pixels inside an odd one',
    { width: 301, height: 1001 },
    { zoom: 1.7, x: -999, y: -999 },
    [124, 824, 177],
  ],
])('of a picture %s is kept', (_name, picture, placed, [originX, originY, length]) => {
  // For zoom 4 the 600 by 400 picture is shown as 1200 by 800 points, half a pixel to the point:
  // 200 points become 100 pixels, starting at 250 and 150.
  const square = cropSquare(picture, { side, ...placed });
  expect(square).toEqual({ originX, originY, width: length, height: length });
  expect(square.originX + square.width).toBeLessThanOrEqual(picture.width);
  expect(square.originY + square.height).toBeLessThanOrEqual(picture.height);
});
