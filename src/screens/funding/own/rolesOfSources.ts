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

function inGroup(group: Group, { achAccounts, bankCards, paypalAccounts }: OwnSources): PaymentMethod[] {
  const ofKind = (sources: PaymentMethod[], kind: string) =>
    sources.filter((source) => source.payment_method_sub_type === kind);
  switch (group) {
    case 'checking':
      return ofKind(achAccounts, 'CHECKING');
    case 'savings':
      return ofKind(achAccounts, 'SAVING');
    case 'debit':
      return ofKind(bankCards, 'DEBIT');
    case 'credit':
      return ofKind(bankCards, 'CREDIT');
    case 'paypal':
      return paypalAccounts;
  }
}

/** Whoever has the role comes first. */
function listed(groups: Group[], sources: OwnSources, holderId?: string | null): PaymentMethod[] {
  const all = groups.flatMap((group) => inGroup(group, sources));
  const isHolder = ({ id }: PaymentMethod) => !!id && id === holderId;
  return [...all.filter(isHolder), ...all.filter((source) => !isHolder(source))];
}

export const sourcesFor = (role: PaymentPreferenceOption, sources: OwnSources, holderId?: string | null) =>
  listed(offered[role], sources, holderId);

/** The backups that are offered beside the choice for another role. */
export const backupsBeside = (role: PaymentPreferenceOption, sources: OwnSources, holderId?: string | null) =>
  listed([...offered.BACKUP, ...(role === 'GIFT_CARDS' ? (['paypal'] as const) : [])], sources, holderId);
