import { Refusal } from '../refusal.ts';
import { type Device, findDevice, rememberDevice } from '../world/devices.ts';
import { requireSelf } from '../world/ownership.ts';
import { endSession } from '../world/sessions.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

export const devices: Resolvers = {
  Mutation: {
    updateDeviceToken: (_, { input }, context) => {
      const device = ownDevice(context, input);
      device.pushToken = input.deviceToken;
      device.active = true;
      return { status: 'ACTIVE' };
    },
    /** The app sends this when the member logs out. */
    updateDeviceStatus: (_, { input }, context) => {
      const device = ownDevice(context, input);
      device.active = false;
      device.pushToken = null;
      endSession(context.world, context.session);
      return { status: 'INACTIVE' };
    },
    updateUserSoftwareVersion: (_, { input }, context) => {
      const device = ownDevice(context, input);
      device.softwareVersion = input.softwareVersion;
      return { version: input.softwareVersion };
    },
  },
};

/** A phone that the member signed in on; the one of this session counts as such. */
function ownDevice({ world, member, session }: GraphqlContext, input: Record<string, unknown>): Device {
  if (input.userId != null) requireSelf(member, input.userId);
  const known = findDevice(world, member.userId, input.deviceId);
  if (known) return known;
  // A session that a test opened names no phone.
  if (session.deviceId && session.deviceId !== input.deviceId) throw new Refusal(404, 'Unknown device.');
  return rememberDevice(world, member.userId, { deviceId: String(input.deviceId), name: '' });
}
