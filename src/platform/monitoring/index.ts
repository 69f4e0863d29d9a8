import { record } from '../standIns/script';
import type { Monitoring } from './types';

export const monitoring: Monitoring = {
  Provider: ({ children }) => children,
  trackNavigation: () => record('monitoring', 'trackNavigation'),
  // On a phone the service takes its headers out again before the request leaves; nothing does that here.
  tracingHeaders(operation) {
    record('monitoring', 'tracingHeaders', operation);
    return {};
  },
};
