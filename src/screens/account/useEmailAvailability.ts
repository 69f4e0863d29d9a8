import { useEffect, useState } from 'react';
import { checkEmail } from '@/hooks/members/existenceChecks';
import { isEmailAddress } from '@/utils/isEmailAddress';

const PAUSE_MS = 500;

/**
 * Whether the typed address belongs to somebody else. What is known is kept together with its address, so that a
 * late answer says nothing about the text that stands there now.
 */
export function useEmailAvailability(typed: string, ownAddress?: string | null) {
  const address = typed.trim();
  const [known, setKnown] = useState({ address: '', isTaken: false });
  const isForeign = !!ownAddress && address !== ownAddress && isEmailAddress(address);
  const isKnown = known.address === address;

  useEffect(() => {
    if (!isForeign || isKnown) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const isTaken = (await checkEmail(address)) === true;
      if (isCurrent) setKnown({ address, isTaken });
    }, PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [address, isForeign, isKnown]);

  return { isChecking: isForeign && !isKnown, isTaken: isForeign && isKnown && known.isTaken };
}
