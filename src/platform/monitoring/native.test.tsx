/*
 * Checks which requests the monitoring reports. It renders Provider with a mocked DatadogProvider,
 * takes the event mapper out of the configuration that the mock received, and calls it with React
 * Native's own request objects. They are opened but never sent, so no network is needed.
 */
import type { DatadogProviderConfiguration } from '@datadog/mobile-react-native';
import { render } from '@testing-library/react-native';
import { monitoring } from './index.native';
import type { MonitoringConfig } from './types';

const mockProvider = jest.fn((_props: { configuration: DatadogProviderConfiguration }) => null);
jest.mock('@datadog/mobile-react-native', () => ({
  ...jest.requireActual('@datadog/mobile-react-native'),
  // The arrow looks mockProvider up only when rendering. The factory can run while the imports
  // load, before that constant has its value.
  DatadogProvider: (props: { configuration: DatadogProviderConfiguration }) => mockProvider(props),
}));

/** What the service watches on phones. */
const {
  default: PhoneRequest,
}: { default: new () => { -readonly [Key in keyof XMLHttpRequest]: XMLHttpRequest[Key] } } =
  jest.requireActual('react-native/Libraries/Network/XMLHttpRequest');

test('an address with secrets is reported neither with its answer nor without one', async () => {
  const config = { applicationId: 'a', clientToken: 'c', unreportedAddresses: ['https://vault.test/'] };
  await render(
    <monitoring.Provider config={config as unknown as MonitoringConfig}>{null}</monitoring.Provider>,
  );
  const report = mockProvider.mock.calls[0]?.[0].configuration.rumConfiguration?.resourceEventMapper;
  // An empty responseURL is a request that got no answer.
  const isReported = (url: string, responseURL = '') => {
    const request = new PhoneRequest();
    request.open('GET', url);
    request.responseURL = responseURL;
    return !!report?.({ resourceContext: request } as never);
  };
  expect(isReported('https://shop.test/a')).toBe(true);
  expect(isReported('https://vault.test/?number=4111')).toBe(false);
  // The answer came from an unlisted address, but the one asked for decides.
  expect(isReported('https://vault.test/?number=4111', 'https://elsewhere.test/')).toBe(false);
});
