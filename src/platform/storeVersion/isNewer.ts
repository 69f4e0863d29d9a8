/** Compares dotted version numbers: "1.10.0" is newer than "1.9.9", and "1.2" the same as "1.2.0". */
export function isNewer(candidate: string, installed: string): boolean {
  const left = candidate.split('.').map(Number);
  const right = installed.split('.').map(Number);
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}
