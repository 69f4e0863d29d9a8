import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { useJourney } from './harness.ts';

const journey = useJourney();

async function signIn(page: Page, login: string) {
  await page.getByRole('button', { name: 'Continue' }).click();
  const portal = page.frameLocator('iframe[title="Sign in"]');
  await portal.getByLabel('Email or phone').fill(login);
  await portal.getByLabel('Password').fill('sandbox1');
  await portal.getByRole('button', { name: 'Log in' }).click();
}

const walkthrough = (page: Page) => page.getByRole('heading', { name: 'Your money on max' }).waitFor();
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' }).waitFor();

test('a member signs in, stays signed in, and logs out', async () => {
  const page = await journey.newPhone();
  await walkthrough(page);
  await journey.sandbox.fault({ on: '/api/v2/user/profile', delay: 1000 });
  await signIn(page, 'ada@zelto.test');
  await page.getByText('Logging in...').waitFor();
  await homeTab(page);
  assert.equal(await page.getByRole('tab').count(), 4);

  const picture = `${journey.sandbox.url}/sandbox/page/picture.png`;
  const message = {
    notification: { title: 'Cashback', body: 'Ben paid for coffee' },
    data: { image: picture },
  };
  await journey.sandbox.emit({ type: 'push', message, opened: false });
  await page.getByRole('button', { name: 'Cashback' }).locator('img').waitFor();

  await page.reload();
  await homeTab(page);
  assert.equal(await page.getByText('Your money on max').count(), 0);

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Accounts' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await walkthrough(page);
  await page.reload();
  await walkthrough(page);
});

test('a session that was ended elsewhere shows its member out', async () => {
  const page = await journey.newPhone();
  // Tokens that are always about to run out: the next request after the revocation finds out.
  await journey.sandbox.settings({ accessTokenSeconds: 30 });
  await signIn(page, 'ada@zelto.test');
  await homeTab(page);
  await journey.sandbox.revokeSessions('ada@zelto.test');
  await page.reload();
  await walkthrough(page);
  await page.reload();
  await walkthrough(page);
});

test('a paused member can only ask for help or leave', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page, 'cleo@zelto.test');
  await page.getByRole('heading', { name: 'Account Paused' }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Logout' }).click();
  await walkthrough(page);
  await page.reload();
  await walkthrough(page);
});
