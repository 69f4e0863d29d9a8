/*
 * Adds a card in one long journey: a first card is declined, a second is accepted, and the member
 * then proves it with the amount of a small hold. The sandbox plays the bank, and also tells the
 * test that amount, which a member would read in a bank statement. At the end its log of requests
 * is searched for the card number.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

/**
 * Text has to match the whole name, a pattern any part of it. Pages underneath can hold a button
 * of the same name, so the last one is taken.
 */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();
const cardNumber = (page: Page) => page.getByRole('textbox', { name: 'Card number' });
const openPage = (screen: string) =>
  journey.sandbox.emit({ type: 'link', params: { '+clicked_branch_link': true, screen } });

test('a member adds a card as backup, with an address found and one typed by hand, and proves it', async () => {
  const { sandbox } = journey;
  // Starts without cards or addresses, so that the card is the first and its address has to be
  // searched for.
  await sandbox.give('ada@zelto.test', { bankCards: [], bankAccounts: [500] });
  await sandbox.changeMember('ada@zelto.test', { addresses: [] });
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  await openPage('VerifyBackupPaymentMethod');
  await press(page, 'Continue');
  await page.getByText('Add a bank card.').waitFor();

  await page.getByText('Add Debit / Credit Card').click();
  await cardNumber(page).fill('4000 0000 0000 0002');
  await press(page, 'Next');
  // Typed key by key, as the field reacts to each digit. No month starts with 9, so 930 is already
  // a whole date.
  await page.getByLabel('Expiration date').pressSequentially('930');
  // The date is complete: the code is typed where the focus has gone.
  await page.keyboard.type('123');
  await press(page, 'Next');
  await page.getByLabel('Search address').fill('12 harbor');
  await page.getByText('12 Harbor Street').click();
  await press(page, 'Confirm Address');
  await page.getByText('Your bank declined this card.').waitFor();
  // The refusal leads back to the first step with the number still in its field.
  assert.equal(await cardNumber(page).inputValue(), '4000 0000 0000 0002');

  // Everything else is still there.
  await cardNumber(page).fill('4111 1111 1111 1111');
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Security code' }).waitFor();
  // The code typed for the declined card is still there, so Next is enough.
  await press(page, 'Next');
  // A search that does not lead to the address, to reach the form for typing it.
  await page.getByLabel('Search address').fill('the mill by the river');
  await press(page, 'Can’t find your address?');
  await page.getByLabel('Street Address').fill('The Old Mill');
  await page.getByLabel('City').fill('Oakland');
  await page.getByLabel('State').fill('CA');
  await page.getByLabel('ZIP').fill('94607');
  await press(page, 'Confirm Address');
  await page.getByText('Bank card successfully added.').waitFor();
  await page.getByText('**** 1111').waitFor();

  await openPage('PaymentMethodsUnverifiedList');
  await page.getByText(/Verify Visa \*{4}1111/).click();
  await press(page, 'Proceed with verification');
  await page.getByText(/Enter the small hold/).waitFor();
  const [hold] = await sandbox.statement();
  // The pad has one button per character: an amount of 1.27 is pressed as 1, Decimal point, 2, 7.
  for (const key of String(hold?.amount)) await press(page, key === '.' ? 'Decimal point' : key);
  await press(page, 'Verify');
  await page.getByText('Your new card has been successfully verified!').waitFor();

  const log = JSON.stringify(await sandbox.requests());
  // Shows that the log holds the request at all. On an empty log the next check would pass without
  // proving anything.
  assert.ok(log.includes('/api/v1/payment/bank-card/add'));
  // The spaces are optional, so the number is found both as typed and as plain digits.
  assert.ok(!/4111 ?1111 ?1111 ?1111/.test(log));
});
