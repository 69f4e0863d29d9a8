import { useSyncExternalStore } from 'react';
import type { WayOn } from '@/hooks/limits/typedAmount';
import { MainButton } from '../buttons/MainButton';
import type { RoundedButtonProps } from '../buttons/RoundedButton';

type WayOnButtonProps = WayOn & Omit<RoundedButtonProps, keyof WayOn>;

/**
 * Leads on from a typed amount. While the page still holds what was there before the last key, it takes the press all the
 * same. It lights up only once the page has judged the amount: else it would flash with each key of one that cannot be sent.
 */
export function WayOnButton({ typed, isAhead, disabled, ...button }: WayOnButtonProps) {
  // At once: on a slow phone a later drawing misses the tap that follows the key. Only the first key of an amount draws it.
  const isUnjudged = useSyncExternalStore(typed.subscribe, () => disabled && isAhead());
  return <MainButton theme="multi2" {...button} disabled={disabled && !isUnjudged} isDimmed={disabled} />;
}
