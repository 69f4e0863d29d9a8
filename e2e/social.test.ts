/*
 * Signs a member in on a fresh phone, opens a profile from the menu, scrolls down to a post, likes
 * it there and comes back. The offset read before the tap is the measure for the one read at the
 * end, and the like is looked for both on the open post and in the list behind it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openMenu, signIn, until, useJourney } from './harness.ts';

const journey = useJourney();

test('a profile keeps its place while a post is open, and shows there that the member likes it', async () => {
  const page = await journey.newPhone();
  await signIn(page, 'ada@zelto.test');
  await openMenu(page);
  await page.getByRole('button', { name: /^Ada Moreno/ }).click();

  const place = () => page.getByTestId('posts').evaluate(({ scrollTop }) => Math.round(scrollTop));
  const post = page.getByRole('button', { name: 'Post of Ada Moreno' }).nth(5);
  await post.scrollIntoViewIfNeeded();
  const scrolled = await place();
  // A list that never moved would stand at 0 before and after, and the last check would prove
  // nothing.
  assert.ok(scrolled > 0);
  // Under the author's picture, where nothing else takes the tap.
  await post.click({ position: { x: 40, y: 110 } });
  await page.getByRole('heading', { name: "Who's Earning" }).waitFor();
  await page.getByRole('button', { name: 'Like', exact: true }).click();
  await page.getByRole('button', { name: 'Undo like, 1' }).waitFor();

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('heading', { name: 'Posts' }).waitFor();
  await page.getByRole('button', { name: 'Undo like, 1' }).waitFor();
  await until(async () => (await place()) === scrolled, 'the list to stand where it was left');
});
