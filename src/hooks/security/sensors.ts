import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { BioAuthType, ZeltoNotificationLevel } from '@/constants/appEnums';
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

let lastFound: UsableSensor | undefined;

/** As the phone has said last. What stands on a page by it need not move in when the phone is asked again. */
export const lastSensor = () => lastFound;

export async function findSensor(): Promise<UsableSensor | undefined> {
  const sensor = await biometrics.sensor();
  lastFound = sensor ? types[sensor] : undefined;
  return lastFound;
}

/** The phone's own question. Rejects when the sensor breaks; a cancel is a plain no. */
export async function askSensor(type: BioAuthType | undefined): Promise<boolean> {
  const subject = type === BioAuthType.FACE_ID ? 'face' : 'fingerprint';
  return (await biometrics.prompt(`Confirm ${subject}`)).success;
}

/**
 * The same for whoever has just pressed to use the sensor. After too many wrong tries, or when the member has refused it to the
 * app, the phone shows no question at all: they are told so, and the answer is neither yes nor no.
 */
export async function askSensorOrTell(type: BioAuthType | undefined): Promise<boolean | undefined> {
  try {
    if (!type || type === 'NONE') throw new Error('The phone has no sensor for the app.');
    return await askSensor(type);
  } catch (error) {
    logError(error, { fileName: 'sensors', functionName: 'askSensorOrTell' });
    const name = BioAuthTypeMapping[type && type !== 'NONE' ? type : 'BIOMETRICS'];
    tellFailure(error, {
      level: ZeltoNotificationLevel.WARNING,
      title: `Your phone doesn’t let Zelto use ${name} now.`,
      message: `Lock your phone and open it with its passcode, or allow ${name} for Zelto in its settings. Then try again.`,
    });
    return undefined;
  }
}
