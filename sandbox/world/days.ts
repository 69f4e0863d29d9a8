export const DAY_MS = 86_400_000;

/** The moment that lies so many days ahead, or behind with a number below zero. */
export const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();
export const daysAgo = (days: number) => inDays(-days);
