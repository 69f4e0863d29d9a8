/*
 * Resolves the social side of a member: finding users, editing the signed-in member's own name,
 * picture, bio and privacy, following others, and the fields of a User. State lives in the world
 * that the context carries. Mutations change it first and then hand back the member, so the fields
 * resolved after them read the new values. Lists of people go through membersFor and posts through
 * postsBy; both ask maySee before anything is listed and cut the page last.
 */
import { refuse } from '../refusal.ts';
import { accountOf } from '../world/accounts.ts';
import { accountIdsOf, faceOf, type Member, memberBehind } from '../world/members.ts';
import { hidePost, postsBy } from '../world/posts.ts';
import {
  changeProfile,
  displayNameOf,
  follow,
  followedBy,
  followersOf,
  invitedBy,
  isFollowing,
  isUsernameFree,
  maySee,
  profileOf,
  requireUsername,
  searchedText,
  unfollow,
} from '../world/social.ts';
import { onProfile, pictureOf } from './posts.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

interface Page {
  first?: number | null;
  offset?: number | null;
  orderBy?: string | null;
  filter?: { OR?: { username_regexp?: string | null; displayName_regexp?: string | null }[] | null } | null;
}

/**
 * A missing first runs to the end, while a first of 0 gives an empty page, hence the test against
 * null. Offset 10 with first 5 slices from 10 to 15.
 */
const pageOf = <Row>(rows: Row[], { first, offset }: Page): Row[] =>
  rows.slice(offset ?? 0, first == null ? undefined : (offset ?? 0) + first);

/** Only for whom the profile's owner lets see them. */
function membersFor(
  owner: Member,
  list: (world: GraphqlContext['world'], of: Member) => Member[],
  page: Page,
  { world, member }: GraphqlContext,
): Member[] {
  if (!maySee(world, member, owner, owner.privateMode)) return [];
  // Only the first entry of OR counts, and its username_regexp goes before its displayName_regexp.
  // Whichever is taken is then looked for in both names, as plain text and not as a pattern.
  const text = searchedText(
    page.filter?.OR?.map((each) => each.username_regexp ?? each.displayName_regexp)[0],
  );
  // Only the names are lowered here, so a match relies on searchedText giving lower case.
  const found = list(world, owner).filter((each) =>
    [each.userName, displayNameOf(world, each)].some((name) => name.toLowerCase().includes(text)),
  );
  // Followers are counted once per member, not at each comparison of the sort. Whatever orderBy
  // says, the order is by most followers first, and the sort works on the copy that filter made.
  const popularity = new Map(found.map((each) => [each, followersOf(world, each).length]));
  if (page.orderBy) found.sort((one, other) => (popularity.get(other) ?? 0) - (popularity.get(one) ?? 0));
  return pageOf(found, page);
}

export const profiles: Resolvers = {
  Query: {
    socialUserByUserId: (_, { userId }, { world, member }) =>
      userId ? (world.members.get(userId) ?? null) : member,
    isUsernameTaken: (_, { username }, { world, member }) => !isUsernameFree(world, member, username),
  },
  Mutation: {
    updateUserByAuth: (_, { updateUserInput: input }, { world, member }) => {
      const { username, displayName, bio, avatarUrl, postPrivacySetting, privacySetting } = input;
      // Lengths are tested before anything is written: a display name of 25 passes, one of 26 is
      // refused and changes nothing.
      if ((displayName?.length ?? 0) > 25 || (bio?.length ?? 0) > 150) throw refuse('ARG-0001');
      if (username) member.userName = requireUsername(world, member, username);
      if (privacySetting) member.privateMode = privacySetting;
      if (avatarUrl) accountOf(world, member.accountId).accountAvatarUrl = avatarUrl;
      const profile = profileOf(world, member);
      // An empty text is kept here, so a bio of '' clears the old one, while null or a missing
      // field leaves it. An empty username or avatarUrl is ignored above.
      changeProfile(world, member, {
        displayName: displayName ?? profile.displayName,
        bio: bio ?? profile.bio,
        postPrivacy: postPrivacySetting ?? profile.postPrivacy,
      });
      return { success: true, user: member };
    },
    updateAllPostsPrivacyByAuth: (_, { privacySetting }, { world, member }) => {
      // Posts are read per account, so a copy of the member is given each account id in turn and
      // the member itself stays as it is.
      for (const accountId of accountIdsOf(member)) {
        for (const post of postsBy(world, { ...member, accountId })) hidePost(post, privacySetting);
      }
      return { success: true };
    },
    followUsersByUserIds: (_, { userIds }, { world, member }) => {
      follow(world, member, userIds);
      return { success: true };
    },
    unfollowUserByUserId: (_, { userId }, { world, member }) => {
      unfollow(world, member, userId);
      return { success: true };
    },
  },
  User: {
    avatarUrl: (user: Member, _, context) => pictureOf(user, context),
    username: ({ userName }: Member) => userName,
    displayName: (user: Member, _, { world }) => displayNameOf(world, user),
    bio: (user: Member, _, { world }) => profileOf(world, user).bio ?? null,
    followingUserCount: (user: Member, _, { world }) => followedBy(world, user).length,
    followedByUserCount: (user: Member, _, { world }) => followersOf(world, user).length,
    postPrivacySetting: (user: Member, _, { world }) => profileOf(world, user).postPrivacy ?? 'PUBLIC',
    privacySetting: (user: Member) => user.privateMode,
    isUserFollowedByAuth: (user: Member, _, { world, member }) => isFollowing(world, member, user),
    blockedUsers: () => [],
    referrer: (user: Member, _, { world }) => {
      const accountId = invitedBy(world, user);
      const inviter = memberBehind(world, accountId);
      return inviter && accountId ? { inviter: faceOf(inviter, accountId) } : null;
    },
    createdAt: (user: Member) => ({ formatted: user.createdAt }),
    // Members see their own posts under the account they are signed in to; anybody else's are read
    // under the account id that the user object carries. A user who may not be seen yields an
    // empty list, not an error.
    posts: (user: Member, page: Page, context) =>
      maySee(context.world, context.member, user, user.privateMode)
        ? pageOf(
            postsBy(
              context.world,
              user === context.member ? { ...user, accountId: context.session.accountId } : user,
            ),
            page,
          ).map((post) => onProfile(post, context))
        : [],
    followers: (user: Member, page: Page, context) => membersFor(user, followersOf, page, context),
    following: (user: Member, page: Page, context) => membersFor(user, followedBy, page, context),
  },
};
