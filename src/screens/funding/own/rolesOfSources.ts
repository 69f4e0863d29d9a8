/*
 * Works out which of the member's own funding sources may be offered for a role, and in what
 * order. A role names its groups in order, each group is filtered out of one of the three lists by
 * sub type, and the results are joined. The source that holds the role then moves to the front.
 */
import type { PaymentPreferenceOption } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';

export interface OwnSources {
  achAccounts: PaymentMethod[];
  bankCards: PaymentMethod[];
  paypalAccounts: PaymentMethod[];
}

type Group = 'checking' | 'savings' | 'debit' | 'credit' | 'paypal';

/** Who may play a role, in the order in which they are offered. */
const offered: Record<PaymentPreferenceOption, Group[]> = {
  PRIMARY: ['checking', 'savings'],
  ONE_TIME_CARDS: ['checking', 'savings'],
  DEPOSITS: ['checking', 'savings', 'debit'],
  GIFT_CARDS: ['checking', 'savings', 'debit', 'credit', 'paypal'],
  BACKUP: ['credit', 'debit'],
};

/** The backend need not say of which kind an account or a card is. */
function inGroup(group: Group, { achAccounts, bankCards, paypalAccounts }: OwnSources): PaymentMethod[] {
  const ofKind = (sources: PaymentMethod[], kind: string) =>
    sources.filter((source) => source.payment_method_sub_type === kind);
  // A source without a sub type matches none of the excluded kinds and is kept, so an unlabelled
  // account counts as checking and an unlabelled card as debit. PREPAID cards fall into no group.
  const notOfKind = (sources: PaymentMethod[], ...kinds: string[]) =>
    sources.filter(({ payment_method_sub_type: kind }) => !kinds.includes(kind ?? ''));
  switch (group) {
    case 'checking':
      return notOfKind(achAccounts, 'SAVING');
    case 'savings':
      return ofKind(achAccounts, 'SAVING');
    case 'debit':
      return notOfKind(bankCards, 'CREDIT', 'PREPAID');
    case 'credit':
      return ofKind(bankCards, 'CREDIT');
    case 'paypal':
      return paypalAccounts;
  }
}

/** Whoever has the role comes first. */
function listed(groups: Group[], sources: OwnSources, holderId?: string | null): PaymentMethod[] {
  const all = groups.flatMap((group) => inGroup(group, sources));
  // A source without an id must not count as the holder, or it would match whenever nobody holds
  // the role.
  const isHolder = ({ id }: PaymentMethod) => !!id && id === holderId;
  return [...all.filter(isHolder), ...all.filter((source) => !isHolder(source))];
}

export const sourcesFor = (role: PaymentPreferenceOption, sources: OwnSources, holderId?: string | null) =>
  listed(offered[role], sources, holderId);
