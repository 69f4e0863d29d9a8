import { useEffect, useEffectEvent } from 'react';
import { isGoingBack } from './closePages';
import { useNavigation } from './navigationHooks';

/** As long as there is something, a member who goes back does that instead, whichever way they take. */
export function useInsteadOfBack(instead: (() => void) | undefined): void {
  const navigation = useNavigation();

  const onRemove = useEffectEvent((event: Parameters<typeof isGoingBack>[0] & { preventDefault(): void }) => {
    if (!instead || !isGoingBack(event)) return;
    event.preventDefault();
    instead();
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => onRemove(event)), [navigation]);
}
