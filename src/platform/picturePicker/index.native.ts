import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { keepRunningDuring } from '../updates/holds';
import type { PicturePicker } from './types';

/** More than any screen shows of a portrait, and little enough for the memory of an old phone. */
const LARGEST = 2048;

const jpeg = { format: SaveFormat.JPEG, compress: 0.9 };

export const picturePicker: PicturePicker = {
  async pick() {
    const { assets } = await keepRunningDuring(() =>
      launchImageLibraryAsync({ mediaTypes: ['images'], exif: false }),
    );
    const uri = assets?.[0]?.uri;
    if (!uri) return null;
    // Cameras note beside the pixels how they held the picture. This turns the pixels, so that sizes mean what is seen.
    const upright = await ImageManipulator.manipulate(uri, {
      maxWidth: LARGEST,
      maxHeight: LARGEST,
    }).renderAsync();
    return upright.saveAsync(jpeg);
  },
  async cut({ uri }, area, side, name) {
    const square = await ImageManipulator.manipulate(uri)
      .crop(area)
      .resize({ width: side, height: side })
      .renderAsync();
    const { uri: file } = await square.saveAsync(jpeg);
    // React Native's requests, which the app sends, read what a form holds by its address alone.
    return { name, type: 'image/jpeg', uri: file } as unknown as Blob;
  },
};
