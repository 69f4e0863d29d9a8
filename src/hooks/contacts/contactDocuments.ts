import { socialGraphql } from '@/api/graphql/graphql';

export const SYNC_USER_DEVICE_CONTACTS = socialGraphql(`
  mutation syncUserContacts($contacts: [String!]!) {
    syncUserDeviceContacts(contacts: $contacts) {
      success
    }
  }
`);

/** What the backend knows of one hash. */
export const HAS_CONTACT_EDGE = socialGraphql(`
  fragment HasContactEdgesFragment on HasContactEdge {
    invitedAt
    sharedByCount
    hash
    isRegisteredByUser
  }
`);

export const GET_USER_DEVICE_CONTACTS = socialGraphql(
  `
    query userContactEdgesByAuth {
      userContactEdgesByAuth {
        ...HasContactEdgesFragment
      }
    }
  `,
  [HAS_CONTACT_EDGE],
);

export const INVITE_USER_CONTACT = socialGraphql(`
  mutation inviteContact($contactHash: String!) {
    inviteContact(contactHash: $contactHash) {
      success
    }
  }
`);
