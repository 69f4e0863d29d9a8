/*
 * Sends two reports about this phone to the backend for the signed-in member: a device status
 * update and the software version. Both take the user id from the store, do nothing without one,
 * and add the device id to the input of their mutation. Notifications are switched off and errors
 * end in the log, so a caller need not handle a failed report.
 */
import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import { deviceInfo } from '@/platform/deviceInfo';
import { updates } from '@/platform/updates';
import { store } from '@/store/store';

export const UPDATE_DEVICE_STATUS = graphql(`
  mutation updateDeviceStatus($input: UpdateDeviceStatusInput!) {
    updateDeviceStatus(input: $input) {
      status
    }
  }
`);

export const UPDATE_SOFTWARE_VERSION = graphql(`
  mutation updateUserSoftwareVersion($input: UpdateUserSoftwareVersionInput!) {
    updateUserSoftwareVersion(input: $input) {
      version
    }
  }
`);

const fileName = 'useDevice';

/** Keeps the next member's messages off this phone. Logging out goes on whatever becomes of it. */
export async function updateInactiveDeviceStatus(): Promise<void> {
  try {
    // Read before the first await, so a store that is cleared in the meantime cannot empty the
    // input.
    const { userId } = store.getState().user.user;
    if (!userId) return;
    const input = { userId, deviceId: await deviceInfo.uniqueId() };
    await graphqlClient.mutate({
      mutation: UPDATE_DEVICE_STATUS,
      variables: withErrorOptions({ input }, { showNotification: false }),
    });
  } catch (error) {
    logError(error, { fileName, functionName: 'updateInactiveDeviceStatus' });
  }
}

export async function getSoftwareVersion(): Promise<string> {
  try {
    // A version of 5.2.0 with a label of v3 gives 5.2.0v3; a null label adds nothing.
    return `${deviceInfo.readableVersion()}${(await updates.installedLabel()) ?? ''}`;
  } catch (error) {
    logError(error, { fileName, functionName: 'getSoftwareVersion' });
    // When the label cannot be read, the plain version is still an answer, and
    // updateSoftwareVersion can send it.
    return deviceInfo.readableVersion();
  }
}

export async function updateSoftwareVersion(): Promise<void> {
  try {
    const { userId } = store.getState().user.user;
    if (!userId) return;
    // The two awaits run one after the other; the array only gathers their results.
    const [deviceId, softwareVersion] = [await deviceInfo.uniqueId(), await getSoftwareVersion()];
    await graphqlClient.mutate({
      mutation: UPDATE_SOFTWARE_VERSION,
      variables: withErrorOptions(
        { input: { userId, deviceId, softwareVersion } },
        { showNotification: false },
      ),
    });
  } catch (error) {
    logError(error, { fileName, functionName: 'updateSoftwareVersion' });
  }
}

/**
 * Built once for the module, so useDevice returns the same object on each render and is stable in
 * dependency lists.
 */
const operations = { updateInactiveDeviceStatus, getSoftwareVersion, updateSoftwareVersion };

/** What the backend knows of this phone. */
export const useDevice = () => operations;
