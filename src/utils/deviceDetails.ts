import { deviceInfo } from '@/platform/deviceInfo';
import { publicIp } from '@/platform/publicIp';
import { updates } from '@/platform/updates';

/** The facts that the backend receives with sign-ins, card reveals and logged errors. */
export interface DeviceDetails {
  deviceId: string;
  interface: 'ANDROID' | 'IOS';
  operationSystem: string;
  device: 'TABLET' | 'MOBILE';
  brand: string;
  model: string;
  osVersion: string;
  network: string;
  ipAddress: string | null;
  macAddress: string | null;
  softwareVersion: string;
}

export const isAndroid = deviceInfo.systemName() === 'Android';

const IP_TIMEOUT_MS = 5000;

async function network() {
  if (await deviceInfo.isEmulator()) return 'DEVOR';
  return deviceInfo.carrier().catch(() => 'ERROR');
}

async function softwareVersion() {
  const label = await updates.installedLabel().catch(() => 'no codepush releases');
  return `${deviceInfo.readableVersion()}${label ?? ''}`;
}

async function deviceFacts(): Promise<DeviceDetails> {
  return {
    deviceId: await deviceInfo.uniqueId(),
    interface: deviceInfo.systemName() === 'Android' ? 'ANDROID' : 'IOS',
    operationSystem: deviceInfo.systemName(),
    device: deviceInfo.isTablet() ? 'TABLET' : 'MOBILE',
    brand: deviceInfo.brand(),
    model: deviceInfo.model(),
    osVersion: deviceInfo.systemVersion(),
    network: await network(),
    ipAddress: await publicIp.v4(IP_TIMEOUT_MS).catch(() => null),
    macAddress: await deviceInfo.macAddress().catch(() => null),
    softwareVersion: await softwareVersion(),
  };
}

/** The same facts under the names that the sign-in portal knows. */
export async function getDeviceV2() {
  const { interface: deviceInterface, operationSystem, device, ...facts } = await deviceFacts();
  return { ...facts, deviceInterface, os: operationSystem, type: device };
}

/** Rejects only when the phone cannot tell its id or whether it is an emulator. */
export async function getDevice(extra: Record<string, unknown> = {}): Promise<DeviceDetails> {
  const { phoneNumberVerified: _, ...details } = { ...(await deviceFacts()), ...extra } as DeviceDetails & {
    phoneNumberVerified?: unknown;
  };
  return details;
}
