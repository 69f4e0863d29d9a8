import { useEffect, useState } from 'react';

const PAUSE_MS = 500;

/**
 * Whether the typed name belongs to somebody else. What is known is kept together with its name, so that a late answer says
 * nothing about the text that stands there now.
 */
export function useUsernameAvailability(
  typed: string,
  ownName: string | undefined,
  ask: (username: string) => Promise<boolean | undefined>,
) {
  const username = typed.trim();
  const [known, setKnown] = useState({ username: '', isTaken: false });
  const isForeign = !!ownName && !!username && username !== ownName;
  const isKnown = known.username === username;

  useEffect(() => {
    if (!isForeign || isKnown) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const isTaken = (await ask(username)) === true;
      if (isCurrent) setKnown({ username, isTaken });
    }, PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [username, isForeign, isKnown]);

  return { isChecking: isForeign && !isKnown, isTaken: isForeign && isKnown && known.isTaken };
}
