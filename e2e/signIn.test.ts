/*
 * Follows sessions from the sign-in to their end, by the member's own logout or from elsewhere.
 * Reloads and a second page stand in for restarts, to show that the state reached outlasts them.
 * Requests held back in the sandbox make passing moments long enough to look at, and have to be
 * released afterwards.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { homeTab, openApp, openMenu, signIn, useJourney, walkthrough } from './harness.ts';

const journey = useJourney();

test('a member signs in, stays signed in, and logs out', async () => {
  const page = await journey.newPhone();
  await walkthrough(page);
  // Held before the sign-in begins, so that "Logging in..." stays until it has been seen.
  await journey.sandbox.fault({ on: '/api/v2/user/profile', held: true });
  await signIn(page);
  await page.getByText('Logging in...').waitFor();
  await journey.sandbox.heldRequest();
  await journey.sandbox.release();
  await homeTab(page);
  assert.equal(await page.getByRole('tab').count(), 4);

  const picture = `${journey.sandbox.url}/sandbox/page/picture.png`;
  const message = {
    notification: { title: 'Cashback', body: 'Ben paid for coffee' },
    data: { image: picture },
  };
  await journey.sandbox.emit({ type: 'push', message, opened: false });
  await page.getByRole('button', { name: 'Cashback' }).locator('img').waitFor();

  await page.reload();
  await homeTab(page);
  assert.equal(await page.getByText('Your money on max').count(), 0);

  await openMenu(page);
  await page.getByRole('button', { name: 'Accounts' }).click();
  // The app is closed before the logout has got through.
  await journey.sandbox.fault({ on: 'updateDeviceStatus', held: true });
  await page.getByRole('button', { name: 'Log out' }).click();
  await walkthrough(page);
  // The request must have reached the sandbox before the page closes, or nothing would be cut off
  // halfway.
  await journey.sandbox.heldRequest();
  // A page of the same context shares its storage, so it starts with whatever the closed app had
  // kept.
  const restarted = await page.context().newPage();
  await page.close();
  await openApp(restarted, journey.sandbox.url);
  await walkthrough(restarted);
  await journey.sandbox.release();
});

test('a session that was ended elsewhere shows its member out', async () => {
  const page = await journey.newPhone();
  // Tokens that are always about to run out: the next request after the revocation finds out.
  await journey.sandbox.settings({ accessTokenSeconds: 30 });
  await signIn(page);
  await homeTab(page);
  await journey.sandbox.revokeSessions('ada@zelto.test');
  await page.reload();
  await walkthrough(page);
  // A second start shows that the session is gone for good and not just hidden once.
  await page.reload();
  await walkthrough(page);
});

test('a paused member can only ask for help or leave', async () => {
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page, 'cleo@zelto.test');
  await page.getByRole('heading', { name: 'Account Paused' }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Logout' }).click();
  await walkthrough(page);
  await page.reload();
  await walkthrough(page);
});
