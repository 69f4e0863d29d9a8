/*
 * Buys gift cards through the app's pages, from the search for a shop to the code on the card, and
 * checks what the member then sees and what the sandbox was sent. In most tests `startShopping`
 * sets the funds and signs in, `review` goes from the home page to the summary sheet, and
 * `confirmWithPin` pays from there. Faults are placed between those last two steps, so that they
 * meet the payment and not the way to it. The requests that the sandbox has recorded are read by
 * position, which is why `startShopping` empties that record first.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { seedId } from '../sandbox/world/ids.ts';
import { merchantNamed } from '../sandbox/world/merchants.ts';
import { homeTab, openApp, openMenu, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'ada@zelto.test';

/**
 * Pages that lie underneath can still hold a button of the same name, so the last match is taken.
 * `exact` has an effect on strings only: a pattern such as /^Visa/ matches as it is written.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/**
 * Each click is awaited before the next, so '25' arrives as "2" and then "5". It serves amounts
 * and PINs alike, since both pads have buttons named after their digits.
 */
async function typeKeys(page: Page, keys: string) {
  for (const key of keys) await press(page, key);
}

/** Signs in a member who has so much to spend, and nothing bought yet. */
async function startShopping(cash: number) {
  const { sandbox } = journey;
  await sandbox.forgetRequests();
  // All of this is given before the phone exists, so the app finds it at its first sign-in. The
  // second bank card is the one that tests switch to or name as a backup.
  await sandbox.give(login, {
    purchases: {},
    boosts: [],
    cash,
    rewards: 0,
    giftCardBalance: 0,
    bankAccounts: [],
    paypalAccounts: [],
    bankCards: [{ lastFourDigits: '4242' }, { lastFourDigits: '1881' }],
  });
  const page = await journey.newPhone();
  await signIn(page, login);
  return page;
}

/** From the home page to the sheet that sums up the purchase. */
async function review(page: Page, shop: string, amount: string) {
  await homeTab(page);
  await page.getByRole('tab', { name: 'Discover' }).click();
  await press(page, 'Search stores');
  await page.getByRole('textbox', { name: 'Search a store' }).fill(shop);
  // The name of the shop becomes part of a pattern, so it must not hold characters that mean
  // something else in one.
  await page.getByRole('button', { name: new RegExp(`${shop}.*Earn up to`) }).click();
  await press(page, 'Purchase a gift card');
  await page.getByText('Min $5').waitFor();
  await typeKeys(page, amount);
  await press(page, 'Review');
  await page.getByRole('dialog', { name: `${shop} giftcard` }).waitFor();
}

/** Types the PIN, which then counts for some minutes. Whoever has bought nothing yet is asked whether they want to pay by face. */
async function confirmWithPin(page: Page) {
  await press(page, 'Confirm payment');
  await page.getByLabel('0 of 4 digits entered').waitFor();
  await typeKeys(page, '1234');
  await page.getByText('Set up later in Privacy & Security').click();
}

/** The code on the page: each card has its own. */
async function codeOf(page: Page) {
  // Sixteen digits with nothing around them: 6006 and twelve more. The wait fails if two such
  // texts are on the page, so a code can't be taken from the wrong card.
  const code = page.getByText(/^6006\d{12}$/);
  await code.waitFor();
  return code.textContent();
}

/** Whoever closes the first card is asked what they think of the app. */
async function closeFirstCard(page: Page) {
  await press(page, 'Done');
  await press(page, 'Not now');
  // The next press would otherwise compete with a question that is still closing.
  await page.getByText('Love using Zelto?').waitFor({ state: 'detached' });
}

async function openMyCards(page: Page) {
  await openMenu(page);
  await page.getByText('My gift cards').click();
}
/**
 * This is a locator and not a list: it looks at the page anew at each use, so it may be made
 * before the rows are there.
 */
const rowsOf = (page: Page, shop: string) =>
  page.getByRole('button', { name: new RegExp(`^${shop} .*Gift Card`) });

/**
 * One entry for each request, in the order in which they were sent.
 */
const sentKeys = async () =>
  (await journey.sandbox.requests('purchaseGiftCard')).map(({ headers }) => headers['idempotency-key']);

test('a member finds a shop, pays for a gift card from the balance, and has it among their cards', async () => {
  const page = await startShopping(40);
  await review(page, 'Harbor Coffee', '25');
  // What pays is chosen outside the sheet, so it is closed, the balance is switched on, and the
  // sheet is opened again. It has to name the balance before anything is confirmed.
  await press(page, 'Close');
  await press(page, /^Visa/);
  await page.getByRole('switch').click();
  await press(page, 'Review');
  await page.getByRole('dialog').getByText('Zelto Balance').waitFor();
  await confirmWithPin(page);
  const code = await codeOf(page);

  await closeFirstCard(page);
  // $25 have gone, and 6 % of them have come back.
  await page.getByText('$16.50').filter({ visible: true }).first().waitFor();
  await openMyCards(page);
  await rowsOf(page, 'Harbor Coffee').click();
  assert.equal(await codeOf(page), code);
});

test('a card whose purchase got no answer is shown after the app was closed; the next one is a new one', async () => {
  const { sandbox } = journey;
  const page = await startShopping(0);
  await review(page, 'Harbor Coffee', '25');
  // The answer is a 503 although the purchase goes through: two cards are listed in the end, this
  // one and the next.
  await sandbox.fault({ on: 'purchaseGiftCard', happened: true, status: 503 });
  // Nor can it be looked for before the app is closed.
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await confirmWithPin(page);
  // The app is closed only once the pad stands empty again, not in the middle of the attempt.
  await page.getByLabel('0 of 4 digits entered').waitFor();

  await openApp(page, sandbox.url);
  const told = page.getByRole('alertdialog', { name: /^Your \$25\.00 card from .+ was bought$/ });
  await told.getByRole('button', { name: 'See it' }).click();
  await press(page, 'View card');
  // After the restart the PIN typed before no longer helps: the card shows its code only after it
  // is typed again.
  await typeKeys(page, '1234');
  const first = await codeOf(page);

  await openApp(page, sandbox.url);
  await review(page, 'Harbor Coffee', '25');
  await confirmWithPin(page);
  assert.notEqual(await codeOf(page), first);
  // A new purchase under the old key could be taken for a repeat of the lost one. If the app had
  // sent the lost one twice under its key, the repeat would stand in second place and the
  // comparison would fail as well.
  const [lost, next] = await sentKeys();
  assert.notEqual(next, lost);
  await closeFirstCard(page);
  await openMyCards(page);
  // `count` doesn't wait, so the first row has to be there before the rows are counted.
  await rowsOf(page, 'Harbor Coffee').first().waitFor();
  assert.equal(await rowsOf(page, 'Harbor Coffee').count(), 2);
});

test('a declined card gives way to another one, and one card is bought', async () => {
  const { sandbox } = journey;
  const page = await startShopping(0);
  await review(page, 'Harbor Coffee', '25');
  // Nothing lifts this fault later, yet the payment with the other card gets through.
  await sandbox.fault({ on: 'payment', code: 'BC-0006' });
  await confirmWithPin(page);
  await page.getByText("We can't complete this transaction").waitFor();
  await press(page, 'Switch funding source');
  await page.getByText('Visa ••••1881').click();
  const sheet = page.getByRole('dialog', { name: 'Harbor Coffee giftcard' });
  await sheet.getByText('••••1881').waitFor();
  // No digits follow here: the PIN typed for the declined payment still counts. The single row at
  // the end shows that the declined attempt left no card behind.
  await press(page, 'Confirm payment');
  await codeOf(page);
  await closeFirstCard(page);
  await openMyCards(page);
  await rowsOf(page, 'Harbor Coffee').first().waitFor();
  assert.equal(await rowsOf(page, 'Harbor Coffee').count(), 1);
});

test('a member links a bank on the way, names the card behind it, and pays from the bank', async () => {
  const { sandbox } = journey;
  const page = await startShopping(0);
  // They have spent much, and nobody has checked yet who they are.
  await sandbox.changeMember(login, { kycStatus: 'NOT_REQUIRED' });
  await sandbox.give(login, { movedToday: { GIFT_CARD: 500 } });
  await review(page, 'Harbor Coffee', '25');
  await page.getByText('Skip the fees').click();
  await press(page, 'Get Started');
  // The bank's page lives in a frame of its own, where `press` doesn't reach.
  const bank = page.frameLocator('iframe[title="Link your bank"]');
  await bank.getByRole('button', { name: 'Sign in' }).click();
  await bank.getByRole('button', { name: 'Link this account' }).click();
  await press(page, 'Back to purchase');

  await page
    .getByRole('dialog')
    .getByText(/^Everyday Checking/)
    .waitFor();
  // This press doesn't pay yet: it leads to the choice of a card that stands behind the bank. Only
  // after that choice does the second review end in a payment.
  await press(page, 'Confirm payment');
  await page.getByText('Visa ••••1881').click();
  await page.getByText('BACKUP ACCOUNT', { exact: true }).waitFor();
  await press(page, 'Back');
  await press(page, 'Review');
  await confirmWithPin(page);
  await codeOf(page);
  const [request] = await sandbox.requests('purchaseGiftCard');
  // Both ids have to be there and to follow each other in this order, so the pattern also depends
  // on the order of the fields in the body. Without a request there is no text to match, and the
  // check fails.
  assert.match(JSON.stringify(request?.body), /"bankAccountId":"[^"]+","bankCardId":"/);
});

test('a link to a party or another shop takes the place of a purchase only for whoever leaves that', async () => {
  const { sandbox } = journey;
  const page = await startShopping(0);
  await sandbox.give(login, { parties: { skin: { shop: 'Sunday Skin', from: -1, to: 1, isJoined: true } } });
  await review(page, 'Quickstep', '25');
  const open = (params: object) =>
    sandbox.emit({ type: 'link', params: { '+clicked_branch_link': true, ...params } });
  const answer = (text: string) =>
    page.getByRole('alertdialog', { name: 'Leave this page?' }).getByRole('button', { name: text }).click();

  // The first link comes while the sheet is open. Whoever stays must find the sheet with its
  // $25.00 as before.
  await open({ screen: 'Party', partyId: seedId('skin') });
  await answer('Stay');
  await page.getByRole('dialog', { name: 'Quickstep giftcard' }).getByText('$25.00').first().waitFor();
  await press(page, 'Confirm payment');
  await page.getByLabel('0 of 4 digits entered').waitFor();

  // The second link comes one step deeper, with the pad for the PIN open.
  await open({ GCMId: merchantNamed('Harbor Coffee').merchantId });
  await answer('Leave');
  await page.getByRole('heading', { name: 'Harbor Coffee' }).waitFor();
  await press(page, 'Purchase a gift card');
  await page.getByText('Min $5').waitFor();
  await typeKeys(page, '30');
  await press(page, 'Review');
  await confirmWithPin(page);
  await codeOf(page);
  const bought = await sandbox.requests('purchaseGiftCard');
  // The first bracket is that of the list, and no other may open before the value:
  // [{"value":30,"x":[]}] matches. The comma keeps 300 from passing as 30.
  assert.match(JSON.stringify(bought.map(({ body }) => body)), /^[^[]*\[[^[]*"value":30,/);
});

test('from a past purchase a member shops there again, and each way back ends where they came from', async () => {
  const { sandbox } = journey;
  const page = await startShopping(0);
  await sandbox.give(login, { purchases: { 'Harbor Coffee': [20] } });
  await homeTab(page);
  await press(page, /^Balance/);
  await page
    .getByRole('button', { name: /^Harbor Coffee/ })
    .last()
    .click();
  await press(page, 'View merchant');
  await press(page, 'Purchase a gift card');
  await page.getByText('Min $5').waitFor();
  await typeKeys(page, '25');

  // The notification lies over an amount that is typed but not reviewed. "Back" must return to it
  // with the 25 still there, which the sheet then shows.
  await journey.tapNotification('RewardStatus');
  await page.getByRole('heading', { name: 'Rewards status' }).waitFor();
  await press(page, 'Back');
  await press(page, 'Review');
  const sheet = page.getByRole('dialog', { name: 'Harbor Coffee giftcard' });
  await sheet.getByText('$25.00').first().waitFor();
  await press(page, 'Close');
  // Both the sheet and the page below have a "Close". Until the sheet is gone, the last one is its
  // own, and the next press would miss the page.
  await sheet.waitFor({ state: 'detached' });

  await press(page, 'Close');
  await page.getByRole('button', { name: 'Purchase a gift card' }).waitFor();
  await press(page, 'Back');
  await page.getByRole('button', { name: 'View merchant' }).waitFor();
  // Until then the last "Back" is that of the page that closes.
  await page.getByText('Purchase a gift card', { exact: true }).waitFor({ state: 'detached' });
  await press(page, 'Back');
  await page.getByRole('heading', { name: 'All transactions' }).waitFor();
});

test('a newcomer’s bank pays without a backup once they have proven who they are, with the PIN they have', async () => {
  const newcomer = 'finn@zelto.test';
  await journey.sandbox.give(newcomer, { bankAccounts: [], bankCards: [], paypalAccounts: [] });
  const page = await journey.newPhone();
  await signIn(page, newcomer);
  await homeTab(page);

  await journey.tapNotification('ACHIntroduction');
  await press(page, 'Get Started');
  const bank = page.frameLocator('iframe[title="Link your bank"]');
  await bank.getByRole('button', { name: 'Sign in' }).click();
  await bank.getByRole('button', { name: 'Link this account' }).click();
  await page.getByRole('heading', { name: 'Your bank is linked' }).last().waitFor();

  await journey.tapNotification('PrivacyAndSecurity');
  await page.getByText('PIN', { exact: true }).last().click();
  // The heading is awaited before each round, or the second four digits could land on the first
  // pad.
  for (const title of ['Create a PIN', 'Confirm your PIN']) {
    await page.getByRole('heading', { name: title }).waitFor();
    await typeKeys(page, '1234');
  }
  await page.getByText('Set up later in Privacy & Security').click();

  await journey.tapNotification('VerifyCIPEntry');
  await press(page, 'Verify yourself');
  for (const title of ['Legal Address', 'Legal Name', 'Enter your birthday']) {
    await page.getByRole('heading', { name: title }).waitFor();
    await press(page, 'Next');
  }
  await press(page, 'Continue');
  await typeKeys(page, '0042');
  await press(page, 'Next');
  await press(page, 'Got it');

  await review(page, 'Harbor Coffee', '25');
  // `confirmWithPin` would wait here for a pad that doesn't come: the PIN made a moment ago counts
  // already.
  await press(page, 'Confirm payment');
  await codeOf(page);
});
