import branch from 'react-native-branch';
import { asyncStore } from '@/platform/asyncStore';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import { hasRestarted } from '../updates/restarted';
import type { Attribution, AttributionReport } from './types';

const on = () => isOn('Link attribution', serviceSettings.attributionKey, 'EXPO_PUBLIC_ATTRIBUTION_KEY');

/** The service answers sooner, unless its answer has been lost. */
const REPORT_LIMIT_MS = 5_000;

const clickOf = (params: AttributionReport['params']) => params?.['+click_timestamp'];

/** When the last link that the app has heard of was pressed. */
const LAST_CLICK = 'zeltoLastLinkClick';

async function isKnown(params: AttributionReport['params']) {
  const click = clickOf(params);
  return click !== undefined && String(click) === (await asyncStore.get(LAST_CLICK));
}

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
    // The library could wait for the service's answer, but nothing else on the phone would answer the app meanwhile. So it may
    // still hold the last run's. Then the service has yet to answer, and by now the library passes that on.
    const params = await branch.getLatestReferringParams();
    if ((await isKnown(params)) || hasCome) return;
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
  subscribe(tell) {
    if (!on()) return () => {};
    const handler = (report: AttributionReport) => {
      const click = clickOf(report.params);
      if (click !== undefined) asyncStore.set(LAST_CLICK, String(click)).catch(() => {});
      tell(report);
    };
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
