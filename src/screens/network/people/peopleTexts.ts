/** "10+", and so on: how much somebody buys, told roughly from eleven purchases on. */
export function getFormattedSubtitle(purchaseCount: number | string | null | undefined): string {
  const count = Number(purchaseCount ?? 0);
  const reached = [100, 50, 25, 10].find((threshold) => count > threshold);
  return `${reached ? `${reached}+` : count} purchases`;
}

export const atRiskLabel = (count: number): string => `${count} ${count === 1 ? 'PERSON' : 'PEOPLE'} AT RISK`;

/** Whose level is told beside their name: those of the lowest one and of the highest have none. */
export const shownLevel = (levelName: string | null | undefined): string =>
  levelName?.includes('MAX') ? levelName : 'No level';
