/*
 * Resolvers that pass the member and the contact hashes from a request on to the world's contact
 * functions; both mutations ignore what those return and answer with one shared success object.
 */
import { contactEdges, inviteContact, uploadContacts } from '../world/contacts.ts';
import type { Resolvers } from './service.ts';

const done = { success: true };

export const contacts: Resolvers = {
  Query: {
    userContactEdgesByAuth: (_, _args, { world, member }) => contactEdges(world, member),
  },
  Mutation: {
    syncUserDeviceContacts: (_, { contacts: hashes }, { world, member }) => {
      uploadContacts(world, member, hashes);
      return done;
    },
    inviteContact: (_, { contactHash }, { world, member }) => {
      inviteContact(world, member, contactHash);
      return done;
    },
  },
};
