import { deviceInfo } from '@/platform/deviceInfo';
import { addDecimals, cutDecimals, decimalText, multiplyDecimals } from './decimals';
import { addCommasToValue } from './numbers';

type Amount = number | string;

function toNumber(amount: Amount): number {
  return typeof amount === 'number' ? amount : Number(amount.replace(/^\s*\$/, ''));
}

/**
 * The text for an amount in dollars, never rounded up. iOS groups the digits and writes the minus before the "$";
 * Android does neither. A missing amount stays missing, so that a screen shows nothing.
 *
 * What is no number comes back as NaN in spite of the declared text; a screen shows it as "NaN".
 */
export function formatCurrency(amount: Amount, decimals?: number, exact?: boolean): string;
export function formatCurrency(
  amount: Amount | null | undefined,
  decimals?: number,
  exact?: boolean,
): string | null | undefined;
export function formatCurrency(amount: Amount | null | undefined, decimals = 2, exact = false) {
  if (deviceInfo.os !== 'ios') return formatPlainCurrency(amount, decimals);
  if (amount == null) return amount;
  const value = toNumber(amount);
  if (!Number.isFinite(value)) return value;
  const cut = cutDecimals(decimalText(value), decimals, exact ? 'floor' : 'zero');
  return cut.startsWith('-') ? `-$${addCommasToValue(cut.slice(1))}` : `$${addCommasToValue(cut)}`;
}

/** `formatCurrency` as Android writes it, on every phone. */
export function formatPlainCurrency(amount: Amount, decimals?: number): string;
export function formatPlainCurrency(
  amount: Amount | null | undefined,
  decimals?: number,
): string | null | undefined;
export function formatPlainCurrency(amount: Amount | null | undefined, decimals = 2) {
  if (amount == null) return amount;
  const value = toNumber(amount);
  if (!Number.isFinite(value)) return value;
  return `$${cutDecimals(decimalText(value), decimals, 'floor')}`;
}

/**
 * The first number in a value, cut after the given decimals, as text. Balances are kept this way. What holds no
 * number comes back unchanged, and so does 0: it stays a number.
 */
export function truncateDecimals<Value>(value: Value, decimals = 2): Value | string {
  if (!value) return value;
  const text = typeof value === 'number' ? decimalText(value) : String(value);
  return new RegExp(`-?\\d+(?:\\.\\d{0,${decimals}})?`).exec(text)?.[0] ?? value;
}

/** Adds up amounts without the doubles' errors, which cutting to cents would turn into a lost cent. */
export function addAmounts(...amounts: Amount[]): number {
  return addDecimals(amounts.map(toNumber));
}

/** So many per cent of an amount. Parts of a cent stay. */
export const percentOf = (amount: Amount, percent: number): number =>
  multiplyDecimals(multiplyDecimals(toNumber(amount), percent), 0.01);

/** The amount in whole cents, as it is charged. */
export function roundToCents(amount: number): number {
  if (!Number.isFinite(amount)) return amount;
  return Number(cutDecimals(decimalText(addDecimals([amount, amount < 0 ? -0.005 : 0.005])), 2, 'zero'));
}

/** Royalties are often parts of a cent; those are not shown as zero. */
export function formatRoyaltyAmount(amount: Amount, withPlus = true): string {
  const value = toNumber(amount);
  if (value < 0.01 && value !== 0) return '< $0.01';
  return (withPlus ? '+ ' : '') + formatCurrency(amount);
}

/** The digits that would complete a typed amount to cents, shown greyed behind it. */
export function autoCompleteDecimal(typed: string | null | undefined): string {
  const decimals = /\.(\d*)$/.exec(typed ?? '')?.[1];
  return decimals === undefined ? '' : '0'.repeat(Math.max(0, 2 - decimals.length));
}
