/*
 * Covers three journeys: changing the settings while one request hangs and another is refused,
 * reaching support without a verified phone number, and opening pages by tapping notifications.
 * The last one cares about the pages beneath as much as about the one on top.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { homeTab, logIn, openLogin, signIn, useJourney } from './harness.ts';

const journey = useJourney();

const settings = '/api/v2/notifications/settings';

test('a member asks for less, and a switch that the backend refuses turns back alone', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page);
  await homeTab(page);
  await journey.tapNotification('NotificationSettingsStack');
  await page.getByRole('radio', { name: 'The Minimum' }).click();
  await page.getByRole('radio', { name: 'The Minimum', checked: true }).waitFor();
  await page.getByRole('button', { name: 'Advanced settings' }).click();
  await page.getByRole('button', { name: 'Email Notifications' }).click();

  const toggle = (name: string) => page.getByRole('switch', { name });
  await toggle('In-Store Offers').waitFor();
  // `isChecked` and `isDisabled` do not wait for a state to come about, so the switches must have
  // appeared first.
  assert.equal(await toggle('In-Store Offers').isChecked(), false);
  assert.equal(await toggle('Payment Activity').isDisabled(), true);

  // The first is still under way when the second is refused.
  await journey.sandbox.fault({ on: `${settings}/update-subscription`, held: true });
  await toggle('In-Store Offers').click();
  // Makes sure that the held fault has caught the first switch before the next fault is set;
  // otherwise the refusal could hit the wrong request.
  await journey.sandbox.heldRequest();
  await journey.sandbox.fault({ on: `${settings}/update-subscription`, status: 400 });
  await toggle('Bonus Updates').click();
  await page.getByRole('img', { name: 'Not changed' }).waitFor();
  assert.equal(await toggle('Bonus Updates').isChecked(), false);
  // The refusal must undo only its own switch, although the first one has no answer yet.
  assert.equal(await toggle('In-Store Offers').isChecked(), true);
  await journey.sandbox.release();

  // Leaving and reopening the page shows whether the result outlives it: one change kept, the
  // other not.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Email Notifications' }).click();
  await page.getByRole('switch', { name: 'In-Store Offers', checked: true }).waitFor();
  assert.equal(await toggle('Bonus Updates').isChecked(), false);
});

test('a visitor whose phone number was never verified reaches customer service', async () => {
  const page = await journey.newPhone();
  await openLogin(page);
  await logIn(page, 'dan@zelto.test');

  await page.getByRole('button', { name: 'Contact support' }).click();
  await page.getByRole('heading', { name: 'Support' }).waitFor();
  await page.getByRole('button', { name: /^Email us/ }).click();
  // The calls are recorded inside the page, so they are read there. Joined, their arguments must
  // start as a mail link and end with VISITOR.
  const opened = await page.evaluate(() => window.zeltoStandIns.calls('system').flatMap(({ args }) => args));
  assert.match(opened.join(), /^mailto:.*VISITOR$/);

  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('heading', { name: 'Support' }).waitFor({ state: 'detached' });
  await page.getByText('Verify your account.').waitFor();
});

test('a notification opens a page of the wallet for a member who is in the wallet already', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  await journey.tapNotification('Wallet');
  await page.getByRole('button', { name: 'Move money' }).click();
  await page.getByText('Withdraw from Zelto').waitFor();
  await journey.tapNotification('BalanceDetails');
  await page.getByRole('button', { name: /^Rewards Balance/ }).waitFor();
  // The sheet belongs to the page below.
  await page.getByText('Withdraw from Zelto').waitFor({ state: 'hidden' });

  // The first pages are gone back to: a second copy would live on beneath the first.
  await journey.tapNotification('Wallet');
  await page.getByRole('button', { name: /^Rewards Balance/ }).waitFor({ state: 'detached' });
  await journey.tapNotification('Maximize');
  // Selected by CSS, since `getByRole` passes over headings that are hidden from assistive
  // technology, and the count at the end must find a hidden copy as well.
  const maximize = page.locator('h1,h2,[role=heading]', { hasText: /^Maximize$/ });
  await maximize.waitFor();
  await journey.tapNotification('MyNetwork');
  const network = page.locator('h1,h2,[role=heading]', { hasText: /^My Network$/ });
  await network.waitFor();
  await journey.tapNotification('Maximize');
  // Gone, not just covered: `Maximize` was already beneath, so the app must return to it instead
  // of adding a second.
  await network.waitFor({ state: 'detached' });
  assert.equal(await maximize.count(), 1);
});
