/*
 * Takes one member through what is still open on their account: Face ID from a notification, then
 * a card and an email address from the menu. The sandbox supplies what the member would read
 * elsewhere, the amount held on the card and the code for the address. The order matters, as Face
 * ID is settled before the menu opens, and the way back ends on the home tab with nothing left to
 * attend to.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { homeTab, openMenu, signIn, useJourney } from './harness.ts';

const journey = useJourney();

test('the menu leads a member to what the safety team waits for, and each step leads back', async () => {
  const { sandbox } = journey;
  // What was proven shows all the same.
  await sandbox.settings({ readsBehindMs: 7000 });
  const page = await journey.newPhone({ width: 375, height: 667 });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await signIn(page, 'pia@zelto.test');
  await homeTab(page);

  // The app has to have no other question left.
  await page.evaluate(() => window.zeltoStandIns.next('biometrics', 'succeed'));
  await journey.tapNotification('PrivacyAndSecurity');
  await page.getByRole('switch', { name: 'Face ID' }).click();
  // Without the exact match a digit would also fit longer button names that contain it.
  for (const digit of '1234') await page.getByRole('button', { name: digit, exact: true }).click();
  await page.getByRole('switch', { name: 'Face ID', checked: true }).waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press('Back');

  await openMenu(page);
  await page.getByText('VERIFICATION REQUIRED').waitFor();
  await press(/Verify Visa \*{4}7715/);
  await press('Proceed with verification');
  await page.getByText(/Enter the small hold/).waitFor();
  // The newest hold is read from the statement and typed key by key: 1.25 would be pressed as 1,
  // Decimal point, 2, 5.
  const [hold] = await sandbox.statement();
  for (const key of String(hold?.amount)) await press(key === '.' ? 'Decimal point' : key);
  await press('Verify');
  await press("Let's earn");

  await page.getByText('Step 2').waitFor();
  // Step 2 still stands while Step 3 has to be gone, so the list now ends at two.
  await page.getByText('Step 3').waitFor({ state: 'detached' });
  await press(/Verify Your Email/);
  await journey.enterCode(page, 'pia@zelto.test');
  await press('Submit');
  await page.getByText('Account Info').first().waitFor();
  await press('Back');
  await page.getByText('SUBMITTED').waitFor();

  await press('Back');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  // A count does not wait, so it is only taken once the home tab is known to be selected.
  assert.equal(await page.getByText('Needs Attention').count(), 0);
  // Again after each question of the phone, such as that for the face.
  assert.notEqual(
    (await sandbox.requests('/api/v2/pending-action')).length,
    0,
    'the home tab loads the inbox',
  );
});
