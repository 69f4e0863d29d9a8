import { createPlaidIdentityVerificationSession, createPlaidLinkSession } from 'react-native-plaid-link-sdk';
import { inTime } from '../services/inTime';
import { keepRunning } from '../updates/holds';
import type { BankLink } from './types';

/** The library does not answer when the pages never load. */
const LONGEST_LOADING_MS = 30_000;

export const bankLink: BankLink = {
  async open({ token, isIdentityCheck, onSuccess, onExit }) {
    const endHold = keepRunning();
    let isOpen = false;
    let refuse: (error: Error) => void = () => {};
    const refused = new Promise<never>((_, reject) => {
      refuse = reject;
    });
    // Identity checks do not report that they have loaded, and the other kind waits for that.
    const create = isIdentityCheck ? createPlaidIdentityVerificationSession : createPlaidLinkSession;
    const created = create({
      token,
      onSuccess({ publicToken, metadata }) {
        endHold();
        onSuccess({ publicToken, linkSessionId: metadata.linkSessionId });
      },
      onExit({ error }) {
        endHold();
        // The error is there, and empty, when the member has closed the pages.
        const errorCode = error?.errorCode;
        if (isOpen) onExit(errorCode ? { errorCode } : undefined);
        else refuse(new Error(`The bank’s pages ended before they had opened: ${errorCode}`));
      },
      onEvent: () => {},
    });
    try {
      const loaded = Promise.race([created, refused]);
      const session = await inTime(loaded, LONGEST_LOADING_MS, 'The bank’s pages did not load in time.');
      isOpen = true;
      await session.open(true);
    } catch (error) {
      endHold();
      throw error;
    }
  },
};
