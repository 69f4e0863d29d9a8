import { useCallback, useEffect, useRef } from 'react';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { useFocusEffect } from '../app/navigationHooks';
import { useOneAtATime } from '../generic/useOneAtATime';
import { heldPin } from '../security/heldToken';
import { useHaltNotice } from '../virtualCards/useHaltNotice';

export interface PinReturn {
  /** Opens once the PIN is known, with all that is here. */
  route: RouteName;
  screen?: RouteName;
}

/**
 * Does something with the PIN that the member typed last, as long as it counts. Without one they type it first, or choose it, and
 * what they had pressed goes on by itself when they come back with it. Whoever turns back there has changed their mind. Another
 * press does nothing before `act` is over.
 */
export function useWalletPin<Press>(
  pinReturn: PinReturn,
  act: (press: Press, pin: string) => Promise<unknown>,
) {
  const [, runAlone] = useOneAtATime();
  const waiting = useRef<{ press: Press }>(undefined);
  const tellIfHalted = useHaltNotice();

  async function start(press: Press): Promise<void> {
    if (await tellIfHalted()) return;
    const pin = heldPin();
    if (pin) {
      void runAlone(() => act(press, pin));
      return;
    }
    waiting.current = { press };
    if (store.getState().user.user.hasPinCode)
      void NavigationService.navigate('CheckPinVirtualCard', pinReturn);
    else void NavigationService.navigate('CreatePin');
  }

  const latest = useRef(start);
  useEffect(() => {
    latest.current = start;
  });
  useFocusEffect(
    useCallback(() => {
      const pressed = waiting.current;
      waiting.current = undefined;
      if (pressed && heldPin()) void latest.current(pressed.press);
    }, []),
  );
  return start;
}
