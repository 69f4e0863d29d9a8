/*
 * Plays the camera with drawings: one SVG function feeds both the preview and the photograph. The
 * preview shows the subject sharp, while `takePhoto` first asks what the photograph should show.
 * The answer then picks the drawing and the blur, or makes the call reject.
 */
import { useImperativeHandle } from 'react';
import { Image } from 'react-native';
import { ask } from '../standIns/ask';
import type { DocumentCameraProps } from './types';

/**
 * The keys `document` and `face` have to match the values of `subject`, and each key also ends up
 * as the description inside its picture. The shapes are placed for a view box of 320 by 264.
 */
const drawings = {
  document:
    '<rect x="30" y="50" width="260" height="164" rx="14" fill="#dfe9f5"/><rect x="50" y="84" width="72" height="92" rx="8" fill="#9db4d0"/>' +
    '<circle cx="86" cy="118" r="18" fill="#f3d9c4"/><path d="M58 176a28 28 0 0 1 56 0z" fill="#50648a"/>' +
    '<path d="M142 96h120M142 122h90M142 148h104M142 174h60" stroke="#50648a" stroke-width="8" stroke-linecap="round"/>',
  face:
    '<circle cx="160" cy="118" r="66" fill="#f3d9c4"/><path d="M94 108a66 66 0 0 1 132 0c-30-22-102-22-132 0z" fill="#5b4334"/>' +
    '<circle cx="138" cy="122" r="6"/><circle cx="182" cy="122" r="6"/><path d="M138 148q22 18 44 0" fill="none" stroke="#000" stroke-width="5" stroke-linecap="round"/>' +
    '<path d="M70 264a90 74 0 0 1 180 0z" fill="#50648a"/>',
  nothing: '<circle cx="160" cy="132" r="70" fill="#bbb"/>',
};

/** What lies before the camera is written into the drawing: the sandbox looks at it. */
function draw(seen: keyof typeof drawings, isBlurred = false): string {
  // A blurred face keeps "face" as its description and differs from the sharp one only by this
  // filter, so both facts can be read from the text of the picture.
  const blur = isBlurred ? '<filter id="b"><feGaussianBlur stdDeviation="9"/></filter>' : '';
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 264"><desc>${seen}</desc>${blur}` +
    `<rect width="320" height="264" fill="#8a8f98"/><g${isBlurred ? ' filter="url(#b)"' : ''}>${drawings[seen]}</g></svg>`
  );
}

/** Shows a drawn document or face. Whoever presses the shutter decides what the photograph shows. */
export function DocumentCamera({ ref, subject, style }: DocumentCameraProps) {
  // Without a dependency list the handle is renewed after each render, so `takePhoto` works with
  // the current subject.
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const answer = await ask({
        facility: 'documentCamera',
        isInApp: true,
        title: 'What does the photo show?',
        choices: [
          { answer: 'sharp', label: subject === 'face' ? 'The face, sharp' : 'The document, sharp' },
          { answer: 'blurred', label: 'The same, blurred' },
          { answer: 'nothing', label: 'Something else' },
          { answer: 'fail', label: 'Let the camera fail', destructive: true },
        ],
      });
      // The same message as on a phone whose camera returns no picture, so callers meet one
      // failure on both.
      if (answer === 'fail') throw new Error('The camera gave no picture.');
      // For a face, "blurred" leads to `draw('face', true)` and "nothing" to `draw('nothing',
      // false)`. `btoa` throws on characters above U+00FF, so the drawings must stay within that
      // range. The result is bare Base64 without a data prefix.
      return btoa(draw(answer === 'nothing' ? 'nothing' : subject, answer === 'blurred'));
    },
  }));

  // The colours contain "#", which would begin a fragment and cut the address short, hence the
  // encoding.
  return (
    <Image
      role="img"
      aria-label={subject === 'face' ? 'A face' : 'An identity document'}
      resizeMode="cover"
      source={{ uri: `data:image/svg+xml,${encodeURIComponent(draw(subject))}` }}
      style={style as never}
    />
  );
}
