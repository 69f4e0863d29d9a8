import { waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { helpCentre } from '@/platform/helpCentre';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { resolveAlertButtonOnPress } from './alertButtons';
import { openExternal, openOrTell } from './openExternal';

beforeEach(() => standIns.reset());
afterEach(() => jest.restoreAllMocks());

test('a button runs its own handler, then opens its destination', async () => {
  const steps: unknown[] = [];
  const note =
    (name: string) =>
    async (...args: unknown[]) =>
      void steps.push([name, ...args]);
  jest.spyOn(NavigationService, 'navigate').mockImplementation(note('navigate'));
  jest.spyOn(system, 'openUrl').mockImplementation(note('openUrl'));
  jest.spyOn(helpCentre, 'showArticle').mockImplementation(note('article'));

  const routeParams = { a: 1 };
  for (const destination of [
    { type: 'SCREEN', value: 'Support', routeParams },
    { type: 'URL', value: 'https://zelto.test' },
    { type: 'HELP_CENTER_ARTICLE', value: '6503052' },
  ] as const) {
    resolveAlertButtonOnPress(() => steps.push('own'), destination)();
  }
  resolveAlertButtonOnPress()();
  // The help centre first gets to know who asks.
  await waitFor(() =>
    expect(steps).toEqual([
      'own',
      ['navigate', 'Support', routeParams],
      'own',
      ['openUrl', 'https://zelto.test'],
      'own',
      ['article', '6503052'],
    ]),
  );
});

test('a destination that this version does not know is logged once, before any press', () => {
  const own = jest.fn();
  const press = resolveAlertButtonOnPress(own, { type: 'VIDEO' as 'URL', value: 'x' });
  press();
  press();
  expect(own).toHaveBeenCalledTimes(2);
  expect(standIns.calls('sessionReplay').map(({ args }) => JSON.parse(String(args[1])).error)).toEqual([
    'Unsupported button destination type: VIDEO!',
  ]);
});

test('only addresses that the app has a use for reach the phone', async () => {
  const openUrl = jest.spyOn(system, 'openUrl').mockResolvedValue();
  const taken = ['https://a.b', 'TEL:123', 'zelto://x', 'whatsapp://send', 'market://details?id=1'];
  const refused = [
    'javascript:alert(1)',
    'file:///etc/passwd',
    'intent://x',
    'data:text/html,x',
    '//a.b',
    '',
  ];
  for (const address of taken) expect(await openExternal(address)).toBe(true);
  for (const address of refused) expect(await openExternal(address)).toBe(false);
  expect(openUrl.mock.calls.flat()).toEqual(taken);

  // What a gift card is paid with can be an address, and the phone's own error quotes it.
  openUrl.mockRejectedValue(new Error('Unable to open URL: https://pay.shop/6006491'));
  await openOrTell('https://pay.shop/6006491', 'your payment code');
  expect(store.getState().alerts.alert?.title).toBe('We couldn’t open your payment code.');
  expect(await openExternal('shop:6006491')).toBe(false);
  expect(JSON.stringify(standIns.calls())).not.toContain('6006491');
});
