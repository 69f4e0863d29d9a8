import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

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
  const button = page.getByRole('button', { name: 'Confirm withdrawal' });
  await button.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await button.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  // The second tap of a slow double tap meets the PIN pad, where nothing may take it for "Forgot PIN?". It does not wait for the
  // first to have been heard: on a busy machine that would make two taps of them.
  await Promise.all([tap(), page.waitForTimeout(250).then(tap)]);
  await page.getByLabel('0 of 4 digits entered').waitFor();
  for (const digit of '1234') await press(page, new RegExp(`^${digit}$`));
}

test('a withdrawal whose answer was lost is looked for at once, and the money moves once', async () => {
  const { sandbox } = journey;
  await sandbox.give(login, {
    cash: 100,
    rewards: 0,
    bankAccounts: [
      { dollars: 5, lastFour: '1001', accountName: 'Everyday Checking' },
      { dollars: 5, lastFour: '1002', accountName: 'Joint Savings' },
    ],
  });
  const page = await journey.newPhone();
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
  const told = page.getByRole('alertdialog', { name: /^Your \$20\.00 withdrawal from .+ was made$/ });
  await told.getByRole('button', { name: 'See it' }).click();
  await page.getByText('Joint Savings').filter({ visible: true }).first().waitFor();
  assert.equal((await sandbox.requests('withdrawMoney')).length, 1);
  await journey.tapNotification('WithdrawLanding');
  await page.getByText('Available Cash: $80.00').last().waitFor();
  // The amount beneath is paid: nobody is asked whether to leave it.
  await journey.tapNotification('HomePage');
  await homeTab(page);
});
