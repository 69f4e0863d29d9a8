import { isKnownOffline } from '@/api/askAgain';
import { parseError } from '@/api/parseError';
import { ClientError } from '@/errors';
import { renewBalance } from '../wallet/useBalance';

/** While the phone knows that it is offline no payment leaves it: nobody need wonder what has become of one. */
export function requireLine(): void {
  if (!isKnownOffline()) return;
  // Phones can be wrong about it: an answer to this tells.
  void renewBalance();
  const error = new ClientError(
    'Nothing was sent just now. Please confirm it again once you’re back online.',
    {
      user_friendly: true,
      notification_details: { title: 'You’re offline.' },
    },
  );
  parseError(error, { loggerDetails: { fileName: 'requireLine', functionName: 'requireLine' } });
  throw error;
}
