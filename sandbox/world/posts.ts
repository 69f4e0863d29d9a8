import type { Cashback } from './earnings.ts';
import { seedId } from './ids.ts';
import { accountIdsOf, faceOf, type Member, memberBehind } from './members.ts';
import { notYours } from './ownership.ts';
import { findPurchase, type Purchase } from './purchases.ts';
import { maySee, type PrivacySetting } from './social.ts';
import { virtualCardOf } from './virtualCards.ts';
import type { World } from './world.ts';

/** A purchase makes a post for its buyer, and one for each member who earned on it: a business has posts of its own. */
export interface Post {
  postId: string;
  author: Member;
  purchase: Purchase;
  /** What the author earned as somebody above the buyer. */
  cashback?: Cashback;
}

const accountOfPost = ({ purchase, cashback }: Pick<Post, 'purchase' | 'cashback'>): string =>
  (cashback ?? purchase).accountId;

/** Whose name stands on it. */
export const signatureOf = (post: Post): Member => faceOf(post.author, accountOfPost(post));

const notPosted = ['CANCELLED', 'EXPIRED', 'FAILED'];

function postOfBuyer(world: World, purchase: Purchase): Post | undefined {
  const author = world.members.get(purchase.userId);
  const isPosted =
    !!author &&
    accountIdsOf(author).includes(purchase.accountId) &&
    ['GIFT_CARD', 'VIRTUAL_CARD'].includes(purchase.type) &&
    purchase.rewardCents > 0 &&
    !notPosted.includes(virtualCardOf(world, purchase.purchaseId)?.status ?? '');
  return author && isPosted
    ? { postId: seedId(`post of ${purchase.purchaseId}`), author, purchase }
    : undefined;
}

function postOfEarner(world: World, cashback: Cashback): Post | undefined {
  const author = memberBehind(world, cashback.accountId);
  const purchase = findPurchase(world, cashback.purchaseId);
  return author && purchase && cashback.status !== 'CANCELLED'
    ? { postId: seedId(`post of ${cashback.cashbackId}`), author, purchase, cashback }
    : undefined;
}

export const allPosts = (world: World): Post[] => [
  ...world.purchases.flatMap((purchase) => postOfBuyer(world, purchase) ?? []),
  ...world.cashbacks.flatMap((cashback) => postOfEarner(world, cashback) ?? []),
];

export const postedAt = ({ purchase, cashback }: Post): string => (cashback ?? purchase).at;

/** What the member has posted with one of their accounts, the latest first. */
export const postsBy = (world: World, { userId, accountId }: Pick<Member, 'userId' | 'accountId'>): Post[] =>
  [
    ...world.purchases.filter((each) => each.userId === userId).map((each) => postOfBuyer(world, each)),
    ...world.cashbacks.map((each) => postOfEarner(world, each)),
  ]
    .filter((post) => post !== undefined)
    .filter((post) => post.author.userId === userId && accountOfPost(post) === accountId)
    .sort((one, other) => postedAt(other).localeCompare(postedAt(one)));

export const findPost = (world: World, postId: unknown): Post | undefined =>
  allPosts(world).find((post) => post.postId === postId);

/** Of the members above the buyer. */
export const earningsFrom = (world: World, { purchase: { purchaseId } }: Post): Post[] =>
  world.cashbacks
    .filter((cashback) => cashback.purchaseId === purchaseId)
    .flatMap((cashback) => postOfEarner(world, cashback) ?? []);

export const privacyOf = ({ purchase, cashback }: Post): PrivacySetting =>
  (cashback ?? purchase).postPrivacy ?? 'PUBLIC';

export function hidePost({ purchase, cashback }: Post, setting: PrivacySetting): void {
  (cashback ?? purchase).postPrivacy = setting;
}

/** A hidden profile hides its posts wherever they would stand. */
export const maySeePost = (world: World, viewer: Member, post: Post): boolean =>
  [post.author.privateMode, privacyOf(post)].every((setting) => maySee(world, viewer, post.author, setting));

/** Whoever earned on a purchase shows that they did; that somebody bought it is for the buyer to show. */
export function buyerFor(world: World, viewer: Member, { purchase }: Post): Member | undefined {
  const buyer = world.members.get(purchase.userId);
  const ownPostOf = (author: Member): Post => ({ postId: '', author, purchase });
  return buyer && maySeePost(world, viewer, ownPostOf(buyer)) ? faceOf(buyer, purchase.accountId) : undefined;
}

/** The member's own, by its id or by that of the purchase that made it. */
export function ownPost(
  world: World,
  member: Member,
  { postId, purchaseId }: { postId?: string | null; purchaseId?: string | null },
): Post {
  const post = accountIdsOf(member)
    .flatMap((accountId) => postsBy(world, { userId: member.userId, accountId }))
    .find((each) => (purchaseId ? each.purchase.purchaseId === purchaseId : each.postId === postId));
  if (!post) throw notYours();
  return post;
}
