import { type ResultOf, socialGraphql } from '@/api/graphql/graphql';

export const GET_WAIT_LIST_USERS = socialGraphql(`
  query waitListUsersByAuth($campaignName: CampaignName, $first: Int, $offset: Int) {
    waitListUsersByAuth(campaignName: $campaignName, first: $first, offset: $offset) {
      userId
      displayName
      avatarUrl
      relationship
      position
    }
    self: waitListUserByAuth(campaignName: $campaignName) {
      userId
      displayName
      avatarUrl
      relationship
      position
    }
  }
`);

type Answer = ResultOf<typeof GET_WAIT_LIST_USERS>;

/** Somebody in the line for a feature. */
export type WaitListUser = NonNullable<Answer['waitListUsersByAuth']>[number];
