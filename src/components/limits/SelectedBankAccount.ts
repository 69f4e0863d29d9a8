/** What the account behind a virtual card adds to the limits: its money. */
export interface SelectedBankAccount {
  limitType?: string;
  limitAmount?: number | null;
  remainingAmount?: number | null;
}
