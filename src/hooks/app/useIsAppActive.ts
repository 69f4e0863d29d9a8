import { useEffect, useState } from 'react';
import { system } from '@/platform/system';

/** Whether the member has the app in front of them, and not another one. */
export function useIsAppActive(): boolean {
  const [isActive, setIsActive] = useState(true);
  useEffect(() => system.onAppState((state) => setIsActive(state === 'active')), []);
  return isActive;
}
