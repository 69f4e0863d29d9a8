/*
 * Scrolls far down a shop's page and presses the controls found there, first into a purchase and
 * out of it, then back to the list.
 */
import { test } from 'node:test';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

test('what comes along down a shop’s page can be pressed there: buying, and going back', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  await journey.tapNotification('PayMerchantsFullList');
  // Its card on the home page, which shows until the list has opened, says "Earn 10%".
  await page.getByRole('button', { name: /Harbor Coffee.*Earn up to/ }).click();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await page.getByRole('button', { name: 'Purchase a gift card' }).waitFor();
  // The wheel turns whatever lies under the pointer, so the pointer is put over the page first.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 4000);

  await press('Purchase gift card');
  await page.getByText('Min $5').waitFor();
  await press('Close');
  await press('Back');
  await page.getByRole('textbox', { name: 'Search a store' }).waitFor();
});
