import { Label } from '@/components/labels/Label';
import { type SelectorRates, selectorBadge } from './fundingTexts';

export interface FundingSourceLabelProps extends SelectorRates {
  /** What is wrong with the funding. Nobody earns by a payment that cannot be made. */
  validationErrors?: readonly unknown[];
  /** On a dark ground. */
  darkMode?: boolean;
}

/** What the source in use earns or costs. */
export function FundingSourceLabel({
  validationErrors,
  darkMode = false,
  ...rates
}: FundingSourceLabelProps) {
  const text = validationErrors?.length ? undefined : selectorBadge(rates);
  return text && <Label size="label4" presentation={darkMode ? 'secondary' : 'primary'} text={text} />;
}
