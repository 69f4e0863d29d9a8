/*
 * Checks the wording of a post's purchase line and of its date by plain calls, with nothing
 * rendered.
 */
import type { RewardPost } from '@/store/records/social';
import { formatDate } from '@/utils/dates';
import { postColours, purchaseTexts } from './postTexts';
import { socialDate } from './socialDates';

const ben = { userId: '1', username: 'ben' };
const shop = { name: 'Harbor Coffee', logoUrl: null };

// Only a count above 1 is written out: 3 gives "Earned 3x", while 0 and 1 give "Earned". Without a
// purchaser the network line falls back to the shop's wording.
test.each([
  ['PURCHASER_REWARD', 0, { purchaser: ben, merchant: shop }, ['Earned at', 'Harbor Coffee']],
  ['PURCHASER_REWARD', 0, { purchaser: ben, merchant: null }, ['Earned', undefined]],
  ['NETWORK_REWARD', 1, { purchaser: ben, merchant: shop }, ['Earned with', '@ben at Harbor Coffee']],
  ['NETWORK_REWARD', 3, { purchaser: ben, merchant: null }, ['Earned 3x with', '@ben']],
  ['NETWORK_REWARD', 3, { purchaser: null, merchant: shop }, ['Earned 3x at', 'Harbor Coffee']],
  ['NETWORK_REWARD', 0, null, ['Earned', undefined]],
] as const)('a %s earned %i times tells as much of %j as is known', (rewardType, times, purchase, texts) => {
  // The cast allows a post with just the fields that decide the two titles; the amount and the
  // notes are not compared.
  const post = { rewardType, networkRewardCount: times, rewardAmount: 1, purchase } as RewardPost;
  const { overTitle, title } = purchaseTexts(post, postColours.card);
  expect([overTitle, title]).toEqual(texts);
});

test('a date that the phone cannot read shows as the service wrote it', () => {
  // The `undefined` entry is passed on as a null date, which gives an empty text.
  const written = ['2027-01-02T10:00:00Z', 'yesterday', undefined].map((formatted) =>
    socialDate(formatted ? { formatted } : null, (date) => formatDate(date, 'MMM D, Y')),
  );
  expect(written).toEqual(['Jan 2, 2027', 'yesterday', '']);
});
