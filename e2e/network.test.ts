/*
 * Narrows a list by a search and clears it again, then checks that the first row is back below the
 * search field.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { homeTab, signIn, useJourney } from './harness.ts';

const journey = useJourney();

test('a search through the network leads back to the top of the whole list', async () => {
  const page = await journey.newPhone();
  await signIn(page);
  await homeTab(page);
  await journey.tapNotification('UsersInMyNetwork');
  const search = page.getByPlaceholder('Search name or username');
  const first = page.getByText('Abel Quist').last();
  await first.waitFor();
  await search.fill('ann');
  await first.waitFor({ state: 'hidden' });
  await search.fill('');
  await first.waitFor();
  // A row counts as visible even when it is scrolled out of view, so its place is measured against
  // the lower edge of the field.
  const [field, row] = [await search.boundingBox(), await first.boundingBox()];
  assert.ok(field && row && row.y > field.y + field.height, 'The first row is hidden above the list.');
});
