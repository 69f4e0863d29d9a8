import type { RegisterOptions } from 'react-hook-form';

export interface FieldValidation {
  rules?: RegisterOptions;
  /** Texts by the name of the failed rule, in place of the usual ones. */
  messages?: Record<string, string>;
}

/** A rule's bare value: it may stand in a record with its own message. */
const bareValue = (rule: unknown) =>
  rule && typeof rule === 'object' && 'value' in rule ? rule.value : rule;

/** What the line under a field says, by the `type` of its error. */
export function fieldErrorMessage(
  name: string,
  type: string | undefined,
  { rules, messages }: FieldValidation,
) {
  if (!type) return '';
  const known: Record<string, string | undefined> = {
    required: 'Field cannot be empty',
    maxLength: rules?.maxLength ? `Must be ${bareValue(rules.maxLength)} characters or fewer` : undefined,
    minLength: rules?.minLength ? `Must be ${bareValue(rules.minLength)} characters or more` : undefined,
    ...messages,
  };
  return known[type] ?? `${name} is not valid.`;
}
