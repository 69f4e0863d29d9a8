/*
 * Connects the app to Datadog's monitoring, or leaves it out when the config lacks an id or a
 * token. Rendering Provider decides this and keeps the answer in a flag that the module shares.
 * Navigation tracking and tracing headers read that flag, so they have an effect only after
 * Provider has rendered with both values.
 */
import {
  DATADOG_GRAPH_QL_OPERATION_NAME_HEADER,
  DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER,
  DATADOG_GRAPH_QL_VARIABLES_HEADER,
  DatadogProvider,
  DatadogProviderConfiguration,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import { DdRumReactNavigationTracking } from '@datadog/mobile-react-navigation';
import { createElement } from 'react';
import { sayOff } from '../services/off';
import type { Monitoring, MonitoringConfig } from './types';

let on = false;

/**
 * The service is told the address that was asked for. The answer knows where it came from in the end, and a request that has
 * failed has no answer.
 */
const addressOf = (request?: XMLHttpRequest & { _url?: string | null }) =>
  request?._url ?? request?.responseURL;

function configuration(config: MonitoringConfig) {
  return new DatadogProviderConfiguration(config.clientToken, config.environment, TrackingConsent.GRANTED, {
    site: config.site,
    rumConfiguration: {
      applicationId: config.applicationId,
      trackInteractions: config.trackInteractions,
      trackResources: config.trackResources,
      trackErrors: config.trackErrors,
      nativeCrashReportEnabled: config.nativeCrashReports,
      sessionSampleRate: config.sessionSamplingRate,
      resourceTraceSampleRate: config.resourceTracingSamplingRate,
      longTaskThresholdMs: config.longTaskThresholdMs,
      resourceEventMapper: (event) => {
        const address = addressOf(event.resourceContext);
        // An event without an address is dropped too, since it cannot be compared with the list.
        // The comparison is by plain text from the first character, so upper and lower case count.
        const isReported = address && !config.unreportedAddresses.some((start) => address.startsWith(start));
        return isReported ? event : null;
      },
    },
  });
}

export const monitoring: Monitoring = {
  Provider({ config, children }) {
    on = config.applicationId !== '' && config.clientToken !== '';
    if (on) return createElement(DatadogProvider, { configuration: configuration(config) }, children);
    sayOff('Monitoring', 'EXPO_PUBLIC_MONITORING_CLIENT_TOKEN');
    return children;
  },
  trackNavigation(container) {
    // A container passed before Provider has rendered is not tracked later; the call has to be
    // repeated.
    if (!on) return;
    DdRumReactNavigationTracking.startTrackingViews(
      container as Parameters<typeof DdRumReactNavigationTracking.startTrackingViews>[0],
      // Route parameters hold names, codes and amounts.
      { paramsTrackingPredicate: () => undefined },
    );
  },
  /** The service takes these headers out again before the request leaves the phone. */
  tracingHeaders({ type, name, variables }) {
    if (!on) return {};
    const headers: Record<string, string> = {};
    // Null parts get no header: type 'query', name null and variables '{}' give two headers. An
    // empty string is still sent.
    if (type !== null) headers[DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER] = type;
    if (name !== null) headers[DATADOG_GRAPH_QL_OPERATION_NAME_HEADER] = name;
    if (variables !== null) headers[DATADOG_GRAPH_QL_VARIABLES_HEADER] = variables;
    return headers;
  },
};
