import type { Domain } from './domain.ts';

export interface Answer {
  status: number;
  text: string;
}

/** A request under an idempotency key, and its answer once it has one. */
interface KeyedRequest {
  request: string;
  answer: Promise<Answer | undefined>;
}

export interface KeyedRequestsState {
  /** By member and key. */
  keyedRequests: Map<string, KeyedRequest>;
}

declare module './world.ts' {
  interface World extends KeyedRequestsState {}
}

export const domain: Domain<KeyedRequestsState> = {
  empty: () => ({ keyedRequests: new Map() }),
};
