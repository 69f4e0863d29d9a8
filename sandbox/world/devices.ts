import type { Domain } from './domain.ts';

export interface DevicesState {
  devices: Device[];
}

declare module './world.ts' {
  interface World extends DevicesState {}
}

export const domain: Domain<DevicesState> = {
  empty: () => ({ devices: [] }),
};

/** What the app says about the phone it runs on. */
export interface DeviceFacts {
  deviceId: string;
  name: string;
}

export function readDevice(details: unknown): DeviceFacts {
  const { deviceId = '', brand = '', model = '' } = (details ?? {}) as Record<string, unknown>;
  return { deviceId: String(deviceId), name: `${brand} ${model}`.trim() };
}

/** A phone that a member has signed in on. */
export interface Device extends DeviceFacts {
  userId: string;
  active: boolean;
  pushToken: string | null;
  softwareVersion: string | null;
  biometrics: boolean;
}

export function findDevice(world: DevicesState, userId: string, deviceId: unknown): Device | undefined {
  return world.devices.find((device) => device.userId === userId && device.deviceId === deviceId);
}

/** Called only when the member has proved on this phone who they are. */
export function rememberDevice(world: DevicesState, userId: string, { deviceId, name }: DeviceFacts): Device {
  const known = findDevice(world, userId, deviceId);
  if (known) {
    known.active = true;
    return known;
  }
  const device = {
    userId,
    deviceId,
    name,
    active: true,
    pushToken: null,
    softwareVersion: null,
    biometrics: false,
  };
  world.devices.push(device);
  return device;
}
