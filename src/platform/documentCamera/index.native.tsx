import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { useImperativeHandle, useRef, useState } from 'react';
import { inTime } from '../services/inTime';
import type { DocumentCameraProps } from './types';

/** Enough to read the small print, at a size that travels over a phone network. */
const QUALITY = 0.6;

/** Android leaves the call without an answer when the camera stops meanwhile. */
const LONGEST_MS = 20_000;

/** A promise that is kept from outside. */
function createSignal() {
  let give = () => {};
  const given = new Promise<void>((resolve) => {
    give = resolve;
  });
  return { given, give };
}

async function photograph(camera: CameraView | null): Promise<string> {
  const photo = await camera?.takePictureAsync({ base64: true, exif: false, quality: QUALITY });
  // The camera writes a file all the same.
  if (photo?.uri) new File(photo.uri).delete();
  if (!photo?.base64) throw new Error('The camera gave no picture.');
  return photo.base64;
}

export function DocumentCamera({ ref, subject, onFailed, style }: DocumentCameraProps) {
  const camera = useRef<CameraView>(null);
  const [start] = useState(createSignal);

  useImperativeHandle(ref, () => ({
    // Neither phone takes a picture before its camera has started.
    takePhoto: () =>
      inTime(
        start.given.then(() => photograph(camera.current)),
        LONGEST_MS,
        'The camera gave no picture in time.',
      ),
  }));

  return (
    <CameraView
      ref={camera}
      facing={subject === 'face' ? 'front' : 'back'}
      onCameraReady={start.give}
      onMountError={onFailed}
      style={style}
    />
  );
}
