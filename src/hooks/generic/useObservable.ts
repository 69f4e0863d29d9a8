import { useEffect } from 'react';
import type { Observable } from 'rxjs';

/** Hands every value of a stream to the handler while the component is mounted. */
export function useObservable<Value>(stream: Observable<Value>, handler: (value: Value) => void): void {
  useEffect(() => {
    const subscription = stream.subscribe(handler);
    return () => subscription.unsubscribe();
  }, [stream, handler]);
}
