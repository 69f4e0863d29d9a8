import { logError } from '@/api/logger';
import { openStorePage } from '@/api/storePage';
import { asyncStore } from '@/platform/asyncStore';
import { storeRating } from '@/platform/storeRating';
import { DAY_MS } from '@/utils/dates';
import { setRateAppModalSeen } from './promptSheets';

const RATE_US_IN_APP_PROMPT_KEY = 'RATE_US_IN_APP_PROMPT_KEY';
const MOST_A_YEAR = 3;

/** When the phone's own rating sheet was asked for. What cannot be read counts as never. */
async function earlierRatings(): Promise<number[]> {
  try {
    const times = JSON.parse((await asyncStore.get(RATE_US_IN_APP_PROMPT_KEY)) ?? '[]');
    return Array.isArray(times) ? times : [];
  } catch (error) {
    logError(error, { fileName: 'rateApp', functionName: 'earlierRatings' });
    return [];
  }
}

const keep = (times: number[]) => asyncStore.set(RATE_US_IN_APP_PROMPT_KEY, JSON.stringify(times));

/** The phone shows its rating sheet only a few times a year; after that only the store's page is left. */
export async function rateApp(): Promise<void> {
  const times = await earlierRatings();
  const thisYear = times.filter((time) => Date.now() - time < 365 * DAY_MS);
  if (thisYear.length >= MOST_A_YEAR) {
    await keep(thisYear);
    await openStorePage();
    return;
  }
  await keep([...times, Date.now()]);
  const { error } = await storeRating.rate({ openStoreOnFailure: false });
  setRateAppModalSeen();
  if (error) await openStorePage();
}
