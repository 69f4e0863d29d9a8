/*
 * Follows one payment and then purchases from the transaction list into their details and back,
 * with a failed load on the way. Pages that were left can stay in the document beneath the current
 * one, which is why the lookups take the last match or the visible one.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

const row = (page: Page, text: string) => page.getByRole('button', { name: new RegExp(text) }).last();
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).last().click();
/**
 * The wheel turns whatever lies under the pointer, so the pointer first goes to the middle of the
 * 390 pixels wide screen.
 */
const scrollToEnd = async (page: Page) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 4000);
};
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).last().waitFor();

test('a member follows a payment from the list to its shares, to the like of it, and to the card', async () => {
  const { sandbox } = journey;
  await sandbox.give('ada@zelto.test', { purchases: { 'Trail & Tent': Array(24).fill(20) } });
  const page = await journey.newPhone();
  await signIn(page, 'ada@zelto.test');
  await homeTab(page);
  const params = { '+clicked_branch_link': true, screen: 'TransactionHistory', initialTab: 'TRANSFER' };
  await sandbox.emit({ type: 'link', params });
  await row(page, 'Payment to Ben Okafor').click();
  await title(page, 'Payment to Ben Okafor');
  await back(page);

  await page.getByRole('tab', { name: 'Purchases' }).click();
  await row(page, 'Trail & Tent').waitFor();
  // Set after the first rows are there, so that it meets the request for more of the 24 purchases.
  await sandbox.fault({ on: 'getAccountPurchaseHistory', status: 400 });
  await scrollToEnd(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await scrollToEnd(page);
  await row(page, 'Trail & Tent').click();

  const ids = page.getByText(/^[0-9A-F]{8}$/).filter({ visible: true });
  // Kept as text, because a locator is looked up anew at each use. The seeded purchases share one
  // shop and one amount, so the id is what tells two of their pages apart.
  const first = await ids.innerText();
  await page.getByRole('heading', { name: 'Recent transactions' }).scrollIntoViewIfNeeded();
  await row(page, 'Trail & Tent').click();
  await ids.filter({ hasNotText: first }).waitFor();
  await back(page);
  await ids.filter({ hasText: first }).waitFor();

  await page.getByRole('button', { name: 'View card' }).last().click();
  for (const digit of '1234') await page.getByRole('button', { name: digit, exact: true }).click();
  await title(page, 'Trail & Tent');
});
