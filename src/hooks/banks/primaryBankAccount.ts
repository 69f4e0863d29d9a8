import type { PaymentMethod } from '@/store/records/funding';
import type { BankLinkResult } from './usePlaid';

/**
 * Which bank account a link makes the primary one: the one that was linked. While the wallet does not hold it yet it
 * is the first that is still connected, checking accounts before savings. A link that yielded nothing changes nothing.
 */
export function primaryAfterLink(
  response: BankLinkResult | undefined,
  accounts: PaymentMethod[],
): PaymentMethod | undefined {
  if (!response?.bankAccountId) return undefined;
  const linked = accounts.find(({ bankAccountId }) => bankAccountId === response.bankAccountId);
  if (linked) return linked;
  const ofKind = (kind: string) => accounts.filter((each) => each.payment_method_sub_type === kind);
  const checking = ofKind('CHECKING');
  return (checking.length > 0 ? checking : ofKind('SAVING')).find((each) => each.bankInstitutionAuthId);
}
