import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

const type = async (page: Page, digits: string) => {
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).click();
};
const typeTwice = async (page: Page, digits: string) => {
  await type(page, digits);
  await page.getByRole('img', { name: '0 of 4 digits entered' }).waitFor();
  await type(page, digits);
};
const choose = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();
/** A message covers the page until it is closed. */
const closeMessage = async (page: Page, text: string) => {
  await page.getByText(text).waitFor();
  await page.keyboard.press('Escape');
};
const faceAnswers = (page: Page, answer: string) =>
  page.evaluate((next) => window.zeltoStandIns.next('biometrics', next), answer);
const openPage = (data: Record<string, string>) =>
  journey.sandbox.emit({ type: 'link', params: { '+clicked_branch_link': true, ...data } });

test('a member without a PIN creates one, changes it, forgets it, and pays with the face', async () => {
  const { sandbox } = journey;
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page, 'finn@zelto.test');
  await homeTab(page);
  await openPage({ screen: 'PrivacyAndSecurity' });

  await choose(page, 'PIN');
  await type(page, '1234');
  await page.getByRole('img', { name: '0 of 4 digits entered' }).waitFor();
  await type(page, '1235');
  await choose(page, 'OK');
  await page.getByRole('heading', { name: 'Create a PIN' }).waitFor();
  await typeTwice(page, '1234');
  await page.getByRole('heading', { name: 'Authentically you' }).waitFor();
  await closeMessage(page, 'Your PIN has been created.');
  await choose(page, 'Set up later in Privacy & Security');
  await page.getByRole('switch', { name: 'Face ID' }).waitFor();

  await choose(page, 'PIN');
  await type(page, '1234');
  await page.getByRole('heading', { name: 'Create a PIN' }).waitFor();
  await typeTwice(page, '2468');
  await closeMessage(page, 'Your PIN has been changed.');

  await choose(page, 'PIN');
  await choose(page, 'Forgot PIN?');
  await journey.enterCode(page, '+12135550106');
  await choose(page, 'Continue');
  await page.getByRole('heading', { name: 'Create a PIN' }).waitFor();
  await typeTwice(page, '1357');
  await closeMessage(page, 'Your PIN has been created.');
  await choose(page, 'Set up later in Privacy & Security');
  await homeTab(page);

  await openPage({ screen: 'PrivacyAndSecurity' });
  await faceAnswers(page, 'succeed');
  await page.getByRole('switch', { name: 'Face ID' }).click();
  await type(page, '1357');
  await page.getByRole('switch', { name: 'Face ID', checked: true }).waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  // The PIN was typed a moment ago, yet after a refused face it is asked for again.
  await faceAnswers(page, 'cancel');
  await openPage({ GCId: 'a gift card' });
  await page.getByText('Enter your 4-digit secure PIN to show this card.').waitFor();
  await type(page, '1357');
  await page.getByText('Enter your 4-digit secure PIN to show this card.').waitFor({ state: 'detached' });

  await sandbox.forgetRequests();
  await openPage({ GCId: 'another gift card' });
  await page.waitForTimeout(500);
  assert.deepEqual(await sandbox.requests('/api/v2/user/pin-code/check'), []);
  assert.equal(await page.getByText('Enter your 4-digit secure PIN').count(), 0);
});
