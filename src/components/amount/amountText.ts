export type NumpadKey = '0' | '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9' | '.' | 'delete';

export interface AmountTextRules {
  /** What an emptied amount becomes. */
  defaultInput: string;
  /** The longest text a key may produce, point and decimals counted. Absent or not above 0: no limit. */
  maxCharacters?: number;
  /** A digit typed on a lone "0" replaces it. */
  stripLeadingZero: boolean;
}

const amountForm = /^[0-9]*(\.[0-9]{0,2})?$/;

/**
 * The amount after a key, or `undefined` when the key is refused. The amount stays text all the way: "12." and
 * "0.0" are steps towards an amount that a number would lose.
 */
export function amountAfterKey(text: string, key: NumpadKey, rules: AmountTextRules): string | undefined {
  if (key === 'delete') {
    return text === '' ? undefined : text.slice(0, -1) || rules.defaultInput;
  }
  if (text === '0' && rules.stripLeadingZero && key !== '.') return key;

  const next = text + key;
  const limit = rules.maxCharacters ?? 0;
  return amountForm.test(next) && (limit <= 0 || next.length <= limit) ? next : undefined;
}
