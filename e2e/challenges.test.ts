/*
 * Walks a new member through the set-up challenge until the reward is paid, and then checks where
 * the back button leads from the reward status. In the first test the counter of steps is the
 * thread: after a step it has to go up before the next is begun, which shows that the app has
 * counted it. The second test opens the same page from two places, and expects to return to the
 * one it came from.
 */
import { test } from 'node:test';
import { SEED_LAST_FOUR } from '../sandbox/world/identityChecks.ts';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'max@zelto.test';

test('a new member takes every step of the account set-up with nothing but a card, and is paid for it', async () => {
  const page = await journey.newPhone();
  const press = (name: string | RegExp) =>
    page
      .getByRole('button', { name, exact: typeof name === 'string' })
      .last()
      .click();
  await signIn(page, login);
  await homeTab(page);
  await journey.tapNotification('ChallengeDetailPage');
  // One of the five steps counts as done from the start, so four are left to take.
  await page.getByText('1 of 5 steps').waitFor();

  await press('Add a way to pay');
  // Leaves the bank account aside, which the step would also take as a way to pay.
  await press('Use a card instead');
  await page.getByRole('textbox', { name: 'Card number' }).fill('4111 1111 1111 1111');
  await press('Next');
  await page.getByLabel('Expiration date').pressSequentially('930');
  await page.keyboard.type('123');
  await press('Next');
  await page.getByLabel('Search address').fill('12 harbor');
  await page.getByText('12 Harbor Street').click();
  await press('Confirm Address');
  await page.getByText('2 of 5 steps').waitFor();

  await press('Build your credit');
  await press('Got it');
  await page.getByText('3 of 5 steps').waitFor();

  await press('Learn to earn');
  // Opening one of the topics is enough. The step is counted after the way back to the challenge.
  await press(/^Gift Cards/);
  await press('Close');
  await press('Back');
  await page.getByText('4 of 5 steps').waitFor();

  await press('Confirm who you are');
  await press('Get verified');
  for (const title of ['Legal Address', 'Legal Name', 'Enter your birthday']) {
    // All three pages have a Next button. Without waiting for the heading, a press could hit the
    // page before.
    await page.getByRole('heading', { name: title }).last().waitFor();
    // The address, the name and the birthday are known already and need no more than a
    // confirmation.
    await press('Next');
  }
  await press('Continue');
  // The pad takes one digit per press. The digits come from the sandbox's own world, so they match
  // what its check expects.
  for (const digit of SEED_LAST_FOUR) await press(digit);
  await press('Next');
  await press('Back to challenge');
  await page.getByText('You just earned $5').waitFor();
  await press('Done');
  // It slides in over home. A page that closes has a button of the same name.
  await page.getByText('Love using Zelto?').waitFor();
  await press('Not now');
  // The pages of the steps have closed, and the challenge with them. The money is there.
  await homeTab(page);
  // The exact match keeps longer texts out, such as the "You just earned $5" from before.
  await page.getByText('$5', { exact: true }).first().waitFor();
});

test('from the home page and from the wallet, a look at a benefit leads back to the reward status', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const title = page.getByRole('heading', { name: 'Rewards status' });
  // Expects the reward status to be open. It leaves by the browser's way back and then by the
  // page's own button, so both are tried, and it ends on the page from which the status was
  // opened.
  const lookAtBoosts = async () => {
    await title.waitFor();
    await press('Learn more');
    await page.getByText('What are boosts?').waitFor();
    await page.goBack();
    await title.waitFor();
    await press('Back');
  };
  await signIn(page, login);
  await homeTab(page);
  await press('UNLOCK SILVER');
  await lookAtBoosts();
  await homeTab(page);

  await journey.tapNotification('Wallet');
  // Makes sure that the wallet is open, so that it is the page underneath when the status comes.
  await page.getByRole('button', { name: 'Zelto Balance' }).waitFor();
  await journey.tapNotification('RewardStatus');
  await lookAtBoosts();
  // The wallet shows again, and not the home page as in the first round.
  await page.getByRole('button', { name: 'Zelto Balance' }).waitFor();
});
