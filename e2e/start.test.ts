import assert from 'node:assert/strict';
import { test } from 'node:test';
import { answerTo, homeTab, openApp, signIn, useJourney } from './harness.ts';

const journey = useJourney();

/** Runs in the page before the app: counts the modules that run until the text stands there. */
function countModules(text: string) {
  let define: (factory: () => void, ...rest: unknown[]) => void;
  const seen = { modules: 0, atFirstScreen: 0 };
  Object.assign(window, { seen });
  Object.defineProperty(window, '__d', {
    set: (value) => {
      define = value;
    },
    get:
      () =>
      (factory: (...args: unknown[]) => void, ...rest: unknown[]) =>
        define(
          (...args: unknown[]) => {
            seen.modules += 1;
            factory(...args);
          },
          ...rest,
        ),
  });
  new MutationObserver(() => {
    if (document.body?.textContent?.includes(text)) seen.atFirstScreen ||= seen.modules;
  }).observe(document, { childList: true, subtree: true });
}

/**
 * What stands on the first screen runs some 470 modules, and for a member some 760. One import too many on its way there, of a
 * spinner that brings the animation library or of an index that brings every screen, adds hundreds that each start then waits for.
 */
const firstScreens = {
  visitor: { text: 'Your money on max', most: 510 },
  // The GraphQL client alone is more than a hundred: its requests come after the first screen.
  member: { text: 'Discover', most: 820 },
};

for (const [who, { text, most }] of Object.entries(firstScreens)) {
  test(`the first screen of a ${who} waits for nothing that only later ones need`, async () => {
    const page = await journey.newPhone();
    if (who === 'member') {
      await signIn(page);
      await homeTab(page);
    }
    await page.addInitScript(countModules, text);
    await page.reload();
    const counted = await page.waitForFunction(
      () => (window as unknown as { seen: { atFirstScreen: number } }).seen.atFirstScreen,
    );
    const atFirstScreen = await counted.jsonValue();
    assert.ok(atFirstScreen > 300, `only ${atFirstScreen} modules were counted`);
    assert.ok(
      atFirstScreen < most,
      `${atFirstScreen} modules ran before the first screen, at most ${most} may. Something on its way there imports what only ` +
        'later pages need: import the one file instead of an index, and what is heavy only where it is shown.',
    );
  });
}

test('a member comes home however late the code of their pages arrives', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  await page.route(/allRoutes/, async (route) => {
    // The start has been decided by then, and shows its spinner.
    await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
    await route.continue();
  });
  await page.reload();
  await homeTab(page);
});

test('nothing turns where nobody looks', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  // The tabs behind are made by then.
  await page.getByTestId('parties').waitFor({ state: 'attached' });
  await page.waitForFunction(() => document.getAnimations().length === 0);
});

test('a start asks for nothing twice', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  // What the page of the sign-in still asks for is none of the start's.
  await page.goto('about:blank');
  const asked: string[] = [];
  page.on('request', (request) => {
    const body = request.postData();
    if (body && /graphql|merchant/.test(request.url())) asked.push(body);
  });
  // The tabs behind home fill last.
  const shops = answerTo(page, /getMerchantCategories/);
  const parties = answerTo(page, /getInitialPartiesData/);
  await openApp(page, journey.sandbox.url);
  await Promise.all([shops, parties]);
  await homeTab(page);
  assert.ok(asked.length > 5, `only ${asked.length} requests were seen`);
  assert.deepEqual(
    asked.filter((body, place) => asked.indexOf(body) !== place),
    [],
  );
});
