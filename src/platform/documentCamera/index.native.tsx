import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { useImperativeHandle, useRef } from 'react';
import type { DocumentCameraProps } from './types';

/** Enough to read the small print, at a size that travels over a phone network. */
const QUALITY = 0.6;

export function DocumentCamera({ ref, subject, onFailed, style }: DocumentCameraProps) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await camera.current?.takePictureAsync({ base64: true, exif: false, quality: QUALITY });
      // The camera writes a file all the same.
      if (photo?.uri) new File(photo.uri).delete();
      if (!photo?.base64) throw new Error('The camera gave no picture.');
      return photo.base64;
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing={subject === 'face' ? 'front' : 'back'}
      onMountError={onFailed}
      style={style}
    />
  );
}
