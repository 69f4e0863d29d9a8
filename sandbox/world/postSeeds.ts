import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { hidePost, postsBy } from './posts.ts';

/** A whole page of Ada's posts that nobody else sees, between others that everybody does. */
export const domain: Domain = {
  empty: () => ({}),
  seedsAfter: ['historySeeds', 'social'],
  seed(world) {
    const ada = world.members.get(seedId('Ada'));
    const hidden = ada ? postsBy(world, ada).slice(15, 30) : [];
    for (const post of hidden) hidePost(post, 'PRIVATE');
  },
};
