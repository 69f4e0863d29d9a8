import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useEffect } from 'react';
import { WebView } from 'react-native-webview';
import { standIns } from '@/platform/standIns';
import { NativeWebViewer } from './NativeWebViewer';
import { PageView } from './PageView';
import { isSitePage } from './siteAddress';

// Jest lifts this above the imports, which matters because the site's scheme is worked out from
// the host once, at load. Only the host is replaced; with this one the scheme is https.
jest.mock('@/constants/settings', () => ({
  settings: { ...jest.requireActual('@/constants/settings').settings, siteHost: 'zelto.example' },
}));
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const page = 'https://zelto.example/terms';
/**
 * Read anew at each use, since a later render brings new handlers. Before the first render it
 * gives undefined.
 */
const view = () => jest.mocked(WebView).mock.lastCall?.[0] as unknown as ComponentProps<typeof WebView>;
const opened = () => standIns.calls('system').map(({ args }) => args[0]);

beforeEach(() => {
  standIns.reset();
  jest.mocked(WebView).mockClear();
});

// The look-alikes carry the name inside a longer host, in front of a foreign domain, in a path,
// and before an `@`, where it is a user name and the host is `evil.test`.
test.each([
  [page, true],
  ['https://help.zelto.example/a?b=c', true],
  ['http://zelto.example/terms', false],
  ['https://evil-zelto.example/', false],
  ['https://zelto.example.evil.test/', false],
  ['https://evil.test/zelto.example', false],
  ['https://zelto.example@evil.test/', false],
  ['javascript:alert("https://zelto.example")', false],
  ['', false],
])('%s is a page of our site: %s', (address, isOurs) => {
  expect(isSitePage(address)).toBe(isOurs);
});

test('links to elsewhere leave the app, and no property of a caller changes that', async () => {
  const loose = {
    source: { uri: 'https://evil.test/' },
    onShouldStartLoadWithRequest: () => true,
    allowFileAccess: true,
    onMessage: () => {},
  };
  await render(<PageView address={page} {...loose} />);
  const { source, allowFileAccess, onMessage, onShouldStartLoadWithRequest } = view();
  expect({ source, allowFileAccess, onMessage }).toEqual({
    source: { uri: page },
    allowFileAccess: false,
    onMessage: undefined,
  });
  const goTo = (url: string) => onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never);
  expect([goTo(`${page}#2`), goTo('https://other.test/'), goTo('file:///etc/hosts')]).toEqual([
    true,
    false,
    false,
  ]);
  // The file address was refused as well, but without being handed to the system.
  expect(opened()).toEqual(['https://other.test/']);
});

test('a page that the phone has dropped for want of memory is loaded again', async () => {
  const mounted = jest.fn();
  jest.mocked(WebView).mockImplementation((() => {
    // With no dependencies the effect runs once for each mount, so its count tells a new view from
    // a mere redraw.
    useEffect(mounted, []);
    return null;
  }) as never);
  await render(<PageView address={page} />);
  await act(async () => view().onContentProcessDidTerminate?.({} as never));
  await act(async () => view().onRenderProcessGone?.({ nativeEvent: { didCrash: false } } as never));
  // One first mount and one more after each of the two events.
  expect(mounted).toHaveBeenCalledTimes(3);
});

const open = (url: string) =>
  render(
    <NavigationContainer>
      <NativeWebViewer route={{ params: { url, title: 'Earn more' } }} />
    </NavigationContainer>,
  );
const inBrowser = () => screen.queryByRole('button', { name: 'Open in browser' });

test.each<[string, () => void]>([
  ['cannot be loaded', () => view().onError?.({} as never)],
  [
    'leads to another site',
    () => view().onNavigationStateChange?.({ url: 'https://evil.test/', title: '' } as never),
  ],
])('a page that %s is offered to the browser', async (_name, fail) => {
  await open(page);
  expect(inBrowser()).toBeNull();
  await act(async () => fail());
  await userEvent.press(screen.getByText('Open in browser'));
  // The browser gets the page that was asked for, not the foreign address to which the view had
  // moved.
  expect(opened()).toEqual([page]);
});

test.each([
  ['https://evil.test/', true],
  ['javascript:alert(1)', false],
])('%s is never shown in the app; offered to the browser: %s', async (url, isOffered) => {
  await open(url);
  expect([jest.mocked(WebView).mock.calls.length, inBrowser() !== null]).toEqual([0, isOffered]);
});
