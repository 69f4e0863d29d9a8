/*
 * Turns the picture of a history row into an image source: what is no string passes as it is, web
 * and data addresses become a uri, and other strings go through base64Image.
 */
import type { ImageProps } from 'react-native';
import type { HistoryPicture } from '@/hooks/wallet/transactionHistory';
import { base64Image } from '@/utils/base64Image';

export type PictureSource = NonNullable<ImageProps['source']>;

/** Banks send their logo itself, everybody else its address. */
export function sourceOf(picture: HistoryPicture | undefined): PictureSource | undefined {
  if (!picture) return undefined;
  if (typeof picture !== 'string') return picture;
  return /^(https?|data):/.test(picture) ? { uri: picture } : (base64Image(picture) ?? undefined);
}
