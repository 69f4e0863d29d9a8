/**
 * Checks address fields one at a time and gives the message to show, or undefined. A rule is
 * picked by field and, for state and postal code, by country; then the text is tested for
 * emptiness and for its characters.
 */
export const addressFields = [
  'streetAddressLine1',
  'streetAddressLine2',
  'city',
  'state',
  'postalCode',
] as const;
export type AddressField = (typeof addressFields)[number];
export type AddressTexts = Record<AddressField, string>;

interface FieldRule {
  isRequired: boolean;
  /** The characters that it may be made of. */
  pattern: RegExp;
  messages: { required: string; pattern: string };
}

/**
 * Has no g flag, and neither do the other patterns, so test() keeps no position between calls and
 * the rule objects can be shared.
 */
const line = /^[A-Za-z0-9\s\-,./]+$/;
const LINE_MESSAGE = 'Please only use characters: a-Z 0-9 - . , /';

const lineRule = (name: string): FieldRule => ({
  isRequired: true,
  pattern: line,
  messages: { required: `${name} cannot be empty`, pattern: LINE_MESSAGE },
});

const states = (isRequired: boolean): FieldRule => ({
  isRequired,
  pattern: /^[A-Za-z\s-]+$/,
  messages: { required: 'State cannot be empty', pattern: 'Please only use characters: a-Z -' },
});

const zipCode: FieldRule = {
  isRequired: true,
  pattern: /^\d+$/,
  messages: {
    required: 'Zip Code cannot be empty',
    pattern: 'Please only use numbers, no spaces or special characters are allowed.',
  },
};

const street = lineRule('Street address');
const city = lineRule('City');
/**
 * A country that isn't listed has no rule, so its postal code may be empty or hold anything.
 */
const postalCodes: Record<string, FieldRule | undefined> = {
  'United States': zipCode,
  Canada: lineRule('Postal Code'),
  'United Kingdom': lineRule('Postal Code'),
};

function ruleFor(field: AddressField, country: string): FieldRule | undefined {
  if (field === 'streetAddressLine1') return street;
  if (field === 'city') return city;
  if (field === 'state') return states(country === 'United States');
  if (field === 'postalCode') return postalCodes[country];
  return undefined;
}

/** What is wrong with a field of an address in this country. Undefined when it is right. */
export function addressProblem(field: AddressField, text: string, country: string): string | undefined {
  const rule = ruleFor(field, country);
  if (!rule) return undefined;
  // Emptiness comes first because the patterns need at least one character. An empty state in
  // Canada would otherwise get the message about characters.
  if (!text) return rule.isRequired ? rule.messages.required : undefined;
  return rule.pattern.test(text) ? undefined : rule.messages.pattern;
}
