import assert from 'node:assert/strict';
import { test } from 'node:test';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

test('a member proves who they are with four digits, after a wrong try and a lost answer', async () => {
  const { sandbox } = journey;
  const page = await journey.newPhone({ width: 375, height: 667 });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const enter = async (digits: string) => {
    for (const digit of digits) await press(digit);
    await page.getByRole('button', { name: 'Next' }).dblclick();
  };

  // West of Greenwich a day that is read in the phone's own time becomes the one before.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setTimezoneOverride', { timezoneId: 'America/Los_Angeles' });
  await signIn(page, 'jo@zelto.test');
  await homeTab(page);
  await journey.tapNotification('VerifyCIPEntry');
  // The second tap is not meant for the tab that appears under the finger.
  await page.getByRole('button', { name: 'Not now' }).dblclick();
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  await journey.tapNotification('VerifyCIPEntry');
  await press('Verify yourself');
  await press('Next');
  await page.getByRole('textbox', { name: 'Legal First Name' }).fill('Joanna ');
  await press('Next');
  await page.getByText('18', { exact: true }).click();
  await press('Next');
  // Going back leaves the pages for a photographed ID, with the one that waits below them.
  await press('I don’t have my SSN or ITIN');
  await page.getByRole('dialog').waitFor();
  await page.goBack();
  // The form for corrections knows the day that was just told.
  await journey.tapNotification('VerifyCIPEditSubmissionDetails');
  const birthday = page.getByRole('textbox', { name: 'Date Of Birth' });
  assert.match(await birthday.inputValue(), /^\d\d\/18\/\d{4}$/);
  await page.goBack();
  await press('Continue');

  await enter('4200');
  await page.getByText('You have 4 more attempts.').waitFor();
  await sandbox.fault({ on: '/api/v2/user/cip/verify', happened: true, status: 503 });
  await enter('0042');
  await page.getByText('We couldn’t confirm this.').waitFor();
  await press('Next');
  await page.getByRole('heading', { name: 'Thanks for verifying' }).waitFor();
  // The browser remembers the pages of the check; the app does not go back to them.
  for (let steps = 0; steps < 2; steps += 1) {
    await page.goBack();
    await homeTab(page);
  }

  // What has been proven is not changed any more.
  await journey.tapNotification('VerifyCIPEditSubmissionDetails');
  await page.getByRole('heading', { name: 'Limits & Verifications' }).waitFor();
  await page.goBack();
  await homeTab(page);

  const checks = await sandbox.requests('/api/v2/user/cip/verify');
  assert.equal(checks.length, 3);
  assert.ok(!JSON.stringify(checks).includes('0042'), 'the digits are kept in a log');
});
