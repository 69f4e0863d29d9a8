/*
 * Lists what the member still has to do, as pendingUserActionsOf finds it for the session's
 * account.
 */
import { pendingUserActionsOf } from '../world/verification.ts';
import type { Resolvers } from './service.ts';

export const pendingActions: Resolvers = {
  Query: {
    getPendingUserActions: (_, _args, { world, member, session }) => ({
      pendingUserActions: pendingUserActionsOf(world, member, session.accountId),
    }),
  },
};
