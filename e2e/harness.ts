import { after, before } from 'node:test';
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
  const journey = {
    newPhone: async (size = { width: 390, height: 844 }) => {
      const context = await browser.newContext({ viewport: size, hasTouch: true, isMobile: true });
      context.setDefaultTimeout(20_000);
      const page = await context.newPage();
      page.on('pageerror', (error) => console.error(`Page error: ${error.stack ?? error.message}`));
      await page.goto(journey.sandbox.url);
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
  after(async () => {
    await browser?.close();
    await journey.sandbox?.stop();
  });
  return journey;
}
