import assert from 'node:assert/strict';
import { after, afterEach, before } from 'node:test';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startSandbox, type TestSandbox } from '../sandbox/testing.ts';

const web = process.env.ZELTO_WEB_BUILD;
const executablePath = process.env.CHROMIUM_PATH;

export interface Journey {
  sandbox: TestSandbox;
  /** A phone of its own: nothing stored, nobody signed in. */
  newPhone(size?: { width: number; height: number }): Promise<Page>;
}

/** One sandbox and one browser for a file of journeys. A page error fails the journey that raised it. */
export function useJourney(): Journey {
  let browser: Browser;
  const pageErrors: string[] = [];
  const journey = {
    newPhone: async (size = { width: 390, height: 844 }) => {
      const context = await browser.newContext({ viewport: size, hasTouch: true, isMobile: true });
      context.setDefaultTimeout(20_000);
      const page = await context.newPage();
      page.on('pageerror', (error) => pageErrors.push(error.stack ?? error.message));
      await openApp(page, journey.sandbox.url);
      return page;
    },
  } as Journey;

  before(async () => {
    if (!web) throw new Error('ZELTO_WEB_BUILD names no folder with a web build: run `npm test`.');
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

/** Starts the app anew. From then on it hears what the sandbox sends. */
export async function openApp(page: Page, address: string) {
  const listening = page.waitForResponse((answer) => answer.url().endsWith('/sandbox/events'));
  await page.goto(address);
  await listening;
}

/** Signs a member in through the portal, which every seeded member has the same password for. */
export async function signIn(page: Page, login = 'ada@zelto.test') {
  await page.getByRole('button', { name: 'Continue' }).click();
  const portal = page.frameLocator('iframe[title="Sign in"]');
  await portal.getByLabel('Email or phone').fill(login);
  await portal.getByLabel('Password').fill('sandbox1');
  await portal.getByRole('button', { name: 'Log in' }).click();
}
