import { geolocation } from '@/platform/geolocation';
import { logError } from './logger';

export interface DeviceLocation {
  long: string;
  lat: string;
}

const TIMEOUT_MS = 1000;
const OLDEST_FIX_MS = 500_000;

async function locate(highAccuracy: boolean, maximumAgeMs: number): Promise<DeviceLocation> {
  const position = await geolocation.position({ highAccuracy, maximumAgeMs, timeoutMs: TIMEOUT_MS });
  return { long: String(position.longitude), lat: String(position.latitude) };
}

/** Where the phone is, for requests that carry it; nothing when it cannot tell. Never asks for permission. */
export async function getDeviceLocation(): Promise<DeviceLocation | undefined> {
  try {
    return await locate(true, OLDEST_FIX_MS);
  } catch {
    logError('High accuracy gps timed out, this is normal for ios as you can only get once per session');
    return locate(false, 0).catch(() => undefined);
  }
}
