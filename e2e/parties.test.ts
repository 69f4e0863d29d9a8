import { test } from 'node:test';
import { homeTab, openPortal, useJourney } from './harness.ts';

const journey = useJourney();

test('who becomes a member by a friend’s invitation to a party comes to the party and joins it', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  const next = () => page.getByRole('button', { name: 'Next' }).click();
  const step = (title: string) => page.getByRole('heading', { name: title, exact: true }).waitFor();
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
  for (const title of ['Enter your email', 'First name', 'Last name', 'Enter your birthday']) {
    await next();
    await step(title);
  }
  await next();
  await page.getByRole('button', { name: 'I have read and accept' }).click();

  // A new member's first task lies over it.
  await page.getByRole('heading', { name: '$5 Account Setup' }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByRole('button', { name: 'Not now' }).click();
  await page.getByText('Ada is inviting you to earn up to 6% cashback at').waitFor();
  await page.getByRole('button', { name: "Let's party" }).click();
  await page.getByRole('button', { name: 'Join party' }).click();
  await page.getByText("You're in!").waitFor();
  await page.getByText('Dismiss').click();
  await page.getByRole('button', { name: /^Buy \$/ }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByRole('button', { name: "Let's party" }).waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await homeTab(page);
});
