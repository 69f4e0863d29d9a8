import { useEffect, useEffectEvent, useRef } from 'react';
import { isGoingBack } from './closePages';
import { useNavigation } from './navigationHooks';

/**
 * As long as there is something, a member who goes back does that instead, whichever way they take. Answers with the way back
 * for whoever may leave all the same.
 */
export function useInsteadOfBack(instead: (() => void) | undefined): () => void {
  const navigation = useNavigation();
  const mayLeave = useRef(false);

  const onRemove = useEffectEvent((event: Parameters<typeof isGoingBack>[0] & { preventDefault(): void }) => {
    if (!instead || mayLeave.current || !isGoingBack(event)) return;
    event.preventDefault();
    instead();
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => onRemove(event)), [navigation]);

  return () => {
    mayLeave.current = true;
    navigation.goBack();
  };
}
