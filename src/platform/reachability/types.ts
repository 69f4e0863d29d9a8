export interface ReachabilityState {
  /** Null while unknown. Only `true` counts as online. */
  connected: boolean | null;
  /** What carries it, Wi-Fi for example. Reports may follow each other in the same network. */
  network: string;
}

export interface Reachability {
  subscribe(handler: (state: ReachabilityState) => void): () => void;
  fetch(): Promise<ReachabilityState>;
}
