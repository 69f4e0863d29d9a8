import { test } from 'node:test';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();
const login = 'max@zelto.test';

test('a new member links a bank as a step of the account set-up, and hears of the last one once', async () => {
  const page = await journey.newPhone();
  await signIn(page, login);
  await homeTab(page);
  await journey.tapNotification('ChallengeDetailPage');
  await page.getByText('1 of 5 steps').waitFor();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();

  await press('Add a way to pay');
  await press('Get Started');
  const bank = page.frameLocator('iframe[title="Link your bank"]');
  await bank.getByRole('button', { name: 'Sign in' }).click();
  await bank.getByRole('button', { name: 'Link this account' }).click();
  await press('Back to challenge');
  await page.getByText('2 of 5 steps').waitFor();

  await journey.sandbox.moveChallenge(login, 'five_dollar_v2', 'finish');
  await press('Build your credit');
  await press('Close');
  await page.getByText('You just earned $5').waitFor();
  await press('Done');
  await press('Not now');
  // The bank's pages have closed, and the challenge with them. The money is there.
  await homeTab(page);
  await page.getByText('$5', { exact: true }).first().waitFor();
});

test('from the home page and from the wallet, a look at a benefit leads back to the reward status', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const title = page.getByRole('heading', { name: 'Rewards status' });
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
  await page.getByRole('button', { name: 'Zelto Balance' }).waitFor();
  await journey.tapNotification('RewardStatus');
  await lookAtBoosts();
  await page.getByRole('button', { name: 'Zelto Balance' }).waitFor();
});
