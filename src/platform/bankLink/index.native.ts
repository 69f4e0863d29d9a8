import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';
import type { BankLink } from './types';

export const bankLink: BankLink = {
  async open({ token, onSuccess, onExit }) {
    const session = await createPlaidLinkSession({
      token,
      onSuccess: ({ publicToken, metadata }) =>
        onSuccess({ publicToken, linkSessionId: metadata.linkSessionId }),
      onExit: ({ error }) => onExit(error && { errorCode: error.errorCode }),
      onEvent: () => {},
    });
    await session.open(true);
  },
};
