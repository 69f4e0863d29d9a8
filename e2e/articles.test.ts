/*
 * Follows a reader through three articles: from the menu to a section and its stories, by
 * notification to a section further down, and out to the privacy policy and back. Where a jump to
 * a section ends is measured on the screen, since a heading can be in the page and still be out of
 * sight.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openMenu, signIn, until, useJourney } from './harness.ts';

const journey = useJourney();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

/** Waits until the section stands under the article’s bar, with what is left free above it. */
async function isUnderBar(page: Page, title: string) {
  const heading = page.getByRole('heading', { name: title });
  const bar = page.getByText(/^(4 Ways to Earn|Maximize Your Earn)$/).last();
  await until(async () => {
    // Measured anew at each try, because the page may still be scrolling.
    const [section, above] = [await heading.boundingBox(), await bar.boundingBox()];
    // From the lower edge of the bar to the top of the heading: with the bar at 50, 56 high, and
    // the heading at 120, the gap is 14 and passes.
    const gap = (section?.y ?? 0) - (above?.y ?? 0) - (above?.height ?? 0);
    return gap >= 0 && gap < 70;
  }, `"${title}" under the bar`);
}

test('the articles open in front of the menu, lead to their sections and stories, and keep their place', async () => {
  const page = await journey.newPhone();
  await signIn(page, 'ada@zelto.test');
  await openMenu(page);
  await button(page, /HOW TO EARN/).click();
  await page
    .getByRole('button', { name: /Boosts$/ })
    .last()
    .click();
  await isUnderBar(page, '25% Boosts. Boom.');

  await button(page, '25% Boosts. Boom.').click();
  const stories = page.getByRole('dialog', { name: 'Stories' });
  await stories.waitFor();
  await page.keyboard.press('Escape');
  // The stories lie in front of the article, so they have to be gone before Back is pressed.
  await stories.waitFor({ state: 'detached' });
  await button(page, 'Back').click();

  // Also where the page has been scrolled before.
  await journey.tapNotification('HomeArticleMaximize');
  await button(page, 'Win together').waitFor();
  // The wheel turns whatever lies under the pointer, so the pointer goes over the article first.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 150);
  await button(page, 'Win together').click();
  await isUnderBar(page, 'Earn together. Win together.');

  await journey.tapNotification('HomeArticlePrivacy');
  // Waiting starts before the click, or a page that opens at once would be missed.
  const site = page.context().waitForEvent('page');
  await button(page, 'View our full privacy policy').click();
  assert.match((await site).url(), /\/privacy-policy\/$/);
  // The policy opened in a page of its own, and the app still shows the article.
  await button(page, 'View our full privacy policy').waitFor();
});
