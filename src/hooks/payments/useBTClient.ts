import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { forceLogout } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { ClientError, FetchError } from '@/errors';
import { paymentGateway } from '@/platform/paymentGateway';

/** Prepares the payment gateway for the member. Never rejects. */
async function setupBTClientToken(): Promise<void> {
  const token = await getToken();
  try {
    const { clientToken } = await memberRequest<{ clientToken?: string }>(
      '/gateway/braintree/getBTClientToken',
    );
    if (!clientToken) throw new ClientError('Cannot get BT-client token');
    await paymentGateway.setup(clientToken);
  } catch (error) {
    if (error instanceof FetchError && error.status_code === 401) {
      // A visitor has no session to lose: a logout would throw them off the page that their invitation opened.
      if (token) forceLogout();
      return;
    }
    parseError(error, { loggerDetails: { fileName: 'useBTClient', functionName: 'useBTClient' } });
  }
}

const operations = { setupBTClientToken };

/** The payment gateway: what it needs before a member can pay through it. */
export const useBTClient = () => operations;
