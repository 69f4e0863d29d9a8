import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, openApp, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'ada@zelto.test';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

async function begin(page: Page, account: RegExp) {
  await homeTab(page);
  await journey.tapNotification('WithdrawLanding');
  await press(page, account);
  await page.getByText('Enter your withdraw total').waitFor();
}

async function enter(page: Page, amount: string) {
  await page.getByText(/^Min \$/).waitFor();
  for (const digit of amount) await press(page, new RegExp(`^${digit}$`));
  // A hasty second tap must neither close what opens nor confirm it unread.
  await page.getByRole('button', { name: 'Review' }).dblclick();
}

async function confirm(page: Page) {
  await press(page, 'Confirm withdrawal');
  await page.getByLabel('0 of 4 digits entered').waitFor();
  for (const digit of '1234') await press(page, new RegExp(`^${digit}$`));
}

test('a withdrawal whose answer was lost is finished after the app was closed, and the money moves once', async () => {
  const { sandbox } = journey;
  await sandbox.give(login, {
    cash: 100,
    rewards: 0,
    bankAccounts: [
      { dollars: 5, lastFour: '1001', accountName: 'Everyday Checking' },
      { dollars: 5, lastFour: '1002', accountName: 'Joint Savings' },
    ],
  });
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page, login);

  await begin(page, /Everyday Checking/);
  await page.getByText(/^Min \$/).waitFor();
  await press(page, /^2$/);
  await press(page, 'Withdraw to Checking****1001');
  await press(page, /Joint Savings/);
  // What was typed before is still there.
  await enter(page, '0');
  await sandbox.fault({ on: 'withdrawMoney', happened: true, status: 503 });
  await confirm(page);
  // The first payment offers face or finger before it goes on.
  await page.getByText('Set up later in Privacy & Security').click();
  await page.getByLabel('0 of 4 digits entered').waitFor();

  await openApp(page, sandbox.url);
  await begin(page, /Joint Savings/);
  await enter(page, '20');
  await confirm(page);
  await page.getByText('Set up later in Privacy & Security').click();
  await page.getByRole('heading', { name: 'Transfer Initiated' }).waitFor();
  await page.getByText('+$20.00 • Savings****1002').waitFor();

  const [lost, again] = await sandbox.requests('withdrawMoney');
  assert.equal(again?.headers['idempotency-key'], lost?.headers['idempotency-key']);
  await page.getByText('Not now').click();
  await press(page, 'Continue');
  await journey.tapNotification('WithdrawLanding');
  await page.getByText('Available Cash: $80.00').last().waitFor();
});
