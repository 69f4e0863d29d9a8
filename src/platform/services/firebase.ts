import { getApps } from '@react-native-firebase/app';
import { sayOff } from './off';

/** The phone starts Firebase by itself when the build holds its configuration files. */
export function hasFirebase(): boolean {
  const on = getApps().length > 0;
  if (!on) sayOff('Firebase', 'its configuration file');
  return on;
}
