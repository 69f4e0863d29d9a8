import { settings } from '@/constants/settings';
import type { MonitoringConfig } from '@/platform/monitoring/types';

export const datadogConfig: MonitoringConfig = {
  applicationId: settings.monitoringApplicationId,
  clientToken: settings.monitoringClientToken,
  environment: 'zelto-mobile-prd',
  trackInteractions: true,
  trackResources: true,
  trackErrors: true,
  site: 'US5',
  nativeCrashReports: true,
  sessionSamplingRate: 100,
  resourceTracingSamplingRate: 80,
  longTaskThresholdMs: 100,
  unreportedAddresses: [
    `${settings.cardVaultHost}/api/v1/payment/`,
    `${settings.cardVaultHost}/api/v2/user/virtual-card/reveal`,
    `${settings.placesHost}/maps/`,
    `${settings.documentCheckHost}/api/documents/`,
    `${settings.postalHost}/ShippingAPI.dll`,
    // With the phone's id, which stands in for the PIN once the phone has seen the member's face.
    `${settings.apiHost}/api/v2/user/biometric-auth`,
  ],
};
