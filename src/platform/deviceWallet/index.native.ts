import type { AddToWalletButtonProps, DeviceWallet } from './types';

/**
 * Apple and Google let an app put cards into their wallets only under a contract, and hand out what it takes with it. Until
 * then a phone says that its wallet takes none.
 */
export const deviceWallet: DeviceWallet = {
  isAvailable: async () => false,
  findPass: async () => ({ canAddCard: false }),
  canAddCardToWallet: async () => ({ canAddCard: false }),
  getActiveWalletId: async () => {
    throw new Error('This phone has no wallet that takes our cards.');
  },
  getPasses: async () => undefined,
};

export const AddToWalletButton = (_: AddToWalletButtonProps) => null;
