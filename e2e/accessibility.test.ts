/*
 * Leads one member through the main screens on a single page and lets axe look at each of them,
 * ending at the first screen with a violation. The walkthrough, the home page and the menu are
 * reached by hand, the others by links that the sandbox emits. Before a linked screen is scanned,
 * a heading or button of its own has to show, since axe would otherwise judge the screen before
 * it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AxeResults, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';
import { seedId } from '../sandbox/world/ids.ts';
import { homeTab, openMenu, signIn, useJourney, walkthrough } from './harness.ts';

const journey = useJourney();

/** What a phone's screen has no use for, and the palette, whose paler greys are the design's. */
const notOurs = ['color-contrast', 'landmark-one-main', 'page-has-heading-one', 'region'];

/**
 * Turns the names above into what axe takes, such as region: { enabled: false }. Rules that are
 * not named keep their defaults.
 */
const options: RunOptions = {
  resultTypes: ['violations'],
  rules: Object.fromEntries(notOurs.map((rule) => [rule, { enabled: false }])),
};

/** Names, roles and states of everything that shows: what a screen reader and a keyboard need. */
async function scan(page: Page, name: string) {
  // The path is relative to the working directory, so the tests have to be started from the root
  // of the project.
  await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' });
  const { violations } = await page.evaluate(
    (asked) => (window as unknown as { axe: { run(o: RunOptions): Promise<AxeResults> } }).axe.run(asked),
    options,
  );
  // Comparing texts instead of a count makes a failure print the rule and the HTML of the elements
  // that break it.
  const found = violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join('\n')}`);
  assert.deepEqual(found, [], name);
}

/**
 * Home goes to January whatever month was set before, so one step down has a known result, Feb.
 */
async function turnByKeyboard(page: Page) {
  const month = page.getByRole('slider', { name: 'Month' });
  await month.focus();
  await month.press('Home');
  await month.press('ArrowDown');
  assert.equal(await month.getAttribute('aria-valuetext'), 'Feb');
}

test('a screen reader finds a name and a role for everything on the main screens', async () => {
  // Else the page of the birthday is closed to her.
  await journey.sandbox.changeMember('ada@zelto.test', { dateOfBirth: null });
  const page = await journey.newPhone();
  const open = (link: Record<string, string>) =>
    journey.sandbox.emit({ type: 'link', params: { '+clicked_branch_link': true, ...link } });

  await walkthrough(page);
  await scan(page, 'walkthrough');
  await signIn(page);
  await homeTab(page);
  await scan(page, 'home');
  await openMenu(page);
  await scan(page, 'menu');

  // Each screen as a link names it, with a heading that proves it has opened. They are visited in
  // this order.
  const screens = {
    TabPay: 'Top rates',
    PartyLanding: 'Upcoming parties',
    UserParties: 'Live parties',
    AccountSettings: 'Account Settings',
    AccountInfo: 'Account Info',
    PrivacyAndSecurity: 'Privacy & Security',
    Support: 'Support',
    NotificationSettingsStack: 'Notifications',
    UpdateDateOfBirth: 'Enter your birthday',
    AccountSelector: 'Accounts',
    Wallet: 'All transactions',
    AccountsAndCards: 'Accounts & cards',
    SelectFundingSource: 'Manage preferred account',
  };
  for (const [screen, heading] of Object.entries(screens)) {
    await open({ screen });
    // A heading matches by a part of its text, and more than one may do so. Without first()
    // Playwright would refuse to choose.
    await page.getByRole('heading', { name: heading }).first().waitFor();
    await scan(page, screen);
    // Comes after the scan, so that axe sees the page before a key has changed it.
    if (screen === 'UpdateDateOfBirth') await turnByKeyboard(page);
  }

  // This screen needs the id of a party besides its name, so it cannot stand in the list above.
  await open({ screen: 'Party', partyId: seedId('party') });
  await page.getByRole('button', { name: 'Join party' }).waitFor();
  await scan(page, 'Party');
  await page.getByRole('button', { name: 'Details' }).click();
  await page.getByRole('button', { name: 'See all' }).click();
  await page.getByRole('heading', { name: 'Party Attendees' }).waitFor();
  await scan(page, 'PartyAttendeesPage');

  await open({ GCId: 'a gift card' });
  await page.getByRole('heading', { name: 'Enter your PIN' }).waitFor();
  await scan(page, 'PIN');
});
