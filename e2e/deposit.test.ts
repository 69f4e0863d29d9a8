/*
 * Makes a deposit whose answer gets lost, closes the app, and checks that the member is told of it
 * on return. Then the same amount is deposited again, which has to count as a new deposit and not
 * as a repetition of the first. The balance at the end and the keys of the two requests prove it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, openApp, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'ada@zelto.test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/**
 * Presses one after the other, as the order makes the number: 100 is 1, 0, 0. It serves the amount
 * as well as the PIN.
 */
async function typeKeys(page: Page, keys: string) {
  for (const key of keys) await press(page, key);
}

/** From the home page to the PIN pad. */
async function deposit(page: Page, amount: string, isFirst = false) {
  await homeTab(page);
  await journey.tapNotification('TransferLanding');
  await page.getByText('Deposit to Zelto', { exact: true }).click();
  // The terms are shown before the first deposit and not again, so the second call leaves this
  // out.
  if (isFirst) await press(page, 'I have read and accept');
  await page.getByText('Visa ••••4242').waitFor();
  await page.getByText('Min $5').waitFor();
  await typeKeys(page, amount);
  await press(page, 'Review');
  await press(page, 'Confirm deposit');
  // An empty pad means that it is ready for the PIN, which the caller types.
  await page.getByLabel('0 of 4 digits entered').waitFor();
}

test('a deposit whose answer was lost is told of after the app was closed, and the card pays once', async () => {
  const { sandbox } = journey;
  // A single card, so there is nothing to choose, and 20 dollars from which the sum at the end is
  // reckoned.
  await sandbox.give(login, { cash: 20, bankAccounts: [], paypalAccounts: [], bankCards: [{}] });
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page, login);
  await deposit(page, '100', true);
  // The deposit is made, but the app receives a 503 and cannot know that.
  await sandbox.fault({ on: 'depositCashBalance', happened: true, status: 503 });
  // Nor can it be looked for before the app is closed.
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await typeKeys(page, '1234');
  // The pad is empty again: the app has taken the answer for a failure and lets the member try
  // once more.
  await page.getByLabel('0 of 4 digits entered').waitFor();

  await openApp(page, sandbox.url);
  const told = page.getByRole('alertdialog', { name: /^Your \$100\.00 deposit from .+ was made$/ });
  await told.getByRole('button', { name: 'See it' }).click();
  await page.getByText('+$100.00').waitFor();

  // The same again is another deposit now.
  await openApp(page, sandbox.url);
  await deposit(page, '100');
  await typeKeys(page, '1234');
  await page.getByRole('heading', { name: 'Deposit Initiated' }).waitFor();
  const [first, second] = await sandbox.requests('depositCashBalance');
  // With the same key, the second request would pass for a repetition of the first.
  assert.notEqual(second?.headers['idempotency-key'], first?.headers['idempotency-key']);
  await press(page, 'Return to wallet');
  await journey.tapNotification('CashDepositAmountEntry');
  // 20 + 100 + 100: both deposits were credited, and neither of them twice.
  await page.getByText('Cash balance: $220.00').waitFor();
});
