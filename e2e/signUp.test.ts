/*
 * Takes an invited visitor through the whole registration, with a restart in the middle and an
 * e-mail address that is taken before the end. The order matters: the invitation comes before the
 * account, and its trace is looked for in the last request. `step` waits for a page by its
 * heading, and `next` leaves it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, openPortal, useJourney } from './harness.ts';

const journey = useJourney();

async function comeWithApple(page: Page) {
  const portal = await openPortal(page);
  await portal.getByRole('link', { name: 'Sign in with Apple' }).click();
  await page.getByRole('alertdialog', { name: 'Sign in with Apple' }).getByRole('button').first().click();
}

const step = (page: Page, title: string) => page.getByRole('heading', { name: title, exact: true }).waitFor();
const next = (page: Page) => page.getByRole('button', { name: 'Next' }).click();

test('an invited visitor becomes a member, across a restart and a lost e-mail address', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  await page.getByRole('button', { name: 'Continue' }).waitFor();
  await journey.sandbox.openLink({ kind: 'invite', login: 'ada@zelto.test' });
  await step(page, 'You were referred by:');
  await page.getByText('Ada M', { exact: true }).waitFor();
  await page.getByRole('button', { name: 'Start earning' }).click();

  await comeWithApple(page);
  await step(page, 'Enter mobile number');
  await page.getByLabel('Phone number', { exact: true }).fill('2135550155');
  await next(page);
  await step(page, 'Enter 6-digit code');
  await journey.enterCode(page, '+12135550155');
  await next(page);
  await step(page, 'Enter your email');

  await page.reload();
  // Whoever comes back with Apple goes on at the birthday: neither the phone number nor the e-mail
  // address is asked for again.
  await comeWithApple(page);
  await step(page, 'Enter your birthday');
  await page.getByRole('slider', { name: 'Year' }).press('PageUp');
  await next(page);
  // Another member gets the newcomer's address just before the registration is sent, so the
  // conflict shows only then.
  await journey.sandbox.changeMember('ben@zelto.test', { emailAddress: 'avery@example.com' });
  await page.getByRole('button', { name: 'I have read and accept' }).click();

  await page.getByText('Email taken.').waitFor();
  await step(page, 'Enter your email');
  await page.getByRole('button', { name: 'Close' }).click();
  assert.equal(await page.getByPlaceholder('name@example.com').inputValue(), 'avery@example.com');
  await page.getByPlaceholder('name@example.com').fill('avery@zelto.test');
  // Each turn leaves one page and waits for the one after it, so the pages filled in before are
  // walked through again.
  for (const title of ['First name', 'Last name', 'Enter your birthday']) {
    await next(page);
    await step(page, title);
  }
  await next(page);
  await page.getByRole('button', { name: 'I have read and accept' }).click();
  await page.getByRole('status', { name: 'Creating your account' }).waitFor();
  await homeTab(page);

  const bodies = (await journey.sandbox.requests('/api/v2/user/register')).map(({ body }) => body);
  assert.equal(bodies.length, 2);
  // The first request was refused for its address. The second must still carry the invitation,
  // which came before the reload.
  assert.ok((bodies[1] as { referralDetails: { referralLinkId?: string } }).referralDetails.referralLinkId);
});
