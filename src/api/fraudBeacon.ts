import { fraudBeacon } from '@/platform/fraudBeacon';

export const RISKIFIED_VIEW = { EARN_INFO: '/earn/info' } as const;

export function riskifiedLogRequest(path: string): void {
  if (fraudBeacon.isAvailable()) fraudBeacon.logRequest(path);
}
