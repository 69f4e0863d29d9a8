import { useEffect } from 'react';
import { system } from '@/platform/system';
import { useRoute } from './navigationHooks';
import { useInsteadOfBack } from './useInsteadOfBack';
import { forgetEntry, noteEntry } from './useUnfinished';

/** Asks a member who goes back from a form before what they have typed is lost. Answers with the way back that does not ask. */
export function useAskBeforeLoss(hasTyped: boolean): () => void {
  const { key } = useRoute();
  useEffect(() => (hasTyped ? noteEntry(key) : forgetEntry(key)), [hasTyped]);

  const leave = useInsteadOfBack(hasTyped ? ask : undefined);
  function ask(): void {
    system.dialog('Discard your changes?', 'What you have typed is not saved yet.', [
      { text: 'Keep editing', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: leave },
    ]);
  }
  return leave;
}
