import { startTransition } from 'react';
import { useSteady } from '@/hooks/generic/useSteady';
import type { TypedAmount } from '@/hooks/limits/typedAmount';
import type { NumpadKey } from './amountText';
import { Numpad, type NumpadProps } from './Numpad';

interface AmountKeysProps extends Omit<NumpadProps, 'externalInput' | 'latestInput' | 'defaultInput'> {
  typed: TypedAmount;
}

/** The keypad of an amount by which a page reckons: the digits follow each key at once, the page when the phone is free. */
export function AmountKeys({ typed, onPress, ...pad }: AmountKeysProps) {
  const latest = useSteady((key: NumpadKey) => {
    const { amount, isTyped } = typed.latest();
    // Only a digit begins anew what nobody has typed.
    return isTyped || !/\d/.test(key) ? amount : '0';
  });
  // The same at every drawing of the page, so that its twelve keys are not drawn anew.
  const press = useSteady((amount: string, isDelete: boolean) =>
    startTransition(() => onPress(amount, isDelete)),
  );
  return <Numpad {...pad} latestInput={latest} onPress={press} />;
}
