import assert from 'node:assert/strict';
import { after, afterEach, before } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startSandbox, type TestSandbox } from '../sandbox/testing.ts';

const web = process.env.ZELTO_WEB_BUILD;
const executablePath = process.env.CHROMIUM_PATH;

/** How long a page may take for one step. */
export const PATIENCE_MS = 60_000;

export interface Journey {
  sandbox: TestSandbox;
  /** A phone of its own: nothing stored, nobody signed in. */
  newPhone(size?: { width: number; height: number }, pointer?: 'finger' | 'mouse'): Promise<Page>;
  /** A notification that is tapped while the app is away. It names a screen, and perhaps the account that it is about. */
  tapNotification(screen: string, accountId?: string): Promise<unknown>;
  /** Fills in the one-time code that was sent to an address or number. */
  enterCode(page: Page, sentTo: string): Promise<void>;
}

/** One sandbox and one browser for a file of journeys. A page error fails the journey that raised it. */
export function useJourney(): Journey {
  let browser: Browser;
  const pageErrors: string[] = [];
  const journey = {
    newPhone: async (size = { width: 390, height: 844 }, pointer = 'finger') => {
      const isTouched = pointer === 'finger';
      const context = await browser.newContext({ viewport: size, hasTouch: isTouched, isMobile: isTouched });
      // A busy machine is slow, not wrong.
      context.setDefaultTimeout(PATIENCE_MS);
      const page = await context.newPage();
      page.on('pageerror', (error) => pageErrors.push(error.stack ?? error.message));
      await openApp(page, journey.sandbox.url);
      return page;
    },
    tapNotification: (screen, accountId) =>
      journey.sandbox.emit({ type: 'push', message: { data: { screen, accountId } }, opened: true }),
    enterCode: async (page, sentTo) => {
      const field = page.getByRole('textbox', { name: 'Code of 6 digits' });
      await field.waitFor();
      // Some pages show the field before the code has been sent.
      const code = await until(() => journey.sandbox.lastCode(sentTo), `a code for ${sentTo}`);
      await field.fill(code);
    },
  } as Journey;

  before(async () => {
    if (!web) throw new Error('ZELTO_WEB_BUILD names no folder with a web build: use `npm run journey`.');
    journey.sandbox = await startSandbox({ web });
    browser = await chromium.launch({
      executablePath,
      args: ['--disable-quic', '--disable-background-networking'],
    });
  });
  afterEach(() => assert.deepEqual(pageErrors.splice(0), []));
  after(async () => {
    await browser?.close();
    await journey.sandbox?.stop();
  });
  return journey;
}

/** Asks again until there is an answer, for what no page's locator can wait for. */
export async function until<Answer>(ask: () => Promise<Answer | undefined | false>, what: string) {
  for (const end = Date.now() + PATIENCE_MS; Date.now() < end; await setTimeout(100)) {
    const answer = await ask();
    if (answer) return answer;
  }
  return assert.fail(`Waited in vain for ${what}.`);
}

/** Starts the app anew. From then on it hears what the sandbox sends. */
export async function openApp(page: Page, address: string) {
  const listening = page.waitForResponse((answer) => answer.url().endsWith('/sandbox/events'));
  await page.goto(address);
  await listening;
}

/** The next answer to a request that says this, for what no page shows. Begin to wait before it is sent. */
export const answerTo = (page: Page, request: RegExp) =>
  page.waitForResponse((answer) => request.test(answer.request().postData() ?? ''));

/** Where a visitor starts. */
export const walkthrough = (page: Page) => page.getByRole('heading', { name: 'Your money on max' }).waitFor();

/** Where a member starts. The tab bar slides in, and a tap on its way would miss. */
export async function homeTab(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.waitForFunction(() => {
    const bar = document.querySelector('[data-testid="tab-bar"]');
    return !!bar && bar.getBoundingClientRect().bottom <= window.innerHeight + 1;
  });
}

/** Opens the sign-in portal, which a browser shows in a frame. */
export async function openPortal(page: Page) {
  await page.getByRole('button', { name: 'Continue' }).click();
  return page.frameLocator('iframe[title="Sign in"]');
}

/** Signs a member in through the portal, which every seeded member has the same password for. */
export async function signIn(page: Page, login = 'ada@zelto.test') {
  const portal = await openPortal(page);
  await portal.getByLabel('Email or phone').fill(login);
  await portal.getByLabel('Password').fill('sandbox1');
  await portal.getByRole('button', { name: 'Log in' }).click();
}

/** Opens the app's own login screen, where `logIn` signs a member in. */
export async function openLogin(page: Page) {
  const portal = await openPortal(page);
  await portal.getByRole('link', { name: 'Use my password in the app' }).click();
}

export async function logIn(page: Page, login: string, password = 'sandbox1') {
  await page.getByLabel('Your email or phone number').fill(login);
  await page.getByLabel('Your password').fill(password);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

export async function openMenu(page: Page) {
  // A hasty second tap must not close it again.
  await page.getByRole('button', { name: 'Menu' }).dblclick();
  await page.getByRole('button', { name: 'Close menu' }).waitFor();
}
