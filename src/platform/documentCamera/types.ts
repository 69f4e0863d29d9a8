import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DocumentCameraHandle {
  /** A photograph in Base64, which no file keeps. Rejects when the camera gives none. */
  takePhoto(): Promise<string>;
}

export interface DocumentCameraProps {
  ref: Ref<DocumentCameraHandle>;
  /** A document lies before the phone, a face is behind it. */
  subject: 'document' | 'face';
  /** The camera does not start, or another app has it. */
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}
