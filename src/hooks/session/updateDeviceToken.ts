import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import { generateNotificationToken } from '@/api/notifications';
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

/** Has push messages for the member sent to this phone. */
export async function updateDeviceToken({ deviceToken, userId }: Registration): Promise<void> {
  try {
    const input = deviceToken
      ? { deviceToken, deviceId: await deviceInfo.uniqueId(), ...(userId && { userId }) }
      : await generateNotificationToken({ userId });
    if (!input) return;
    await graphqlClient.mutate({
      mutation: UPDATE_DEVICE_TOKEN,
      variables: withErrorOptions({ input }, { showNotification: false }),
    });
  } catch (error) {
    logError(error, { fileName: 'useAuth', functionName: 'updateDeviceToken' });
  }
}
