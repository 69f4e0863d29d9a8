// Only the letters A to Z change their case and start a word, as on the backend: "ÉCOLE" becomes "ÉCole".
export const upperCase = (text: string) => text.replace(/[a-z]/g, (letter) => letter.toUpperCase());
export const lowerCase = (text: string) => text.replace(/[A-Z]/g, (letter) => letter.toLowerCase());

/** Only the first character in upper case. */
export function toCapitalCase<Text extends string | null | undefined>(text: Text): Text | string {
  return text ? upperCase(text.slice(0, 1)) + lowerCase(text.slice(1)) : text;
}

/**
 * The first letter of each word in upper case, the others as they are. For names, in place of the style "capitalize",
 * which on iPhones lowers the others: "Usaa", "Paypal".
 */
export const raiseInitials = (text: string | null | undefined): string =>
  (text ?? '').replace(/(?<!\S)\p{Ll}/gu, (letter) => letter.toUpperCase());

export function toTitleCase(text: string | null | undefined): string {
  return (text ?? '').replace(/\w\S*/g, toCapitalCase<string>);
}

/** "userID" as "user_id". */
export function toUnderscore<Text extends string | null | undefined>(text: Text): Text | string {
  if (!text) return text;
  return lowerCase(text.replace(/([A-Z]+)([A-Z][a-z])/g, '$1_$2').replace(/([a-z])([A-Z])/g, '$1_$2'));
}

/** Both ends of a long text such as an id. */
export function toShortenString(text: string): string {
  return text.length > 20 ? `${text.slice(0, 10)}...${text.slice(-10)}` : text;
}

/** The first line. */
export function removeLineStrings(text: string | null | undefined): string {
  return (text ?? '').split('\n', 1).join().trim();
}

/** Both ends of a name that is longer than the length. */
export function abbreviateMerchantName(name = '', length = 30): string {
  if (name.length <= length) return name;
  const half = length / 2;
  const start = name.slice(0, Math.floor(half)).trim();
  const end = name.slice(Math.floor(name.length - half)).trim();
  return `${start}...${end}`;
}

export function pluralize(word: string, count: number): string {
  return count === 1 ? word : `${word}s`;
}

/** What a person should see of an error's text: words, without the marks and names of classes around them. */
export function errorMessage(text: string | null | undefined): string | undefined {
  if (!text) return 'Something went wrong...';
  return text.match(/(?!\w+:)\s?[\w-]+/g)?.join('');
}

/** The last digits of an account or a card, as far as the backend tells them. */
export const maskedDigits = (digits: string | null | undefined) => (digits ? `****${digits}` : '');

/** An account or a card in one word with its last digits: "Everyday Checking****1001". */
export const withDigits = (name: string | null | undefined, digits: string | null | undefined): string =>
  `${name ?? ''}${maskedDigits(digits)}`.trim();

/** Follows the name of an account or a card. */
export const endingIn = (digits: string | null | undefined) =>
  digits ? ` ending in ${maskedDigits(digits)}` : '';

/** The value of an outside record's field if it is a text with something in it. */
export const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/**
 * Every word with a capital, without accents, apostrophes and punctuation: "12 o'neill-park" as "12 Oneill Park".
 * An ordinal such as "21st" stays one word.
 */
export function startCase(text: string | null | undefined): string {
  return (text ?? '')
    .normalize('NFD')
    .replace(/[\p{M}'’]/gu, '')
    .normalize('NFC')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .replace(/(\p{Ll})(?=\p{Lu})|(\p{L})(?=\p{N})|(\p{N})(?=\p{L})(?!(?:st|nd|rd|th)(?![a-z]))/gu, '$& ')
    .trim()
    .replace(/(^| )([a-z])/g, upperCase);
}

/** What a search compares: nothing but letters and digits, of every script. */
export const lettersAndDigits = (text: string): string => text.replace(/[^\p{L}\p{N}]/gu, '').toLowerCase();
