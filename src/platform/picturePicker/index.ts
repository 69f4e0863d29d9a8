/*
 * Picks and crops pictures with the means of a browser: a file input for the choice and a canvas
 * for the cut. `pick` returns an object URL with the picture's size, and `cut` loads that URL
 * again to draw a part of it. Without a page, a script decides what is picked and the cut is a
 * fixed handful of bytes.
 */
import { coverApp } from '../standIns/outside';
import { takeScripted } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { PickedPicture, PicturePicker } from './types';

function chooseFile(): Promise<File | undefined> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.addEventListener('change', () => resolve(input.files?.[0]));
    // Without this the promise would stay open when the member closes the dialog, and `pick` would
    // never return.
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });
}

/** Rejects for a file that is no picture, whatever its name says. */
async function loaded(uri: string): Promise<HTMLImageElement> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  return picture;
}

/** What a test without a page picks. Its bytes begin as those of a JPEG do. */
const blank: PickedPicture = { uri: 'blank.jpg', width: 600, height: 400 };
const blankBytes = new Uint8Array([0xff, 0xd8, 0xff, 0xe0, 0, 0, 0, 0, 0, 0, 0, 0]);

export const picturePicker: PicturePicker = {
  async pick() {
    if (!hasPage) {
      const answer = takeScripted('picturePicker');
      if (answer === 'fail') throw new Error('The picture cannot be read.');
      return answer === 'succeed' ? blank : null;
    }
    const file = await coverApp(chooseFile);
    if (!file) return null;
    const uri = URL.createObjectURL(file);
    try {
      const { naturalWidth: width, naturalHeight: height } = await loaded(uri);
      return { uri, width, height };
    } catch (error) {
      // An object URL holds its file in memory until revoked. It is given up only on failure,
      // because after success `cut` still reads from it.
      URL.revokeObjectURL(uri);
      throw error;
    }
  },
  async cut({ uri }, { originX, originY, width, height }, side, name) {
    const type = 'image/jpeg';
    if (!hasPage) return new File([blankBytes], name, { type });
    const canvas = document.createElement('canvas');
    canvas.width = side;
    canvas.height = side;
    const picture = await loaded(uri);
    // Scales the area to fill the square: 300 by 300 pixels from (150, 50) with a `side` of 100
    // land at (0, 0), 100 by 100.
    canvas.getContext('2d')?.drawImage(picture, originX, originY, width, height, 0, 0, side, side);
    const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.9));
    if (!blob) throw new Error('The browser could not encode the picture.');
    return new File([blob], name, { type });
  },
};
