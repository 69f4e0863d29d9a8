/**
 * Amounts are cut on their written digits. Arithmetic on the double would turn 1.15 into 1.14, because 1.15 * 100
 * is a little less than 115.
 */

/** The shortest plain notation that reads back as the same number: never "1e-7". */
export function decimalText(value: number): string {
  const written = String(value);
  const parts = /^(-?)(\d+)\.?(\d*)e([+-]\d+)$/.exec(written);
  if (!parts) return written;
  const [, sign = '', whole = '', fraction = '', exponent] = parts;
  const digits = whole + fraction;
  const point = whole.length + Number(exponent);
  if (point <= 0) return `${sign}0.${'0'.repeat(-point)}${digits}`;
  return sign + digits.padEnd(point, '0');
}

/** The sum as one would write it: 0.1 and 0.7 are 0.8, where the doubles make 0.7999999999999999. */
export function addDecimals(values: number[]): number {
  if (!values.every(Number.isFinite)) return Number.NaN;
  const texts = values.map(decimalText);
  const decimals = Math.max(0, ...texts.map((text) => text.split('.')[1]?.length ?? 0));
  const units = texts.map((text) => {
    const [whole = '', fraction = ''] = text.split('.');
    return BigInt(whole + fraction.padEnd(decimals, '0'));
  });
  return Number(`${units.reduce((sum, unit) => sum + unit, 0n)}e-${decimals}`);
}

/** Drops the digits after the given decimal: toward zero, or for "floor" toward minus infinity. */
export function cutDecimals(text: string, decimals: number, toward: 'zero' | 'floor'): string {
  const negative = text.startsWith('-');
  const [whole = '', fraction = ''] = (negative ? text.slice(1) : text).split('.');
  let units = BigInt(whole + fraction.slice(0, decimals).padEnd(decimals, '0'));
  if (negative && toward === 'floor' && /[1-9]/.test(fraction.slice(decimals))) units += 1n;
  const digits = String(units).padStart(decimals + 1, '0');
  const point = digits.length - decimals;
  const written = decimals > 0 ? `${digits.slice(0, point)}.${digits.slice(point)}` : digits;
  return negative && units > 0n ? `-${written}` : written;
}

/** The product as one would write it: 30 at 0.041 are 1.23, where the doubles make 1.2299999999999998. */
export function multiplyDecimals(one: number, other: number): number {
  if (!Number.isFinite(one) || !Number.isFinite(other)) return Number.NaN;
  const [units, decimals] = [one, other]
    .map((value) => decimalText(value).split('.'))
    .reduce(
      ([product, places], [whole = '', fraction = '']) => [
        product * BigInt(whole + fraction),
        places + fraction.length,
      ],
      [1n, 0] as [bigint, number],
    );
  return Number(`${units}e-${decimals}`);
}
