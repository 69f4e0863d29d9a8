import { startTransition } from 'react';
import { useSteady } from '@/hooks/generic/useSteady';
import { type TypedAmount, useDigits } from '@/hooks/limits/typedAmount';
import { Numpad, type NumpadProps } from './Numpad';

interface AmountKeysProps extends Omit<NumpadProps, 'externalInput' | 'defaultInput'> {
  typed: TypedAmount;
}

/** The keypad of an amount by which a page reckons: the digits follow each key at once, the page when the phone is free. */
export function AmountKeys({ typed, onPress, ...pad }: AmountKeysProps) {
  const input = useDigits(typed, '');
  // The same at every drawing of the page, so that its twelve keys are not drawn anew.
  const press = useSteady((amount: string, isDelete: boolean) =>
    startTransition(() => onPress(amount, isDelete)),
  );
  return <Numpad {...pad} externalInput={{ input }} onPress={press} />;
}
