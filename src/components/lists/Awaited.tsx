import { type ReactNode, useEffect, useState } from 'react';
import { LONG_MS } from '@/hooks/generic/useBriefWait';
import { TryAgain } from './NotLoaded';

interface AwaitedProps {
  onRetry?: () => void;
  /** Keeps the place of what will come. */
  children?: ReactNode;
}

/**
 * Of a server that has trouble the app goes on asking for most of a minute. Whoever waits is told so after a few seconds, and
 * can ask at once.
 */
export function Awaited({ onRetry, children }: AwaitedProps) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (isLong) return;
    const pause = setTimeout(() => setIsLong(true), LONG_MS);
    return () => clearTimeout(pause);
  }, [isLong]);
  const retry = () => {
    setIsLong(false);
    onRetry?.();
  };
  return (
    <>
      {isLong && onRetry ? <TryAgain text="This is taking longer than usual." onRetry={retry} /> : null}
      {children}
    </>
  );
}
