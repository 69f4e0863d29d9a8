export const hasOnlyWhitespace = (text: string) => text.trim() === '';
export const isAlphanumeric = (text: string) => /^[A-Za-z0-9]+$/.test(text);
export const isValidTwitterUsername = (text: string) => /^\w{1,15}$/.test(text);

/**
 * Letters, single blanks after a letter, and any other mark only in front of a letter or blank; no apostrophe,
 * point or hyphen. Each character can be read in one way only, so a long text cannot keep the phone busy.
 */
export const isAlphabetic = (text: string) => /^[A-Za-z](?:[A-Za-z] ?|[^A-Za-z'. -][A-Za-z ])*$/.test(text);

/** Leads a typed card expiry towards MM/YY: "2" becomes "02/", "13" becomes "01/3". */
export function maskCardExpiry(typed: string): string {
  return typed
    .replace(/^([2-9]|[1-9]\/)$/, '0$1/')
    .replace(/^(0[1-9]|1[0-2])$/, '$1/')
    .replace(/^([01])([3-9])$/, '0$1/$2')
    .replace(/^(\d\/\d{2})$/, '0$1')
    .replace(/^(0?[1-9]|1[0-2])(\d{2})$/, '$1/$2')
    .replace(/^0+\/|0+$/g, '0')
    .replace(/[^\d/]/g, '')
    .replace(/^\/+$/, '')
    .replace(/\/\//g, '/');
}

export const SHORTEST_PASSWORD = 6;
