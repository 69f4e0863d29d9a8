/*
 * Prepares a bank link and then opens the linking page, with a flag that tells when this is under
 * way.
 */
import { useState } from 'react';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { initUserBankLink } from '@/hooks/banks/bankData';
import type { ACHLinkPlaidParams } from './ACHLinkPlaid';

/** Begins to link a bank from one of the introductions. */
export function useLinkStart(
  params: Pick<ACHLinkPlaidParams, 'bankInstitutionAuthId' | 'returnRoute' | 'nextRoute'>,
) {
  const navigation = useNavigation();
  const [isStarting, setIsStarting] = useState(false);

  async function navigateToLinking() {
    setIsStarting(true);
    await initUserBankLink();
    // The member may have left during the call, and navigating then would pull them off another
    // page.
    if (navigation.isFocused()) navigation.navigate('ACHLinkPlaid', params);
    setIsStarting(false);
  }

  return { isStarting, navigateToLinking };
}
