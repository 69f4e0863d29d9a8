import type { LimitsAndStatsValue } from '@/store/records/limits';

/** What the account behind a virtual card adds to the limits: its money. */
export type SelectedBankAccount = Partial<
  Pick<LimitsAndStatsValue, 'limitType' | 'limitAmount' | 'remainingAmount'>
>;
