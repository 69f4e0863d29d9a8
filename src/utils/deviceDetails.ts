import { deviceInfo } from '@/platform/deviceInfo';
import { publicIp } from '@/platform/publicIp';
import { reachability } from '@/platform/reachability';
import { system } from '@/platform/system';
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

const ASK_AGAIN_AFTER_MS = 60_000;

let address: { answer: Promise<string | null>; endsAt: number } | undefined;
let knownNetwork: string | undefined;
let isWatching = false;

function watchNetwork(): void {
  isWatching = true;
  reachability.subscribe(({ network }) => {
    // The first report tells of the network in which the address has just been asked for.
    if (knownNetwork && network !== knownNetwork) address = undefined;
    knownNetwork = network;
  });
  let wasAway = false;
  system.onAppState((state) => {
    // One Wi-Fi looks like the other, and whoever was away may be in the next one.
    if (state === 'active' && wasAway) address = undefined;
    if (state !== 'inactive') wasAway = state === 'background';
  });
}

/**
 * An outside service tells it, for which every log line and sign-in would wait: it is asked once, and anew in another
 * network. Where it does not answer, it is left alone for a while.
 */
function ownAddress(): Promise<string | null> {
  if (!isWatching) watchNetwork();
  if (address && Date.now() < address.endsAt) return address.answer;
  const asked = { answer: publicIp.v4(IP_TIMEOUT_MS).catch(() => null), endsAt: Number.POSITIVE_INFINITY };
  void asked.answer.then((found) => {
    if (!found) asked.endsAt = Date.now() + ASK_AGAIN_AFTER_MS;
  });
  address = asked;
  return asked.answer;
}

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
    ipAddress: await ownAddress(),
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
