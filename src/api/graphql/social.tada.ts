// Written by `npm run schema`.
export type introspection = {
  name: never;
  query: 'Query';
  mutation: 'Mutation';
  subscription: never;
  types: {
    'Boolean': unknown;
   
      'CampaignName': { name: 'CampaignName'; enumValues: 'CASH_BALANCE_DEPOSIT' | 'MAXIMIZE_ROYALTIES' | 'MULTI_USE_VIRTUAL_CARDS' | 'P2P_PAYMENTS' | 'PARTIES' | 'SCHEDULED_TASKS' | 'TOKENIZED_VIRTUAL_CARDS' | 'VIRTUAL_CARDS'; };
    'Float': unknown;
    'HasContactEdge': { kind: 'OBJECT'; name: 'HasContactEdge'; fields: {
      'hash': { name: 'hash'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'invitedAt': { name: 'invitedAt'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'isRegisteredByUser': { name: 'isRegisteredByUser'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'sharedByCount': { name: 'sharedByCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } }; }; };
    'Int': unknown;
    'Mutation': { kind: 'OBJECT'; name: 'Mutation'; fields: {
      'followUsersByUserIds': { name: 'followUsersByUserIds'; type: { kind: 'OBJECT'; name: 'SomeSocialSuccess'; ofType: null; } };
      'inviteContact': { name: 'inviteContact'; type: { kind: 'OBJECT'; name: 'SomeContactsPayload'; ofType: null; } };
      'likePostByPostId': { name: 'likePostByPostId'; type: { kind: 'OBJECT'; name: 'PostMutationResult'; ofType: null; } };
      'syncUserDeviceContacts': { name: 'syncUserDeviceContacts'; type: { kind: 'OBJECT'; name: 'SomeContactsPayload'; ofType: null; } };
      'unfollowUserByUserId': { name: 'unfollowUserByUserId'; type: { kind: 'OBJECT'; name: 'SomeSocialSuccess'; ofType: null; } };
      'unlikePostByPostId': { name: 'unlikePostByPostId'; type: { kind: 'OBJECT'; name: 'PostMutationResult'; ofType: null; } };
      'updateAllPostsPrivacyByAuth': { name: 'updateAllPostsPrivacyByAuth'; type: { kind: 'OBJECT'; name: 'SomeSocialSuccess'; ofType: null; } };
      'updatePostByPostId': { name: 'updatePostByPostId'; type: { kind: 'OBJECT'; name: 'SomeUpdatePostPayload'; ofType: null; } };
      'updateUserByAuth': { name: 'updateUserByAuth'; type: { kind: 'OBJECT'; name: 'SomeUpdateUserPayload'; ofType: null; } }; }; };
    'Post': { kind: 'INTERFACE'; name: 'Post'; fields: {
      'author': { name: 'author'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'OBJECT'; name: 'SomeFormattedDate'; ofType: null; } };
      'postId': { name: 'postId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'privacySetting': { name: 'privacySetting'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; } }; }; possibleTypes: 'PrivatePost' | 'RewardPost'; };
    'PostMutationResult': { kind: 'OBJECT'; name: 'PostMutationResult'; fields: {
      'post': { name: 'post'; type: { kind: 'OBJECT'; name: 'RewardPost'; ofType: null; } };
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'PrivatePost': { kind: 'OBJECT'; name: 'PrivatePost'; fields: {
      'author': { name: 'author'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'OBJECT'; name: 'SomeFormattedDate'; ofType: null; } };
      'networkRewardCount': { name: 'networkRewardCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'postId': { name: 'postId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'privacySetting': { name: 'privacySetting'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; } };
      'purchase': { name: 'purchase'; type: { kind: 'OBJECT'; name: 'SomePostPurchase'; ofType: null; } };
      'rewardAmount': { name: 'rewardAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } }; }; };
    'Query': { kind: 'OBJECT'; name: 'Query'; fields: {
      'getPostPrivacySetting': { name: 'getPostPrivacySetting'; type: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; } };
      'isUsernameTaken': { name: 'isUsernameTaken'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'postByPostId': { name: 'postByPostId'; type: { kind: 'INTERFACE'; name: 'Post'; ofType: null; } };
      'socialUserByUserId': { name: 'socialUserByUserId'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'userContactEdgesByAuth': { name: 'userContactEdgesByAuth'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'HasContactEdge'; ofType: null; }; }; } };
      'waitListUserByAuth': { name: 'waitListUserByAuth'; type: { kind: 'OBJECT'; name: 'SomeWaitListUser'; ofType: null; } };
      'waitListUsersByAuth': { name: 'waitListUsersByAuth'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeWaitListUser'; ofType: null; }; }; } }; }; };
    'RewardPost': { kind: 'OBJECT'; name: 'RewardPost'; fields: {
      'author': { name: 'author'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'OBJECT'; name: 'SomeFormattedDate'; ofType: null; } };
      'hasInviteReward': { name: 'hasInviteReward'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'isPostLikedByAuth': { name: 'isPostLikedByAuth'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'likesCount': { name: 'likesCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'networkRewardCount': { name: 'networkRewardCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'postId': { name: 'postId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'privacySetting': { name: 'privacySetting'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; } };
      'purchase': { name: 'purchase'; type: { kind: 'OBJECT'; name: 'SomePostPurchase'; ofType: null; } };
      'purchaserNetworkRewardCount': { name: 'purchaserNetworkRewardCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'purchaserNetworkRewardPosts': { name: 'purchaserNetworkRewardPosts'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'INTERFACE'; name: 'Post'; ofType: null; }; }; } };
      'rewardAmount': { name: 'rewardAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'rewardType': { name: 'rewardType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'RewardType'; ofType: null; }; } };
      'usedVoucher': { name: 'usedVoucher'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
   
      'RewardType': { name: 'RewardType'; enumValues: 'PURCHASER_REWARD' | 'NETWORK_REWARD'; };
    'SomeContactsPayload': { kind: 'OBJECT'; name: 'SomeContactsPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeFormattedDate': { kind: 'OBJECT'; name: 'SomeFormattedDate'; fields: {
      'formatted': { name: 'formatted'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomePostMerchant': { kind: 'OBJECT'; name: 'SomePostMerchant'; fields: {
      'logoUrl': { name: 'logoUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'name': { name: 'name'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomePostPurchase': { kind: 'OBJECT'; name: 'SomePostPurchase'; fields: {
      'merchant': { name: 'merchant'; type: { kind: 'OBJECT'; name: 'SomePostMerchant'; ofType: null; } };
      'purchaser': { name: 'purchaser'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } }; }; };
    'SomeReferrer': { kind: 'OBJECT'; name: 'SomeReferrer'; fields: {
      'inviter': { name: 'inviter'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } }; }; };
    'SomeSocialSuccess': { kind: 'OBJECT'; name: 'SomeSocialSuccess'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpdatePostPayload': { kind: 'OBJECT'; name: 'SomeUpdatePostPayload'; fields: {
      'post': { name: 'post'; type: { kind: 'OBJECT'; name: 'RewardPost'; ofType: null; } };
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpdateUserPayload': { kind: 'OBJECT'; name: 'SomeUpdateUserPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'user': { name: 'user'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } }; }; };
    'SomeWaitListUser': { kind: 'OBJECT'; name: 'SomeWaitListUser'; fields: {
      'avatarUrl': { name: 'avatarUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'displayName': { name: 'displayName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'position': { name: 'position'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'relationship': { name: 'relationship'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'userId': { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'String': unknown;
    'UpdatePostInput': { kind: 'INPUT_OBJECT'; name: 'UpdatePostInput'; isOneOf: false; inputFields: [{ name: 'postId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'purchaseId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'privacySetting'; type: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; defaultValue: null }]; };
    'UpdateUserInput': { kind: 'INPUT_OBJECT'; name: 'UpdateUserInput'; isOneOf: false; inputFields: [{ name: 'displayName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'username'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'bio'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'avatarUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'postPrivacySetting'; type: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; defaultValue: null }, { name: 'privacySetting'; type: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; defaultValue: null }]; };
    'User': { kind: 'OBJECT'; name: 'User'; fields: {
      'avatarUrl': { name: 'avatarUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'bio': { name: 'bio'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'blockedUsers': { name: 'blockedUsers'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeFormattedDate'; ofType: null; }; } };
      'displayName': { name: 'displayName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'followedByUserCount': { name: 'followedByUserCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'followers': { name: 'followers'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } };
      'following': { name: 'following'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } };
      'followingUserCount': { name: 'followingUserCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'isUserFollowedByAuth': { name: 'isUserFollowedByAuth'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'postPrivacySetting': { name: 'postPrivacySetting'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; } };
      'posts': { name: 'posts'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'INTERFACE'; name: 'Post'; ofType: null; }; }; }; } };
      'privacySetting': { name: 'privacySetting'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserPrivacySetting'; ofType: null; }; } };
      'referrer': { name: 'referrer'; type: { kind: 'OBJECT'; name: 'SomeReferrer'; ofType: null; } };
      'userId': { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'username': { name: 'username'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'UserFilter': { kind: 'INPUT_OBJECT'; name: 'UserFilter'; isOneOf: false; inputFields: [{ name: 'OR'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'INPUT_OBJECT'; name: 'UserFilter'; ofType: null; }; }; }; defaultValue: null }, { name: 'username_regexp'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'displayName_regexp'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
   
      'UserOrderBy': { name: 'UserOrderBy'; enumValues: 'followedByUserCount_desc'; };
   
      'UserPrivacySetting': { name: 'UserPrivacySetting'; enumValues: 'PUBLIC' | 'INVITE' | 'PRIVATE'; };
};
};
