/*
 * Covers three ways in which a member proves who they are with a code: on a new phone, after
 * forgetting the password, and for an e-mail address not yet proven. All three share the step that
 * enters the code, and differ in where it was sent and in what opens afterwards.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, logIn, openLogin, useJourney } from './harness.ts';

const journey = useJourney();

/**
 * Needs the address exactly as the sandbox sent to it, since the code is looked up by it. The
 * heading comes first, so that nothing is typed into the page before.
 */
async function proveWithCode(page: Page, sentTo: string) {
  await page.getByRole('heading', { name: 'Enter 6-digit code' }).waitFor();
  await journey.enterCode(page, sentTo);
  await page.getByRole('button', { name: 'Submit' }).click();
}

test('a member proves a new phone with the code from the e-mail, once', async () => {
  const page = await journey.newPhone();
  await openLogin(page);
  // Written with a capital here, while the code below goes to the address in small letters: the
  // case does not matter for logging in.
  await logIn(page, 'Ben@zelto.test');
  await page.getByText(/Please wait \d+s$/).waitFor();
  // The click waits until the button can be pressed, and so sits out the seconds that are counted
  // down.
  await page.getByRole('button', { name: 'Resend code' }).click();
  await page.getByText('New verification code sent.').waitFor();
  await proveWithCode(page, 'ben@zelto.test');
  await homeTab(page);
});

test('a forgotten password gives way to a new one', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  await openLogin(page);
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  await page.getByLabel('Phone number', { exact: true }).fill('2135550101');
  await page.getByRole('button', { name: 'Reset', exact: true }).click();
  // The number was typed without its country code, but the message goes to the full one.
  await proveWithCode(page, '+12135550101');
  await page.getByLabel('New password').fill('brand new');
  await page.getByRole('button', { name: 'Reset password' }).click();
  await page.getByText('Your new password has been created').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  // Without a third argument this tries the usual password, which the reset has made invalid.
  await logIn(page, 'ada@zelto.test');
  // The refused password is taken out of its field.
  await page.waitForFunction(
    () => document.querySelector<HTMLInputElement>('[data-testid="pwd-input"]')?.value === '',
  );
  // A refusal empties the password and leaves the login, so the member need not type both again.
  assert.equal(await page.getByLabel('Your email or phone number').inputValue(), 'ada@zelto.test');
  await logIn(page, 'ada@zelto.test', 'brand new');
  await homeTab(page);
});

test('a proven e-mail address leads back to the account page', async () => {
  const page = await journey.newPhone();
  await openLogin(page);
  await logIn(page, 'finn@zelto.test');
  await homeTab(page);
  await journey.sandbox.openLink({ kind: 'screen', screen: 'AccountInfo' });
  await page.getByText('Verify', { exact: true }).click();
  await proveWithCode(page, 'finn@zelto.test');
  await page.getByText('Legal First Name').waitFor();
  // A count does not wait, so the line before first makes sure that the account page is back.
  assert.equal(await page.getByText('Verify', { exact: true }).count(), 0);
});
