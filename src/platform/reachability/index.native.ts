import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './types';

export const reachability: Reachability = {
  subscribe: (handler) => NetInfo.addEventListener(({ isConnected }) => handler({ connected: isConnected })),
  fetch: async () => ({ connected: (await NetInfo.fetch()).isConnected }),
};
