import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

const type = async (page: Page, digits: string) => {
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).click();
};
const typeTwice = async (page: Page, digits: string) => {
  await type(page, digits);
  await page.getByRole('img', { name: '0 of 4 digits entered' }).waitFor();
  await type(page, digits);
};
const choose = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();
const faceAnswers = (page: Page, answer: string) =>
  page.evaluate((next) => window.zeltoStandIns.next('biometrics', next), answer);
const openPage = (data: Record<string, string>) =>
  journey.sandbox.emit({ type: 'link', params: { '+clicked_branch_link': true, ...data } });

test('a member without a PIN creates one, changes it, forgets it, and pays with the face', async () => {
  const { sandbox } = journey;
  const page = await journey.newPhone({ width: 375, height: 667 });
  await signIn(page, 'finn@zelto.test');
  await homeTab(page);
  await openPage({ screen: 'PrivacyAndSecurity' });

  await choose(page, 'PIN');
  await type(page, '1234');
  await page.getByRole('img', { name: '0 of 4 digits entered' }).waitFor();
  await type(page, '1235');
  await choose(page, 'OK');
  await page.getByRole('heading', { name: 'Create a PIN' }).waitFor();
  await typeTwice(page, '1234');
  await page.getByRole('heading', { name: 'Authentically you' }).waitFor();
  await page.getByText('Your PIN has been created.').waitFor();
  await choose(page, 'Set up later in Privacy & Security');
  await page.getByRole('switch', { name: 'Face ID' }).waitFor();

  await choose(page, 'PIN');
  await type(page, '1234');
  await page.getByRole('heading', { name: 'Create a PIN' }).waitFor();
  await typeTwice(page, '2468');
  await page.getByText('Your PIN has been changed.').waitFor();

  await choose(page, 'PIN');
  await choose(page, 'Forgot PIN?');
  await journey.enterCode(page, '+12135550106');
  await choose(page, 'Continue');
  await page.getByRole('heading', { name: 'Create a PIN' }).waitFor();
  await typeTwice(page, '1357');
  await page.getByText('Your PIN has been created.').waitFor();
  await choose(page, 'Set up later in Privacy & Security');
  // It was forgotten in the settings, and leads back to them.
  await page.getByRole('switch', { name: 'Face ID' }).waitFor();

  // Whoever has just made a PIN need not type it again.
  await faceAnswers(page, 'succeed');
  // The new PIN was typed a moment ago: it counts here.
  await page.getByRole('switch', { name: 'Face ID' }).click();
  await page.getByRole('switch', { name: 'Face ID', checked: true }).waitFor();

  // After a refused face it is asked for again all the same.
  await faceAnswers(page, 'cancel');
  const [one, other] = [randomUUID(), randomUUID()];
  await sandbox.give('finn@zelto.test', { giftCards: [{ giftCardId: one }, { giftCardId: other }] });
  await openPage({ GCId: one });
  await page.getByText('Enter your 4-digit secure PIN to show this card.').waitFor();
  await type(page, '1357');
  await page.getByText('Enter your 4-digit secure PIN to show this card.').waitFor({ state: 'detached' });

  await sandbox.forgetRequests();
  await openPage({ GCId: other });
  await page.waitForTimeout(500);
  assert.deepEqual(await sandbox.requests('/api/v2/user/pin-code/check'), []);
  assert.equal(await page.getByText('Enter your 4-digit secure PIN').count(), 0);
});

/** Presses the places of the keys, whatever lies over them: Playwright's own clicks would wait until they are free. */
async function pressPlaces(page: Page, digits: string) {
  for (const digit of digits) {
    const key = await page.getByRole('button', { name: digit, exact: true }).boundingBox();
    assert.ok(key);
    await page.mouse.click(key.x + key.width / 2, key.y + key.height / 2);
  }
}

test('the key that closes a message counts', async () => {
  const { sandbox } = journey;
  // An emulated finger reaches what lies under a window that has just gone, which a real one does not.
  const page = await journey.newPhone(undefined, 'mouse');
  await signIn(page);
  await homeTab(page);
  await openPage({ GCId: 'a gift card' });
  // The pad slides in: a hover waits until it stands.
  await page.getByRole('button', { name: '5', exact: true }).hover();
  for (const _try of [1, 2]) {
    const answer = page.waitForResponse((response) => response.url().endsWith('/pin-code/check'));
    await pressPlaces(page, '5678');
    await answer;
    await page.getByRole('alert').waitFor();
    await page.getByText('Thinking').waitFor({ state: 'detached' });
  }
  const typed = (await sandbox.requests('/api/v2/user/pin-code/check')).map(({ body }) => body);
  assert.deepEqual(typed[0], typed[1]);
});
