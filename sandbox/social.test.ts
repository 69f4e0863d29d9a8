import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

interface Shown {
  __typename: string;
  postId: string;
  author: { username: string; userId: string };
  purchase: { merchant: { name: string } };
}

const POST =
  '__typename postId author { userId username } ... on RewardPost { purchase { merchant { name } } }';
const HIDDEN = '... on PrivatePost { purchase { merchant { name } } }';

async function viewer(login: string) {
  const { accessToken, userId } = await sandbox.signIn(login);
  const ask = <Data>(document: string) => client.social<Data>(document, accessToken);
  const postsOf = async (id: string) =>
    (
      await ask<{ socialUserByUserId: { posts: Shown[] | null } }>(
        `{ socialUserByUserId(userId: "${id}") { posts(first: 100) { ${POST} ${HIDDEN} } } }`,
      )
    ).socialUserByUserId.posts ?? [];
  return { ask, userId, postsOf };
}

test('a hidden post tells others neither its author nor what was bought', async () => {
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [20, 30] } });
  const ada = await viewer('ada@zelto.test');
  const ben = await viewer('ben@zelto.test');
  const [hidden] = await ada.postsOf(ada.userId);
  await ada.ask(
    `mutation { updatePostByPostId(updatePostInput: { postId: "${hidden?.postId}", privacySetting: PRIVATE }) { success } }`,
  );

  const [place] = await ben.postsOf(ada.userId);
  expect(place).toMatchObject({ __typename: 'PrivatePost', purchase: { merchant: null } });
  expect(place?.author.userId).toBe('');
  expect(place?.postId).not.toBe(hidden?.postId);
  const { postByPostId } = await ben.ask<{ postByPostId: Shown }>(
    `{ postByPostId(postId: "${hidden?.postId}") { ${POST} ${HIDDEN} } }`,
  );
  expect(postByPostId.author).toEqual({ userId: '', username: 'private' });
  expect(await ben.ask(`mutation { likePostByPostId(postId: "${hidden?.postId}") { success } }`)).toEqual({
    likePostByPostId: null,
  });
});

test('whoever hides their profile is named by no post, their own or that of somebody who earned with them', async () => {
  const ada = await viewer('ada@zelto.test');
  const ben = await viewer('ben@zelto.test');
  const finn = await viewer('finn@zelto.test');
  // Ada earns on what Ben buys.
  const earned = `{ socialUserByUserId(userId: "${ada.userId}") {
    posts(first: 100) { ... on RewardPost { purchase { purchaser { userId } } } } } }`;
  const buyers = async () => {
    const { socialUserByUserId } = await finn.ask<{
      socialUserByUserId: { posts: { purchase?: { purchaser: { userId: string } } }[] };
    }>(earned);
    return socialUserByUserId.posts.map(({ purchase }) => purchase?.purchaser.userId);
  };
  const [bought] = await ben.postsOf(ben.userId);
  const post = () =>
    finn.ask<{ postByPostId: Shown }>(`{ postByPostId(postId: "${bought?.postId}") { ${POST} ${HIDDEN} } }`);
  expect(await buyers()).toContain(ben.userId);
  expect((await post()).postByPostId.author.userId).toBe(ben.userId);

  await sandbox.changeMember('ben@zelto.test', { privateMode: 'PRIVATE' });
  expect(await buyers()).not.toContain(ben.userId);
  expect((await post()).postByPostId).toMatchObject({
    __typename: 'PrivatePost',
    author: { userId: '' },
    purchase: { merchant: null },
  });
});

test('a profile for connections opens to whoever follows or is followed', async () => {
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [20] }, follows: {} });
  await sandbox.changeMember('ada@zelto.test', { privateMode: 'INVITE' });
  const ada = await viewer('ada@zelto.test');
  const ben = await viewer('ben@zelto.test');
  expect(await ben.postsOf(ada.userId)).toEqual([]);
  await ben.ask(`mutation { followUsersByUserIds(userIds: ["${ada.userId}"]) { success } }`);
  expect(await ben.postsOf(ada.userId)).not.toEqual([]);
});

test('names are looked for as they are written, and nothing else runs as a search', async () => {
  const { ask } = await viewer('ada@zelto.test');
  const search = async (expression: string) => {
    const filter = `filter: { OR: [{ username_regexp: ${JSON.stringify(expression)} }] }`;
    const answer = await ask<{ socialUserByUserId?: { followers: { displayName: string }[] } }>(
      `{ socialUserByUserId { followers(first: 20, ${filter}) { displayName } } }`,
    );
    return answer.socialUserByUserId?.followers.map(({ displayName }) => displayName);
  };
  expect(await search('(?i).*\\(bee.*')).toEqual(['Bea (Bee)']);
  expect(await search('(a+)+$')).toBeUndefined();
});

test('a business posts under its own name, and leads nobody to its owner', async () => {
  const bakery = seedId('account of the bakery');
  const gia = 'gia@zelto.test';
  await sandbox.give(gia, { purchases: {} });
  await sandbox.give(gia, { purchases: { 'Harbor Coffee': [20] } }, bakery);
  const owner = await viewer(gia);
  const ada = await viewer('ada@zelto.test');
  expect(await owner.postsOf(owner.userId)).toEqual([]);
  expect(await ada.postsOf(owner.userId)).toEqual([]);

  await sandbox.changeMember(gia, { actingAccountId: bakery });
  const business = await viewer(gia);
  const [post] = await business.postsOf(owner.userId);
  expect(post?.author).toEqual({ userId: '', username: 'North Bay Bakery' });
  const change = `updatePostInput: { postId: "${post?.postId}", privacySetting: PRIVATE }`;
  expect(await business.ask(`mutation { updatePostByPostId(${change}) { success } }`)).toEqual({
    updatePostByPostId: { success: true },
  });

  const hana = await sandbox.signIn('hana@zelto.test');
  const { getSeatsByAccount: seats } = await client.read<{ getSeatsByAccount: { seatId: string }[] }>(
    '{ getSeatsByAccount { seatId } }',
    hana.accessToken,
  );
  const input = `{ seatId: "${seats[0]?.seatId}", referralCode: "BAKERY" }`;
  await client.read(
    `mutation { moveSeatByReferralCode(input: ${input}) { seat { seatId } } }`,
    hana.accessToken,
  );
  const profile = `socialUserByUserId(userId: "${hana.userId}")`;
  expect(await ada.ask(`{ ${profile} { referrer { inviter { userId displayName } } } }`)).toEqual({
    socialUserByUserId: { referrer: { inviter: { userId: '', displayName: 'North Bay Bakery' } } },
  });
});
