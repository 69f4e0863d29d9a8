import validate from 'card-validator';

const FIFTEEN_DIGITS = [4, 6, 5];
const SIXTEEN_DIGITS = [4, 4, 4, 4];

export const digitsOf = (text: string) => text.replace(/\D/g, '');

const brandOf = (cardNumber: string) => validate.number(cardNumber).card?.type;

export const isCardNumberValid = (cardNumber: string): boolean => validate.number(cardNumber).isValid;

/** The digits in groups, as they are printed on a card of this brand. What is too much is dropped. */
export function formatCardNumber(text: string): string {
  const digits = digitsOf(text);
  const brand = brandOf(digits);
  const lengths = brand === 'american-express' || brand === 'diners-club' ? FIFTEEN_DIGITS : SIXTEEN_DIGITS;
  let start = 0;
  const groups = lengths.map((length) => {
    const group = digits.slice(start, start + length);
    start += length;
    return group;
  });
  return groups.filter(Boolean).join(' ');
}

/** How many digits the security code of the card has. */
export const cvvLength = (cardNumber: string): number => (brandOf(cardNumber) === 'american-express' ? 4 : 3);

export const isCvvValid = (cvv: string, length: number): boolean => validate.cvv(cvv, length).isValid;

export const isExpiryValid = (exp: string): boolean => validate.expirationDate(exp).isValid;

/** Whether more digits could still make it a date that is to come. */
export const canBecomeExpiry = (exp: string): boolean => validate.expirationDate(exp).isPotentiallyValid;

/** Puts the slash between month and year, and the zero before a month that can have no second digit. */
export function formatDate(text: string): string {
  return (
    text
      .replace(/^([2-9]|[1-9](?=\/))\/?$/, '0$1/')
      .replace(/^(0[1-9]|1[0-2])$/, '$1/')
      .replace(/^([01])([3-9])$/, '0$1/$2')
      .replace(/^(\d)\/(\d\d)$/, '0$1/$2')
      .replace(/^(0?[1-9]|1[0-2])(\d\d)$/, '$1/$2')
      // Zeros alone are no month and no year.
      .replace(/^0+\/|0+$/g, '0')
      .replace(/[^\d/]|^\/+$/g, '')
      .replace(/\/\//g, '/')
  );
}
