export interface AttributionReport {
  error?: unknown;
  params?: Record<string, unknown>;
}

export interface AttributionObject {
  logEvent(
    event: string,
    details: {
      transactionID?: string;
      revenue?: number;
      currency?: string;
      customData: Record<string, string>;
    },
  ): Promise<void>;
  release(): void;
}

/** The link-attribution service. */
export interface Attribution {
  /** First when the app starts: the SDK hears how it was started only from then on. */
  prepare(): void;
  /** One report for each opening of the app, also for an opening without a link. */
  subscribe(handler: (report: AttributionReport) => void): () => void;
  setIdentity(id: string): void;
  logout(): Promise<void>;
  createObject(id: string): Promise<AttributionObject>;
}
