/** What the address is for, by its type. An unknown type reads as a billing address. */
const choiceTexts: Record<string, { typeText: string; subtitleText?: string } | undefined> = {
  BILLING: {
    typeText: 'Billing Address',
    subtitleText: 'Please select or add your billing address.',
  },
  BANK_ACCOUNT: { typeText: 'Bank Account Address' },
  LEGAL: {
    typeText: 'Legal Address',
    subtitleText:
      'Please select or add your current legal address. We are required by law to collect this information.',
  },
};

const IDENTITY_CHECK =
  'Please select or add your legal address.  We are required by law to collect this information.';

/** The heading of the address choice and the line under it. */
export function getAddressType(type: string | null | undefined, isCIPFlow = false) {
  const known = choiceTexts[type ?? ''];
  const { typeText, subtitleText } = known ?? { ...choiceTexts.BILLING, typeText: 'Billing Address' };
  return { typeText, subtitleText: known && isCIPFlow ? IDENTITY_CHECK : subtitleText };
}

/** The form's title, after "Enter" or "Confirm". */
export const formTitles: Record<string, { title: string; subtitle?: string } | undefined> = {
  LEGAL: { title: 'Legal Address', subtitle: 'Please enter your legal address.' },
  BILLING: { title: 'Billing Address' },
  BANK_ACCOUNT: { title: 'Bank Account Address' },
};
