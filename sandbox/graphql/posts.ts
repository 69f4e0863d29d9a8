import { cashbacksOf } from '../world/earnings.ts';
import { accountIdsOf } from '../world/members.ts';
import { notYours } from '../world/ownership.ts';
import type { Purchase } from '../world/purchases.ts';
import { findPurchase } from '../world/purchases.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

interface PostNamed {
  postId?: string | null;
  purchaseId?: string | null;
}

/** A purchase makes a post for the buyer, and its royalty one for who earns it. Both go by the purchase's id. */
function ownPost({ postId, purchaseId }: PostNamed, { world, member, session }: GraphqlContext) {
  const id = purchaseId ?? postId;
  const purchase = findPurchase(world, id);
  const earned = cashbacksOf(world, session.accountId).find((each) => each.purchaseId === id);
  if (purchase && accountIdsOf(member).includes(purchase.accountId)) return purchase;
  if (earned) return earned;
  throw notYours();
}

export const posts: Resolvers = {
  Query: {
    getPostPrivacySetting: (_, named, context) => ownPost(named, context).postPrivacy ?? 'PUBLIC',
  },
  Mutation: {
    updatePostByPostId: (_, { updatePostInput }, context) => {
      const post = ownPost(updatePostInput, context);
      if (updatePostInput.privacySetting) post.postPrivacy = updatePostInput.privacySetting;
      return { success: true, post };
    },
  },
  RewardPost: {
    postId: ({ purchaseId }: Purchase) => purchaseId,
    privacySetting: ({ postPrivacy }: Purchase) => postPrivacy ?? 'PUBLIC',
    isPostLikedByAuth: () => false,
  },
};
