/*
 * Walks one member through their bank accounts and cards: adding a card, preferring another
 * account, and removing a card that scheduled events still use. The sandbox is seeded before the
 * sign-in, and the steps wait on what the page shows. At the end the deletions that reached the
 * backend are counted.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, openApp, openMenu, signIn, useJourney } from './harness.ts';

const journey = useJourney();

/**
 * A string has to match the whole name, a pattern only part of it. `last` picks the latest match
 * in the document, since a page underneath can hold the same button.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();

async function openSources(page: Page) {
  await openMenu(page);
  await press(page, /^Funding sources/);
  await button(page, 'Add new').waitFor();
}

test('a member adds a card, prefers another account, and removes a card that was to pay for something', async () => {
  const { sandbox } = journey;
  const login = 'ada@zelto.test';
  const visa = '0d9a7c55-2c1b-4c1e-8a57-5f0f0c9e8d22';
  const checking = '6f1c1f0e-6a52-4b0c-9d8e-0a6d7c1c2b11';
  await sandbox.give(login, {
    bankAccounts: [
      { dollars: 500, bankAccountId: checking },
      { dollars: 900, accountName: 'Rainy Day', type: 'SAVING' },
    ],
    bankCards: [{ bankCardId: visa, lastFourDigits: '4242' }],
    preferredPaymentMethods: { primary_payment_method: checking },
    scheduledEvents: [visa],
  });
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page);
  await homeTab(page);
  await openSources(page);

  await press(page, 'Add new');
  await press(page, /Debit \/ Credit Card/);
  await page.getByRole('textbox', { name: 'Card number' }).fill('5555 5555 5555 4444');
  await press(page, 'Next');
  await page.getByLabel('Expiration date').pressSequentially('930');
  // No field is named: the keys go to whatever has the focus, so the expiration date must pass it
  // on by itself after three digits.
  await page.keyboard.type('123');
  await press(page, 'Next');
  await press(page, 'Add Address');
  await page.getByLabel('Search address').fill('12 harbor');
  await page.getByText('12 Harbor Street').last().click();
  await press(page, 'Confirm Address');
  await page.getByText('Bank card successfully added.').waitFor();
  await page.getByText('••••4444').waitFor();

  await press(page, /^Preferred account Checking 1/);
  await press(page, /^Rainy Day/);
  await button(page, /^Preferred account Rainy Day/).waitFor();
  // A fresh load drops what the page kept in memory, so the preference seen next was stored.
  await openApp(page, sandbox.url);
  await homeTab(page);
  await openSources(page);
  await button(page, /^Preferred account Rainy Day/).waitFor();

  await page.getByText('••••4242').click();
  await press(page, 'Remove');
  // Set before the confirmation that is to meet it. The try after that is expected to get through.
  await sandbox.fault({ on: `/api/v2/cancel-scheduled-events/${visa}/BANK_CARD`, status: 404 });
  await press(page, 'Remove account');
  await page.getByText('Failed removing scheduled transactions').waitFor();
  await press(page, 'Remove');
  await button(page, 'Remove account').dblclick();
  await page.getByText('••••4242').waitFor({ state: 'detached' });

  // From the menu, and back to it.
  await press(page, 'Back');
  await button(page, 'Close menu').waitFor();
  // One deletion in all: neither the refused cancellation nor the double tap may have sent
  // another.
  assert.equal((await sandbox.requests('deleteBankCard')).length, 1);
});
