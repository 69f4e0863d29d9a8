import { inAppMessaging } from '@/platform/inAppMessaging';

/** The service takes visits only once it knows the member. */
const isSetUp = false;

export function onScreenVisited(screenName: string): void {
  if (isSetUp) inAppMessaging.track('User Visited Screen', { screenName });
}
