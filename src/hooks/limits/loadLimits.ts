import type { TypedDocumentNode } from '@apollo/client';
import { askAgainLater } from '@/api/askAgain';
import type { VariablesOf } from '@/api/graphql/graphql';
import type { LimitCategories } from '@/store/records/limits';
import {
  resetLimitsAndStats,
  setFailed,
  setLoaded,
  setLoading,
  updateLimitsAndStats,
  updateTransactionCategory,
} from '@/store/slices/limitsAndStats';
import { store } from '@/store/store';
import { askQuery } from '../generic/fetchQuery';
import { silently } from '../generic/useQuery';
import { GET_LIMITS_AND_STATS_TRANSACTION_CATEGORY } from './limitsAndStatsDocuments';

export type LimitsInput = VariablesOf<typeof GET_LIMITS_AND_STATS_TRANSACTION_CATEGORY>['input'];
type LimitsDocument = TypedDocumentNode<
  { getLimitsAndStats: LimitCategories | null },
  { input: LimitsInput }
>;

/**
 * All amount pages share one record of limits, and answers may come late. An answer counts only until the next
 * reset, and never replaces transaction limits that were asked for after it.
 */
let owner: object | undefined;
let resets = 0;
let requests = 0;
/** Those that may still count. A page with an amount waits for them, except for those that only bring it up to date. */
let running: { number: number; isAwaited: boolean }[] = [];
let transactionFrom = 0;

export const ownsLimits = (page: object): boolean => owner === page;

/** The record becomes this page's, and empty. */
export function startLimits(page: object): void {
  owner = page;
  resets += 1;
  running = [];
  store.dispatch(resetLimitsAndStats());
}

/** Answers whether the limits came. */
async function request(
  query: LimitsDocument,
  input: LimitsInput,
  keep: (answer: LimitCategories, isTransactionNewest: boolean) => void,
  isAwaited = true,
): Promise<boolean> {
  const reset = resets;
  requests += 1;
  const number = requests;
  running.push({ number, isAwaited });
  if (isAwaited) store.dispatch(setLoading(true));

  const answer = await askQuery(query, isAwaited ? { input } : silently({ input }), 'no-cache')
    .then(({ data }) => data?.getLimitsAndStats)
    // The client has reported it.
    .catch(() => undefined);
  if (reset !== resets || !running.some((other) => other.number === number)) return false;

  running = running.filter((other) => other.number !== number);
  if (answer) {
    const isNewest = number > transactionFrom;
    if (isNewest) transactionFrom = number;
    keep(answer, isNewest);
    // It holds all that earlier ones would tell.
    if (query !== GET_LIMITS_AND_STATS_TRANSACTION_CATEGORY)
      running = running.filter((other) => other.number > number);
  }
  if (!running.some((other) => other.isAwaited)) store.dispatch(setLoading(false));
  return !!answer;
}

/** What the page asked for last, with the kind of source that pays by now. */
let latest: { reset: number; query: LimitsDocument; input: LimitsInput } | undefined;

/** Once more what the page asked for last, unless another page has taken over. */
export async function loadLimitsAgain(): Promise<void> {
  if (latest?.reset !== resets || store.getState().limitsAndStats.loaded) return;
  await loadLimits(latest.query, latest.input);
}

/** Money has moved, and the page that asked last may still be open. */
export async function renewLimits(isAwaited = true): Promise<void> {
  if (latest?.reset !== resets || !store.getState().limitsAndStats.loaded) return;
  await loadLimits(latest.query, latest.input, isAwaited);
}

/**
 * Loads everything that limits an amount, and answers whether it came. Without an answer the record stays as it is. What is loaded
 * already can be brought up to date without keeping the member waiting.
 */
export async function loadLimits(
  query: LimitsDocument,
  input: LimitsInput,
  isAwaited = true,
): Promise<boolean> {
  const own = { reset: resets, query, input };
  latest = own;
  store.dispatch(setFailed(false));
  const keep = ({ transaction, ...others }: LimitCategories, isTransactionNewest: boolean) => {
    store.dispatch(updateLimitsAndStats(isTransactionNewest ? { transaction, ...others } : others));
    store.dispatch(setLoaded(true));
    store.dispatch(setFailed(false));
  };
  const hasCome = await request(query, input, keep, isAwaited);
  // The limits of another source may still be on their way: they alone are not enough.
  const isOver = own.reset !== resets || latest !== own || hasCome || store.getState().limitsAndStats.loaded;
  if (!isOver) {
    store.dispatch(setFailed(true));
    askAgainLater(loadLimitsAgain);
  }
  return hasCome;
}

/** Loads the limits of another kind of funding source into a record that is loaded, or about to be. */
export async function loadTransactionLimits(input: LimitsInput): Promise<void> {
  if (latest) latest.input = { ...latest.input, paymentMethodType: input.paymentMethodType };
  await request(GET_LIMITS_AND_STATS_TRANSACTION_CATEGORY, input, ({ transaction }, isNewest) => {
    if (isNewest) store.dispatch(updateTransactionCategory(transaction));
  });
}
