/*
 * Comes to a party from three sides: an invited visitor who signs up and joins, a member who buys
 * while it runs, and a member who arrives from a bonus. Links and tapped notifications reach the
 * app through the sandbox. Much depends on which page lies beneath, so closing one is followed by
 * a look at the next.
 */
import { test } from 'node:test';
import { seedId } from '../sandbox/world/ids.ts';
import { homeTab, openPortal, signIn, useJourney } from './harness.ts';

const journey = useJourney();

test('who becomes a member by a friend’s invitation to a party comes to the party and joins it', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  const next = () => page.getByRole('button', { name: 'Next' }).click();
  const step = (title: string) => page.getByRole('heading', { name: title, exact: true }).waitFor();
  // The link is opened only once the start page is there, so it reaches an app that is already
  // running.
  await page.getByRole('button', { name: 'Continue' }).waitFor();
  await journey.sandbox.openLink({ kind: 'party-invite', login: 'ada@zelto.test' });
  await page.getByRole('button', { name: 'Start earning' }).click();

  const portal = await openPortal(page);
  await portal.getByRole('link', { name: 'Sign in with Apple' }).click();
  await page.getByRole('alertdialog', { name: 'Sign in with Apple' }).getByRole('button').first().click();
  await step('Enter mobile number');
  await page.getByLabel('Phone number', { exact: true }).fill('2135550156');
  await next();
  await journey.enterCode(page, '+12135550156');
  // Nothing is typed on these steps, so the e-mail address and the names have to be filled in
  // already after the sign-in with Apple. Each round leaves one step and waits for the next: the
  // first leaves the code, the last reaches the birthday.
  for (const title of ['Enter your email', 'First name', 'Last name', 'Enter your birthday']) {
    await next();
    await step(title);
  }
  await page.getByRole('slider', { name: 'Year' }).press('PageUp');
  await next();
  await page.getByRole('button', { name: 'I have read and accept' }).click();

  await page.getByText('Ada is inviting you to earn up to 12% cashback at').waitFor();
  await page.getByRole('button', { name: "Let's party" }).click();
  await page.getByRole('button', { name: 'Join party' }).click();
  await page.getByText("You're in!").waitFor();
  await page.getByText('Dismiss').click();
  // It comes a moment later, over whichever page is open by then.
  await page.getByRole('button', { name: 'Not now' }).click();
  await page.getByText('Be fashionably on time').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^Buy \$/ }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByRole('button', { name: "Let's party" }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  // What waited while the member was at the party comes now.
  await page.getByRole('heading', { name: '$5 Account Setup' }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await homeTab(page);
});

test('a member buys in a running party, which has come further when they are back', async () => {
  // The limit less the member's own spending leaves 10,000 − 7,000 = 3,000 cents, the $30 that the
  // button offers. Buying for that much uses the limit up, hence `Maximum earned` at the end.
  const spent = { spendLimitCents: 10_000, ownSpentCents: 7000, spentCents: 20_000, crowd: 5 };
  await journey.sandbox.give('ada@zelto.test', {
    purchases: {},
    parties: { skin: { shop: 'Sunday Skin', from: -1, to: 1, isJoined: true, tiers: [[9, 500]], ...spent } },
  });
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page);
  await homeTab(page);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const link = { '+clicked_branch_link': true, screen: 'Party', partyId: seedId('skin') };
  await journey.sandbox.emit({ type: 'link', params: link });
  await page.getByText('54 people shopped so far').waitFor();

  await press('Buy $30');
  await press('Continue');
  await page.getByText('We will charge you $30.00. Use the gift card to pay at Sunday Skin.').waitFor();
  await press('Confirm payment');
  await page.getByLabel('0 of 4 digits entered').waitFor();
  for (const key of '1234') await press(key);
  await page.getByText('Set up later in Privacy & Security').click();
  await page.getByText('GIFT CARD CODE #').waitFor();
  await press('Done');
  await press('Not now');
  // The app is not reloaded, so the party page must pick up the new count, 60 after 54, by itself.
  await page.getByText('60 people shopped so far').waitFor();
  await page.getByText('Maximum earned').waitFor();
});

test('a party that was opened from its bonus leads back there', async () => {
  // The tests of a file share one sandbox, and those above have changed Ada's parties and
  // purchases.
  await journey.sandbox.reset();
  const page = await journey.newPhone();
  await signIn(page, 'ada@zelto.test');
  await homeTab(page);
  const data = { screen: 'TransactionHistory', initialTab: 'BONUS' };
  // Emitted directly, because `tapNotification` passes on a screen and an account but no
  // `initialTab`.
  await journey.sandbox.emit({ type: 'push', message: { data }, opened: true });
  await page.getByText('from the Harbor Coffee party').click();
  await page.getByText('View party').click();
  await page.getByText('10 people unlocked').waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  // Part of the bonus's page, which must still lie beneath the party.
  await page.getByText('Deposited to').waitFor();
});
