import branch from 'react-native-branch';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import { hasRestarted } from '../updates/restarted';
import type { Attribution, AttributionReport } from './types';

const on = () => isOn('Link attribution', serviceSettings.attributionKey, 'EXPO_PUBLIC_ATTRIBUTION_KEY');

/** The service answers sooner, unless its answer has been lost. */
const REPORT_LIMIT_MS = 5_000;

const clickOf = (params: AttributionReport['params']) => params?.['+click_timestamp'];

let hasStarted = false;

/**
 * The report on how the app was started comes while its script still loads, and the library may miss it. So it is asked
 * for when it does not come, and not passed on once more when it does after all.
 */
function expectFirstReport(handler: (report: AttributionReport) => void) {
  let hasCome = false;
  let asked: AttributionReport['params'];
  const ask = async () => {
    if (hasCome || (await hasRestarted())) return;
    // Waits for the service's answer: until then the library still holds that of the last run.
    const params = await branch.getLatestReferringParams(true);
    if (hasCome) return;
    asked = params;
    handler({ params });
  };
  const timer = setTimeout(() => ask().catch((error) => handler({ error })), REPORT_LIMIT_MS);
  return {
    isRepeated(params: AttributionReport['params']) {
      const isFirst = !hasCome;
      hasCome = true;
      return isFirst && asked !== undefined && clickOf(asked) === clickOf(params);
    },
    end() {
      hasCome = true;
      clearTimeout(timer);
    },
  };
}

export const attribution: Attribution = {
  prepare() {
    if (on()) require('react-native-branch');
  },
  subscribe(handler) {
    if (!on()) return () => {};
    const first = hasStarted ? undefined : expectFirstReport(handler);
    hasStarted = true;
    const stop = branch.subscribe(async ({ error, params }) => {
      if (first?.isRepeated(params)) return;
      // Kept from before an update restarted the app: the member has been there.
      if (params?.['+rn_cached_initial_event'] && (await hasRestarted())) return;
      handler(error ? { error } : { params });
    });
    return () => {
      first?.end();
      stop();
    };
  },
  setIdentity(id) {
    if (on()) branch.setIdentity(id);
  },
  async logout() {
    if (on()) branch.logout();
  },
  async createObject(id) {
    if (!on()) return { logEvent: async () => {}, release: () => {} };
    const object = await branch.createBranchUniversalObject(id, {});
    return {
      async logEvent(event, details) {
        await object.logEvent(event, details);
      },
      release: () => object.release(),
    };
  },
};
