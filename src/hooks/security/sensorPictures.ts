/*
 * Gives each usable sensor its bundled image, with the fingerprint doubling for BIOMETRICS; the
 * Record type rejects a new sensor that has none.
 */
import type { ImageSourcePropType } from 'react-native';
import type { UsableSensor } from './sensors';

const face = require('../../../assets/images/security/face-id-logo.png') as ImageSourcePropType;
const fingerprint = require('../../../assets/images/security/finger-print-logo.png') as ImageSourcePropType;

export const sensorPictures: Record<UsableSensor, ImageSourcePropType> = {
  FACE_ID: face,
  TOUCH_ID: fingerprint,
  BIOMETRICS: fingerprint,
};
