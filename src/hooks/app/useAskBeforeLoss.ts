import { system } from '@/platform/system';
import { useInsteadOfBack } from './useInsteadOfBack';

/** Asks a member who goes back from a form before what they have typed is lost. Answers with the way back that does not ask. */
export function useAskBeforeLoss(hasTyped: boolean): () => void {
  const leave = useInsteadOfBack(hasTyped ? ask : undefined);
  function ask(): void {
    system.dialog('Discard your changes?', 'What you have typed is not saved yet.', [
      { text: 'Keep editing', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: leave },
    ]);
  }
  return leave;
}
