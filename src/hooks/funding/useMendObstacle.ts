import type { Obstacle, PaymentMethod } from '@/store/records/funding';
import { updateACHAddress } from '../addresses/useUserAddress';
import { useNavigation } from '../app/navigationHooks';
import type { ReturnRoute } from '../app/returnRoute';

/** Where a member mends what keeps a source from paying. Nothing where they can do nothing about it. */
export function useMendObstacle(returnRoute?: ReturnRoute) {
  const navigation = useNavigation();
  return (source: PaymentMethod, obstacle: Obstacle | undefined): (() => void) | undefined => {
    if (obstacle === 'NO_ADDRESS') return () => updateACHAddress(source);
    if (obstacle !== 'LOGIN_EXPIRED' && obstacle !== 'LOGIN_BROKEN') return undefined;
    const { bankInstitutionAuthId } = source;
    return () => navigation.navigate('ACHIntroduction', { bankInstitutionAuthId, returnRoute });
  };
}
