/*
 * Takes a member's bank accounts through their whole life: a login that has expired is renewed, a
 * second bank is linked, and both are removed. The bank's own pages are in a frame, so the steps
 * change between that frame and the app around it. The order matters, since the removal at the end
 * needs both accounts from the steps before.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

const openPage = (screen: string) =>
  journey.sandbox.emit({ type: 'link', params: { '+clicked_branch_link': true, screen } });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/**
 * Locators of the page do not look into frames, so everything in the bank's dialog is found
 * through this one.
 */
const bankOf = (page: Page) => page.frameLocator('iframe[title="Link your bank"]');

/**
 * The way to link a further bank. It ends with the bank's frame opening, where the caller goes on.
 */
async function getStarted(page: Page) {
  await openPage('ACHIntroduction');
  await press(page, 'Get Started');
}

test('a member renews a broken bank login, links another bank with an address, and removes both', async () => {
  const { sandbox } = journey;
  const login = 'finn@zelto.test';
  // The only account, and its login has expired: the page of accounts then asks to verify it.
  await sandbox.give(login, { bankAccounts: [{ dollars: 80, lastFour: '7711', loginExpired: true }] });
  const page = await journey.newPhone({ width: 375, height: 667 });
  // Until this is answered the app knows of no broken login.
  const checkedLogins = page.waitForResponse((answer) => answer.url().endsWith('/plaid/refresh-user-data'));
  await signIn(page, login);
  await homeTab(page);
  // The wait for this answer began before the sign-in, as it can arrive before the home page
  // shows.
  await checkedLogins;

  await openPage('AccountsAndCards');
  await page.getByText('Please verify').click();
  // The word "again" tells a renewal from a new link, which would let the member choose a bank.
  await bankOf(page).getByRole('heading', { name: 'Sign in to First Harbor Bank again.' }).waitFor();
  await bankOf(page).getByRole('button', { name: 'Sign in' }).click();
  await bankOf(page).getByRole('button', { name: 'Link this account' }).click();
  await page.getByText('****7711 has been set as your preferred account.').waitFor();
  await page.getByText('Bank account successfully linked.').waitFor();

  await getStarted(page);
  await bankOf(page).getByLabel('Bank').selectOption('Cascade Credit Union');
  await bankOf(page).getByRole('button', { name: 'Sign in' }).click();
  // With this ticked, the app asks which address belongs to the account before the link is
  // complete.
  await bankOf(page).getByLabel('The account needs an address').check();
  await bankOf(page).getByRole('button', { name: 'Link this account' }).click();
  await page.getByText('associated with your Cascade Credit Union account.').waitFor();
  // The first address offered will do. Next comes after the choice.
  await page.getByRole('radio').first().check();
  await press(page, 'Next');
  await page.getByRole('heading', { name: 'Your bank is linked' }).last().waitFor();
  await page.getByText('Your bank institution Cascade Credit Union was successfully linked.').waitFor();
  await page.getByText('Bank account successfully linked.').waitFor();

  await openPage('RemoveAccounts');
  for (const bank of ['First Harbor Bank', 'Cascade Credit Union']) {
    // The name of the bank is part of the button's, which keeps the two apart while both accounts
    // are listed.
    const remove = page.getByRole('button', { name: `Remove ${bank}` });
    await remove.click();
    // Looked for inside the dialog, because the buttons of the page behind it start with Remove
    // too.
    await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).click();
    // The next account is taken once this one has left the list.
    await remove.waitFor({ state: 'detached' });
    await page.getByText('Bank account was successfully removed.').waitFor();
  }
  // Without accounts there is nothing to remove: the page has closed.
  await page.getByText('Remove accounts').waitFor({ state: 'detached' });
  const changes = (await sandbox.requests('updateAch')).map(({ status }) => status);
  // Exactly three changes, all accepted. One sent twice or refused would alter this list.
  assert.deepEqual(changes, [200, 200, 200]);
});
