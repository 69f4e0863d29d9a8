import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Reachability } from './types';

let isConfigured = false;

/** Only whether there is a connection counts. Else the library asks a host of its own every few seconds how far it leads. */
function netInfo() {
  if (!isConfigured) NetInfo.configure({ reachabilityShouldRun: () => false });
  isConfigured = true;
  return NetInfo;
}

const told = ({ isConnected, type }: NetInfoState) => ({ connected: isConnected, network: type });

export const reachability: Reachability = {
  subscribe: (handler) => netInfo().addEventListener((state) => handler(told(state))),
  fetch: async () => told(await netInfo().fetch()),
};
