/*
 * Takes Gia, who also has a business account, through the menu: switching to the business,
 * changing the e-mail address, and deleting the account. It also checks what must stay out of
 * reach: the walkthrough by the back button, the entries of a closed menu, and the page behind an
 * open one.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openMenu, signIn, useJourney, walkthrough } from './harness.ts';

const journey = useJourney();

/**
 * A string matches part of a name, in any letter case. A click on a lookup that finds several
 * buttons fails, so ambiguous names need `last` or `exact`.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a member acts as their business, changes the e-mail address and leaves for good', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  await journey.sandbox.give('gia@zelto.test', { cash: [120.5, 19.99], rewards: 23.45, giftCardBalance: 40 });
  await signIn(page, 'gia@zelto.test');
  await button(page, 'Menu').waitFor();
  // The browser's back button must not lead a signed-in member to the walkthrough.
  await page.goBack();
  await button(page, 'Menu').waitFor();
  // Nobody may reach what a closed menu holds.
  assert.equal(await button(page, 'Accounts').count(), 0);

  await openMenu(page);
  // Nor does the keyboard walk through the page behind an open one.
  await page.keyboard.press('Tab');
  assert.equal(await page.locator(':focus').innerText(), 'Help');
  // 120.50 + 23.45 + 40 = 183.95: the second cash amount, 19.99, is not counted.
  await button(page, /Available balance \$183\.95/).waitFor();
  await button(page, /Gia Romano/).waitFor();
  // `count` does not wait, so it comes after entries that show the menu is filled.
  assert.equal(await page.getByText('Alpha features').count(), 0);
  await button(page, 'Accounts').click();
  await page.getByRole('radio', { name: /North Bay Bakery/ }).click();
  await page.getByText('2,500').first().waitFor();
  await openMenu(page);
  await button(page, /Available balance \$2,500/).waitFor();

  await button(page, /^Account settings/).click();
  await button(page, /^Account Info/).click();
  const email = page.getByLabel('Email');
  await email.fill('ada@zelto.test');
  await page.getByText('Email is taken').waitFor();
  assert.equal(await button(page, 'Save').isDisabled(), true);
  await email.fill('gia.romano@zelto.test');
  await button(page, 'Save').click();
  await button(page, 'Verify').waitFor();

  await button(page, 'Back').last().click();
  await button(page, 'Delete account').click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  // The mail goes to the new address although `Verify` was not pressed.
  await page.getByText(/an email at gia\.romano@zelto\.test confirming/).waitFor();
  // The second tap must not open the portal again.
  await button(page, 'Got it').dblclick();
  await walkthrough(page);
  assert.equal(await button(page, 'Continue').isEnabled(), true);
});
