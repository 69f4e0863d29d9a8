/*
 * Has a member create a card for one shop, look at its number and pay with it twice, once declined
 * and once accepted. The privacy chosen on the way is checked in the request. The payments are
 * made through the sandbox while the page is open, so the page has to take them up by itself.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { answerTo, homeTab, openMenu, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'ada@zelto.test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/** A page that lies under the current one may hold the same words. */
const seen = (page: Page, text: string) => page.locator(`text=${text} >> visible=true`).first().waitFor();

/**
 * Serves the amount and the PIN alike, as both are entered on buttons named by one character.
 */
async function typeKeys(page: Page, keys: string) {
  for (const key of keys) await press(page, key);
}

test('a member makes a one-time card, sees its number, and pays with it at the shop', async () => {
  const { sandbox } = journey;
  const page = await journey.newPhone();
  await signIn(page, login);
  await homeTab(page);
  await openMenu(page);
  await press(page, 'Alpha features Access Features in alpha');
  await press(page, '1-time cards Access 1-time card purchase flow');
  await press(page, 'Create a card for Harbor Coffee');
  await seen(page, 'Min $1');
  await typeKeys(page, '50');
  await press(page, 'Review');
  await press(page, 'Agree to terms');
  await press(page, 'Who can see this?');
  await page.getByRole('radio', { name: /^Private/ }).click();
  await press(page, 'Create card');
  await page.getByLabel('0 of 4 digits entered').waitFor();
  await typeKeys(page, '1234');
  // What happened before the page knew the card's history is no news to it.
  const history = answerTo(
    page,
    /"getVirtualCardTransactionActivity","variables":{"input":{"virtualCardId":"[^"]+"}}/,
  );
  await page.getByText('Set up later in Privacy & Security').click();
  await seen(page, 'Waiting for Use');
  const [order] = await sandbox.requests('purchaseVirtualCard');
  // Without a request, `order` is undefined and the match fails too.
  assert.match(JSON.stringify(order?.body), /"postPrivacy":"PRIVATE"/);
  await press(page, 'Show card details');
  // The label spells the digits apart, so a number that begins with 5394 reads as 5 3 9 4.
  await page.getByRole('button', { name: /^Card number 5 3 9 4/ }).waitFor();

  await history;
  const shop = 'Harbor Coffee';
  await sandbox.payWithCard(login, { shop, amount: 5, reason: 'MERCHANT_BLACKLIST' });
  await press(page, 'See details');
  await seen(page, 'This transaction was declined.');
  // Of the 42.10, 10.00 come from the balance, which leaves 42.10 − 10.00 = 32.10. The three
  // amounts all have to appear.
  await sandbox.payWithCard(login, { shop, amount: 42.1, fromBalance: 10 });
  for (const amount of ['$42.10', '$10.00', '$32.10']) await seen(page, amount);
});
