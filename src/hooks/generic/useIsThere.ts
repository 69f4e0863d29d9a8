import { useEffect, useRef } from 'react';

/** Tells work that outlasts the component whether somebody still waits for it. */
export function useIsThere(): () => boolean {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return () => isThere.current;
}
