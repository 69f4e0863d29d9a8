/*
 * Follows a member's money through the wallet: a withdrawal first, then a deposit, each checked in
 * the balance and in the history. The sandbox sets the opening figures, and each later figure
 * follows from the one before, so the steps cannot change places.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'ada@zelto.test';

/**
 * Hidden matches are left out and the last visible one is taken, so a button of the same name on a
 * screen that is not showing gets no tap.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();
const sees = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last().waitFor();

/**
 * Takes whole digits only: each becomes an anchored pattern, so 3 does not match a longer name
 * such as one with $30, while a point would match any one-character button. The line with the
 * minimum has to stand there before the first key.
 */
async function enter(page: Page, amount: string) {
  await page.getByText(/^Min \$/).waitFor();
  for (const digit of amount) await press(page, new RegExp(`^${digit}$`));
  await press(page, 'Review');
}

test('a member takes money out of the wallet and puts some in, and finds both in its figures and its history', async () => {
  const { sandbox } = journey;
  // Cash and rewards add up to the balance shown: 100 + 20.20 = 120.20.
  await sandbox.give(login, {
    cash: 100,
    rewards: 20.2,
    giftCardBalance: 0,
    deposits: [],
    bankAccounts: [{ dollars: 500, lastFour: '1001', accountName: 'Everyday Checking' }],
  });
  const page = await journey.newPhone();
  await signIn(page, login);
  await homeTab(page);

  await press(page, /\$120\.20/);
  await press(page, 'Zelto Balance $120.20');
  await press(page, /^Cash Balance/);
  await press(page, 'Back');
  await press(page, 'Move money');
  await press(page, /Withdraw from Zelto/);
  await sees(page, 'Available Cash: $120.20');
  await press(page, /Everyday Checking/);
  await enter(page, '30');
  await press(page, 'Confirm withdrawal');
  await page.getByLabel('0 of 4 digits entered').waitFor();
  for (const digit of '1234') await press(page, new RegExp(`^${digit}$`));
  // The first payment offers face or finger before it goes on.
  await page.getByText('Set up later in Privacy & Security').click();
  await page.getByRole('heading', { name: 'Transfer Initiated' }).waitFor();
  await page.getByText('Not now').click();
  await press(page, 'Continue');
  // 120.20 less the 30 withdrawn.
  await page.getByRole('button', { name: 'Zelto Balance $90.20' }).waitFor();
  await sees(page, '-$30.00');

  await press(page, 'Move money');
  await press(page, /Deposit to Zelto/);
  await enter(page, '50');
  await press(page, 'Confirm deposit');
  await press(page, 'Return to wallet');
  await sees(page, '+$50.00');
  // A part is there at once.
  await press(page, 'Zelto Balance $110.20');
  // Of the 50 deposited, 20 count already, 90.20 + 20 = 110.20, and the other 30 are still on
  // their way.
  await sees(page, '$30.00 incoming');
});
