export interface ReachabilityState {
  /** Null while unknown. Only `true` counts as online. */
  connected: boolean | null;
}

export interface Reachability {
  subscribe(handler: (state: ReachabilityState) => void): () => void;
  fetch(): Promise<ReachabilityState>;
}
