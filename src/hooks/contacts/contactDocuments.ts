import { socialGraphql } from '@/api/graphql/graphql';

export const SYNC_USER_DEVICE_CONTACTS = socialGraphql(`
  mutation syncUserContacts($contacts: [String!]!) {
    syncUserDeviceContacts(contacts: $contacts) {
      success
    }
  }
`);

export const GET_USER_DEVICE_CONTACTS = socialGraphql(`
  query userContactEdgesByAuth {
    userContactEdgesByAuth {
      invitedAt
      sharedByCount
      hash
      isRegisteredByUser
    }
  }
`);

export const INVITE_USER_CONTACT = socialGraphql(`
  mutation inviteContact($contactHash: String!) {
    inviteContact(contactHash: $contactHash) {
      success
    }
  }
`);
