import { BioAuthType } from '@/constants/appEnums';
import { biometrics } from '@/platform/biometrics';
import type { Sensor } from '@/platform/biometrics/types';

export type UsableSensor = Exclude<BioAuthType, 'NONE'>;

/** What the member calls the phone's sensor. */
export const BioAuthTypeMapping = {
  FACE_ID: 'Face ID',
  TOUCH_ID: 'Touch ID',
  BIOMETRICS: 'Biometrics',
} as const satisfies Record<UsableSensor, string>;

const types: Record<Sensor, UsableSensor> = {
  FaceID: BioAuthType.FACE_ID,
  TouchID: BioAuthType.TOUCH_ID,
  Biometrics: BioAuthType.BIOMETRICS,
};

export async function findSensor(): Promise<UsableSensor | undefined> {
  const sensor = await biometrics.sensor();
  return sensor ? types[sensor] : undefined;
}

/** The phone's own question. Rejects when the sensor breaks; a cancel is a plain no. */
export async function askSensor(type: BioAuthType | undefined): Promise<boolean> {
  const subject = type === BioAuthType.FACE_ID ? 'face' : 'fingerprint';
  return (await biometrics.prompt(`Confirm ${subject}`)).success;
}
