/** The sheets that a party's page can open, and that can lead to each other. */
export type PartyModalName =
  'share' | 'details' | 'partyChecklist' | 'earnNow' | 'calendar' | 'spendReached' | 'members';
