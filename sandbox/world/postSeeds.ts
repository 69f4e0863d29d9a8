import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { hidePost, postsBy } from './posts.ts';

export interface PostSeedsState {
  /** Posts of purchases at shops that the service no longer knows. */
  postsWithoutShop: Set<string>;
}

declare module './world.ts' {
  interface World extends PostSeedsState {}
}

/** A whole page of Ada's posts that nobody else sees, between others that everybody does. Another one has lost its shop. */
export const domain: Domain<PostSeedsState> = {
  empty: () => ({ postsWithoutShop: new Set() }),
  seedsAfter: ['historySeeds', 'social'],
  seed(world) {
    const ada = world.members.get(seedId('Ada'));
    const posts = ada ? postsBy(world, ada) : [];
    for (const post of posts.slice(15, 30)) hidePost(post, 'PRIVATE');
    for (const { postId } of posts.slice(1, 2)) world.postsWithoutShop.add(postId);
  },
};
