import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import { generateNotificationToken } from '@/api/notifications';
import { ofSession } from '@/api/sessionState';
import { deviceInfo } from '@/platform/deviceInfo';

export const UPDATE_DEVICE_TOKEN = graphql(`
  mutation updateDeviceToken($input: UpdateDeviceTokenInput!) {
    updateDeviceToken(input: $input) {
      status
    }
  }
`);

interface Registration {
  /** The push service's token, where the caller has just been given one. */
  deviceToken?: string;
  userId?: string | null;
}

/** Whether the backend knows where this member's messages go, or is being told. */
const own = ofSession(() => ({ isDone: false }));

/** Has push messages for the member sent to this phone. */
export async function updateDeviceToken({ deviceToken, userId }: Registration): Promise<void> {
  const registration = own();
  registration.isDone = true;
  try {
    const input = deviceToken
      ? { deviceToken, deviceId: await deviceInfo.uniqueId(), ...(userId && { userId }) }
      : await generateNotificationToken({ userId });
    if (!input) {
      registration.isDone = input === null;
      return;
    }
    await graphqlClient.mutate({
      mutation: UPDATE_DEVICE_TOKEN,
      variables: withErrorOptions({ input }, { showNotification: false }),
    });
  } catch (error) {
    registration.isDone = false;
    logError(error, { fileName: 'useAuth', functionName: 'updateDeviceToken' });
  }
}

/** Phones keep the app for days: what could not be done at the start is made up for. */
export async function makeUpForDeviceToken(userId: string): Promise<void> {
  if (!own().isDone) await updateDeviceToken({ userId });
}
