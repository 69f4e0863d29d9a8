import { decimalText } from './decimals';

const asText = (value: number | string) => (typeof value === 'number' ? decimalText(value) : value);

/** 1234567.5 as "1,234,567.5". What is grouped already comes back unchanged, whatever stands around it. */
export function addCommasToValue(value: number | string): string;
export function addCommasToValue(value: number | string | null | undefined): string | undefined;
export function addCommasToValue(value: number | string | null | undefined): string | undefined {
  if (value == null) return undefined;
  return asText(value).replace(/(?<!\.\d*)\d(?=(?:\d{3})+(?!\d))/g, '$&,');
}

/** A count with commas; a missing one is 0. */
export function formatNumber(value: number | string | null | undefined): string | 0 {
  return addCommasToValue(value) ?? 0;
}

/** A number with commas, where nothing and 0 show nothing. */
export function formatNumberWithCommas(value: number | string | null | undefined): string {
  return value ? asText(value).replace(/(?<!\.\d*)\d(?=(?:\d{3})+\b)/g, '$&,') : '';
}

/** Part of a whole in per cent, to hundredths. */
export function formatRate(part: number, whole: number): number {
  return Math.round((part / whole) * 100 * 100) / 100;
}

export function roundNumberToNextLowest5(value: number | string): number {
  return Math.floor(Number(value) / 5) * 5;
}

/** A count for little room: "9,999", then "10.0k", "1.2m". */
export function localeNumber(count: number | null | undefined): string {
  if (!count) return '0';
  if (count <= 9999) return addCommasToValue(count);
  let tenths = Math.round(count / 100);
  let unit = 0;
  const units = ['k', 'm', 'b', 't'];
  while (tenths >= 10_000 && unit < units.length - 1) {
    unit += 1;
    tenths = Math.round(count / (100 * 1000 ** unit));
  }
  return `${(tenths / 10).toFixed(1)}${units[unit]}`;
}

/** "007" as "7" and "1.50" as "1.5". */
export function removeZero(value: number | string): string {
  return decimalText(Number(value));
}
