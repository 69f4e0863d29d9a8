import type { Resolvers } from './service.ts';

export const pendingActions: Resolvers = {
  Query: {
    getPendingUserActions: (_, _args, { member }) => ({
      pendingUserActions:
        member.emailAddress && !member.emailAddressVerified
          ? [
              {
                userId: member.userId,
                status: 'PENDING',
                actionType: 'VERIFY',
                itemId: null,
                itemType: 'EMAIL',
              },
            ]
          : [],
    }),
  },
};
