/*
 * Follows gift cards through two situations: spending part of one at the till, and opening
 * something that belongs to another account than the current one. Both journeys share the file's
 * sandbox but take a phone of their own. A PIN is asked for before a card is shown, and the
 * helpers type it.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { seedId } from '../sandbox/world/ids.ts';
import { answerTo, homeTab, openApp, openMenu, signIn, useJourney } from './harness.ts';

const journey = useJourney();

/**
 * The member's PIN in the app, typed digit by digit in order. It is not the card's own `pin`,
 * which is 4417 in the first journey.
 */
const typePin = async (page: Page) => {
  for (const digit of '1234') await page.getByRole('button', { name: digit, exact: true }).click();
};
const choose = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function openCard(page: Page) {
  await openMenu(page);
  await page.getByText('My gift cards').click();
  await page.getByRole('button', { name: /^Harbor Coffee .*Gift Card/ }).click();
  await typePin(page);
  await page.getByText('6006491259384420').waitFor();
}

test('a member pays with a gift card at the till and keeps its balance', async () => {
  await journey.sandbox.give('ada@zelto.test', {
    giftCards: [{ shop: 'Harbor Coffee', dollars: 25, code: '6006491259384420', pin: '4417' }],
  });
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  await openCard(page);
  await page.getByText('4417').waitFor();
  // In a hurry at the till.
  await page.getByRole('button', { name: 'Expand barcode' }).last().dblclick();
  const large = page.getByRole('dialog');
  await large.getByRole('img', { name: 'Barcode' }).locator('path').waitFor();
  await large.getByRole('button', { name: 'Close' }).click();
  // If the double tap had opened a second dialog, this wait would not succeed.
  await large.waitFor({ state: 'detached' });

  await choose(page, 'Update');
  await choose(page, 'Enter Amount Spent');
  await page.getByRole('textbox', { name: 'Enter amount spent' }).fill('10.10');
  const saved = answerTo(page, /updateGiftCardDetails/);
  await choose(page, 'Update');
  await page.getByText('$14.90').last().waitFor();
  // The page may show 25.00 − 10.10 = 14.90 before the backend has answered. Reloading sooner
  // could cut the request off, and the old balance would come back.
  await saved;

  await openApp(page, journey.sandbox.url);
  await homeTab(page);
  await openCard(page);
  await page.getByText('$14.90').last().waitFor();
});

test('an owner follows a card and a notification into the account that they belong to', async () => {
  const [gia, bakery] = ['gia@zelto.test', seedId('account of the bakery')];
  // The card goes to the bakery's account, while Gia starts in her personal one, so the link leads
  // to the notice first.
  await journey.sandbox.give(gia, { giftCards: [{ giftCardId: 'for the staff' }] }, bakery);
  const page = await journey.newPhone();
  await signIn(page, gia);
  await homeTab(page);

  const proof = page.getByText('Enter your 4-digit secure PIN to show this card.');
  await journey.sandbox.emit({ type: 'link', params: { GCId: 'for the staff' } });
  await proof.waitFor();
  await typePin(page);
  const notice = page.getByText(/^This card belongs to North Bay Bakery/);
  await notice.waitFor();
  await choose(page, 'Switch');
  await notice.waitFor({ state: 'detached' });
  await proof.waitFor();
  await typePin(page);
  await page.getByRole('button', { name: 'Update', exact: true }).waitFor();
  await choose(page, 'Done');
  await homeTab(page);

  // By now the bakery is the current account, so a notification for Gia's own account has to ask
  // for the switch back.
  await journey.tapNotification('TransactionHistory', seedId(`account of ${seedId('Gia')}`));
  await page.getByText('This belongs to your personal account').waitFor();
  await choose(page, 'Switch');
  await page.getByText('All transactions').waitFor();
});
