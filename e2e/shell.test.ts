/*
 * Checks where the app takes its member when links, notifications, restarts and a lost connection
 * get in each other's way. Screens are told by the console messages the app writes on entering
 * them; `watchScreens` collects these, so a test can wait for a screen and also show that one
 * never came. It hears only what follows its call, so where it is called decides which screens
 * count. The last test reads the route tables as text and sends a link to each name that may be
 * opened that way.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, openApp, PATIENCE_MS, signIn, useJourney, walkthrough } from './harness.ts';

const journey = useJourney();

/** The names of the screens that the member comes to from now on. */
function watchScreens(page: Page) {
  // Callers and the listener share this one array. Whoever wants to start afresh must empty it in
  // place, by setting its length to 0.
  const seen: string[] = [];
  const waiting = new Set<() => void>();
  page.on('console', (message) => {
    // A message that holds "Screen View Wallet", quotes included, gives Wallet. Any other gives no
    // name and is passed over.
    const [, name] = message.text().match(/"Screen View (\w+)"/) ?? [];
    if (!name) return;
    seen.push(name);
    // A look that succeeds takes itself out while the set is being walked, which a Set allows
    // without passing over the others.
    for (const look of waiting) look();
  });
  /** Resolves when `isThere` holds, to false when it still does not after some seconds. */
  const until = (isThere: () => boolean, patience = PATIENCE_MS) =>
    new Promise<boolean>((resolve) => {
      const end = (result: boolean) => {
        clearTimeout(timer);
        waiting.delete(look);
        resolve(result);
      };
      const look = () => isThere() && end(true);
      // The timer has to exist before the first look: a condition that holds already calls `end`
      // at once, and `end` reads it. When the time runs out, `end` gets false as its argument.
      const timer = setTimeout(end, patience, false);
      waiting.add(look);
      look();
    });
  return {
    seen,
    until,
    // A screen seen earlier satisfies this at once, so it doesn't prove a second visit.
    cameTo: async (name: string) => assert.ok(await until(() => seen.includes(name)), name),
  };
}

test('an invitation greets a visitor, and is still there after a restart', async () => {
  const page = await journey.newPhone();
  await walkthrough(page);
  const screens = watchScreens(page);
  const { url } = await journey.sandbox.openLink({ kind: 'invite', login: 'ada@zelto.test' });
  await page.getByText('You were referred by:').waitFor();

  await openApp(page, url);
  await journey.tapNotification('Wallet');
  await page.getByRole('button', { name: 'Start earning' }).click();
  await walkthrough(page);
  await page.reload();
  await page.getByText('Referred by Ada Moreno').waitFor();
  // Asked at the very end, so a Wallet that opened at any step since the watch began would show.
  assert.ok(!screens.seen.includes('Wallet'));
});

test('a party waits for its campaign and for its member to be home, and opens once; a notification opens its screen', async () => {
  const page = await journey.newPhone();
  const screens = watchScreens(page);
  // Holds back the answer about campaigns until the test resolves it. The route is set before the
  // sign-in, so even the first such request has to wait.
  const campaigns = Promise.withResolvers<void>();
  await page.route('**/campaigns-access', async (route) => {
    await campaigns.promise;
    await route.continue();
  });
  await journey.sandbox.openLink({ kind: 'party' });
  await signIn(page);
  await homeTab(page);
  await journey.tapNotification('Wallet');
  await screens.cameTo('Wallet');
  const badges = await page.evaluate(() =>
    window.zeltoStandIns.calls('localNotifications').filter(({ call }) => call === 'setBadge'),
  );
  assert.deepEqual(badges.at(-1)?.args, [0]);
  // Two things are missing at this point: the campaign is unknown, and the member is on the Wallet
  // instead of at home.
  assert.ok(!screens.seen.includes('Party'));

  // The wait begins before the gate opens, or the answer could slip by unseen.
  const known = page.waitForResponse(/campaigns-access/);
  campaigns.resolve();
  await known;
  await page.getByRole('button', { name: 'Back' }).last().click();
  await screens.cameTo('Party');
  await page.getByRole('button', { name: 'Join party' }).waitFor();
  await page.reload();
  await homeTab(page);
  // The list outlives the reload, so a party that opened again would be counted twice.
  assert.equal(screens.seen.filter((name) => name === 'Party').length, 1);
});

test('a merchant’s link brings a visitor to the merchant once they are in', async () => {
  const page = await journey.newPhone();
  const screens = watchScreens(page);
  const { url } = await journey.sandbox.openLink({ kind: 'merchant' });
  await page.goto(url);
  await signIn(page);
  await screens.cameTo('MerchantDetails');
  // The start of a signed-in app takes the link too.
  screens.seen.length = 0;
  // With the list emptied, only a new visit to the merchant can satisfy the next wait.
  await page.goto(url);
  await screens.cameTo('MerchantDetails');
});

test('a paused member stays on the one page, whatever a link or a notification asks for', async () => {
  const page = await journey.newPhone();
  await walkthrough(page);
  // Begins after the walkthrough, whose screens would otherwise spoil the comparison at the end.
  const screens = watchScreens(page);
  await signIn(page, 'cleo@zelto.test');
  const paused = page.getByRole('heading', { name: 'Account Paused' });
  await paused.waitFor();
  const { url } = await journey.sandbox.openLink({ kind: 'screen', screen: 'Wallet' });
  await journey.tapNotification('Wallet');
  await openApp(page, url);
  await paused.waitFor();
  await journey.sandbox.openLink({ kind: 'invite' });
  await journey.tapNotification('Support');
  await paused.waitFor();
  // Compared as sets, since the one screen may be entered several times.
  assert.deepEqual(new Set(screens.seen), new Set(['FailedAccountScreen']));
});

test('the app says when it is offline, and starts and moves even when every request fails', async () => {
  const page = await journey.newPhone();
  const notice = page.getByText('No Internet Connection');
  await walkthrough(page);
  await page.context().setOffline(true);
  await notice.waitFor();
  await page.context().setOffline(false);
  await notice.waitFor({ state: 'detached' });

  // What only the outside services need.
  await page.route(/gateway|segment|logger|app-open-trigger|network\/set|campaigns-access/, (route) =>
    route.abort(),
  );
  await signIn(page);
  await homeTab(page);
  // From here the app's own requests fail too, and the restart has to reach the home page without
  // them.
  await page.route('**/api/**', (route) => route.abort());
  await page.reload();
  await homeTab(page);
  const screens = watchScreens(page);
  // The bar is still sliding in.
  await page.getByRole('tab', { name: 'Parties' }).click({ force: true, delay: 200 });
  await screens.cameTo('PartyLanding');
});

test('logos that a bad line has lost come once it is good', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  /** A picture that could not be loaded leaves its box empty. */
  const untilLost = (areLost: boolean) =>
    page.waitForFunction(
      (wanted) => !!document.querySelector('[data-expoimage]:not(:has(img))') === wanted,
      areLost,
    );
  await page.route(/logo/, (route) => route.abort());
  await page.getByRole('tab', { name: 'Discover' }).click();
  await untilLost(true);
  await page.unroute(/logo/);
  // Nothing is reloaded here: the app has to ask for the lost pictures again by itself. The wait
  // for an empty box above matters, because a page without any boxes would pass this one.
  await untilLost(false);
});

/**
 * Resolved from this module's own place, so the directory the tests are started in doesn't matter.
 */
const source = (path: string) => readFileSync(new URL(`../src/${path}`, import.meta.url), 'utf8');

/** All registered names, without those that only the app itself may open, or that are for other members. */
function linkedRoutes(): string[] {
  // The tabs come first: on the way to them the app would ask whether a form that lies above may be left.
  const tables = ['party', 'home', 'maximize', 'main', 'shared', 'drawer', 'social', 'wallet'].map((table) =>
    source(`navigation/${table}Routes.ts`),
  );
  // Each row runs from just behind one `name: '` to the next, and what precedes the first is
  // dropped. From "Wallet', fromLinks: 'never'" comes the name Wallet. The other properties must
  // follow the name in the tables, or they would count for the row before.
  const rows = tables.flatMap((table) => table.split(/\bname: '/).slice(1));
  const names = (some: string[]) => some.map((row) => row.slice(0, row.indexOf("'")));
  const closed = names(rows.filter((row) => /fromLinks: 'never'|opensFor: '(un|birthday)/.test(row)));
  // If the tables came to be written differently, the pattern might find nothing and closed
  // screens would be opened. One name known to be closed guards against that.
  assert.ok(closed.includes('NativeWebViewer'));
  // A name that is closed in one table is left out even if another lists it as open.
  return [...new Set(names(rows))].filter((name) => !closed.includes(name));
}

test('every screen that a link may open opens, and none breaks the app', async () => {
  const page = await journey.newPhone();
  const screens = watchScreens(page);
  const broken: string[] = [];
  // Read by the listener below when an error occurs, so an error is noted under the screen being
  // tried at that moment.
  let current = '';
  page.on('pageerror', (error) => broken.push(`${current}: ${error.message}`));
  const requests = new Set<unknown>();
  // An event source stays open, and would keep the set from ever becoming empty.
  page.on('request', (request) => request.resourceType() !== 'eventsource' && requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
  await signIn(page);
  await homeTab(page);

  // The tabs are where it starts, and the pages of one balance, payment or party leave again when nobody says which.
  const others = ['DrawerNav', 'BottomTabNavigator', 'BalanceBreakdown', 'P2PTransactionDetails', 'Party'];
  const routes = linkedRoutes().filter((name) => !others.includes(name));
  // Guards against a short list, with which the loop would pass after trying next to nothing.
  assert.ok(routes.length > 100);
  for (current of routes) {
    // Any screen logged after this count is taken as the opening, whatever its name.
    const before = screens.seen.length;
    await page.evaluate((screen) => window.zeltoStandIns.send({ type: 'link', params: { screen } }), current);
    if (!(await screens.until(() => screens.seen.length > before, 20_000)))
      broken.push(`${current}: did not open`);
    // It leaves for the home page by itself, with everything that was open.
    if (current === 'HomePageLoadingAnimation') await homeTab(page);
    // A screen may also break on what it has asked for.
    const patience = Date.now() + 5000;
    // Ends as soon as no request is open, and after five seconds at the latest.
    while (requests.size > 0 && Date.now() < patience) {
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    // The failure is noted and the app brought home again, so that one broken screen doesn't end
    // the round.
    if (await page.getByText('Whoops!').count()) {
      broken.push(`${current}: Whoops!`);
      await page.getByRole('button', { name: 'Try again' }).click();
      await homeTab(page);
    }
  }
  assert.deepEqual(broken, []);
});
