import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';
import { sessionReplay } from '@/platform/sessionReplay';
import type { BankLink, BankLinkRequest } from './types';

async function open({ token, onSuccess, onExit }: BankLinkRequest) {
  const session = await createPlaidLinkSession({
    token,
    onSuccess: ({ publicToken }) => onSuccess({ publicToken }),
    onExit: () => onExit(),
    onEvent: () => {},
  });
  await session.open(true);
}

export const bankLink: BankLink = {
  open(request) {
    open(request).catch((error) => {
      sessionReplay.log('error', `The bank's pages did not open: ${error}`);
      request.onExit();
    });
  },
};
