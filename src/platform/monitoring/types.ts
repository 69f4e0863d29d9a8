import type { ComponentType, ReactNode } from 'react';

export interface MonitoringConfig {
  applicationId: string;
  clientToken: string;
  environment: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  site: string;
  nativeCrashReports: boolean;
  sessionSamplingRate: number;
  resourceTracingSamplingRate: number;
  longTaskThresholdMs: number;
  /** Beginnings of addresses whose requests are not reported: what they carry is nobody else's business. */
  unreportedAddresses: string[];
}

export interface TracedOperation {
  type: string | null;
  name: string | null;
  /** The variables as JSON, without secrets; null when they cannot travel in a header. */
  variables: string | null;
}

export interface Monitoring {
  Provider: ComponentType<{ config: MonitoringConfig; children: ReactNode }>;
  /** Follows the views of a React Navigation container from now on. */
  trackNavigation(container: unknown): void;
  tracingHeaders(operation: TracedOperation): Record<string, string>;
}
