import { useSyncExternalStore } from 'react';
import { system } from '@/platform/system';

/** Whether the member has the app in front of them, and not another one. */
export const useIsAppActive = (): boolean => useSyncExternalStore(system.onAppState, system.isActive);
