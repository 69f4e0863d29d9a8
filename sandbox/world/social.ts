/*
 * Keeps profiles, follows and likes, and answers from them who is connected to whom and who may
 * see what. Follows are pairs of user ids, while the network of invitations is not stored here but
 * worked out from the seats of the accounts. maySee brings both together. The seed fills in
 * profiles and a web of follows for the crowd, and must run after the crowd exists.
 */
import { refuse } from '../refusal.ts';
import { seatsOf } from './accounts.ts';
import { crowdOf } from './crowd.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { type Member, memberBehind } from './members.ts';
import type { World } from './world.ts';

export type PrivacySetting = 'PUBLIC' | 'INVITE' | 'PRIVATE';

/** What members chose for the social service. Whoever chose nothing shows under their own name. */
export interface Profile {
  displayName?: string;
  bio?: string;
  /** Of new posts. One that is there keeps what it was made with. */
  postPrivacy?: PrivacySetting;
}

export interface SocialState {
  /**
   * By userId. A member without an entry has chosen nothing, and profileOf answers with an empty
   * profile.
   */
  profiles: Map<string, Profile>;
  /** The latest last. */
  follows: { from: string; to: string }[];
  /** Who likes a post, by its id. */
  likes: Map<string, Set<string>>;
}

declare module './world.ts' {
  interface World extends SocialState {}
  interface Gifts {
    profile: Profile;
    /** The first names of those who follow the member, and of those whom the member follows. */
    follows: { followers?: string[]; following?: string[] };
  }
}

export const profileOf = ({ profiles }: SocialState, { userId }: Member): Profile =>
  profiles.get(userId) ?? {};

/**
 * Fields that `changes` leaves out stay as they are, but a key that is present with undefined
 * overwrites the old value.
 */
export const changeProfile = (world: SocialState, member: Member, changes: Profile) =>
  world.profiles.set(member.userId, { ...profileOf(world, member), ...changes });

export const displayNameOf = (world: SocialState, member: Member): string =>
  profileOf(world, member).displayName ??
  ([member.firstName, member.lastName].filter(Boolean).join(' ') || member.userName);

export const isFollowing = ({ follows }: SocialState, from: Member, to: Member): boolean =>
  follows.some((follow) => follow.from === from.userId && follow.to === to.userId);

/**
 * An id without a member is dropped: flatMap flattens the empty array away.
 */
export const followersOf = (world: World, { userId }: Member): Member[] =>
  world.follows.filter(({ to }) => to === userId).flatMap(({ from }) => world.members.get(from) ?? []);

export const followedBy = (world: World, { userId }: Member): Member[] =>
  world.follows.filter(({ from }) => from === userId).flatMap(({ to }) => world.members.get(to) ?? []);

/** Whoever follows already goes on doing so, and nobody follows themselves. */
export function follow(world: World, member: Member, userIds: string[]): void {
  const wanted = userIds.map((userId) => world.members.get(userId));
  // All ids are checked before the first is added, so one bad id leaves the follows untouched.
  if (wanted.some((other) => !other || other === member)) throw refuse('ARG-0001');
  for (const other of wanted) {
    // Asked anew for each id, after the earlier ones were pushed, so an id that is listed twice is
    // added once.
    if (other && !isFollowing(world, member, other)) {
      world.follows.push({ from: member.userId, to: other.userId });
    }
  }
}

export function unfollow(world: SocialState, member: Member, userId: string): void {
  world.follows = world.follows.filter(({ from, to }) => from !== member.userId || to !== userId);
}

/** The account by whose invitation another one has joined. */
export function invitedBy(world: World, { accountId }: { accountId: string }): string | undefined {
  // The account's first seat alone decides who invited it.
  const [seat] = seatsOf(world, accountId);
  return world.seats.get(seat?.referrerSeatId ?? '')?.seatOwnerId;
}

export const inviterOf = (world: World, member: Member): Member | undefined =>
  memberBehind(world, invitedBy(world, member));

function isBelow(world: World, member: Member, above: Member): boolean {
  let inviter = inviterOf(world, member);
  // Climbs from inviter to inviter until it meets `above` or someone whom nobody invited. A member
  // is not below themselves by this alone, as the climb starts at their inviter.
  while (inviter && inviter !== above) inviter = inviterOf(world, inviter);
  return inviter === above;
}

/** A member's connections are their inviter, their network, their followers and those whom they follow. */
function areConnected(world: World, member: Member, other: Member): boolean {
  return (
    isFollowing(world, member, other) ||
    isFollowing(world, other, member) ||
    inviterOf(world, member) === other ||
    isBelow(world, other, member)
  );
}

export function maySee(world: World, viewer: Member, owner: Member, setting: PrivacySetting): boolean {
  if (viewer === owner || setting === 'PUBLIC') return true;
  // The owner comes first, and the order matters: those who joined below the owner, at any depth,
  // may see it, but going upwards only the owner's direct inviter may. "PRIVATE" leaves the owner
  // alone.
  return setting === 'INVITE' && areConnected(world, owner, viewer);
}

/** The app asks for a part of a name, with its signs escaped. Anything else would run on the server. */
export function searchedText(expression: string | null | undefined): string {
  if (!expression) return '';
  const [, text] = /^\(\?i\)\.\*(.*)\.\*$/s.exec(expression) ?? [];
  if (text === undefined) throw refuse('ARG-0001');
  // `(?i).*J\. R\..*` becomes "j. r.". The result is in lower case, so it has to be compared with
  // text in lower case.
  return text.replaceAll(/\\(.)/gs, '$1').toLowerCase();
}

const USERNAME = /^[a-z\d]{5,25}$/;

/**
 * Case is ignored, and the member's own present name counts as free.
 */
export const isUsernameFree = (world: World, member: Member, username: string): boolean =>
  ![...world.members.values()].some(
    (other) => other !== member && other.userName.toLowerCase() === username.toLowerCase(),
  );

export function requireUsername(world: World, member: Member, username: string): string {
  if (!USERNAME.test(username)) throw refuse('US-0007');
  if (!isUsernameFree(world, member, username)) throw refuse('US-0008');
  return username;
}

function seedSocial(world: World): void {
  const named = (name: string) => world.members.get(seedId(name)) as Member;
  const ada = named('Ada');
  changeProfile(world, ada, { bio: 'Coffee first, gift cards second.' });
  changeProfile(world, named('Ben'), { bio: 'Saving up for a very large bicycle.' });
  const crowd = crowdOf(world);
  // Signs that mean something else where names are looked for.
  const special = ['J. R. Quist', 'Bea (Bee)', 'Cem+Co'];
  for (const [index, displayName] of special.entries()) {
    const member = crowd[index];
    if (member) changeProfile(world, member, { displayName });
  }
  for (const member of crowd.slice(0, 45)) follow(world, member, [ada.userId]);
  for (const [index, member] of crowd.entries()) {
    // A fixed pattern, so each run gives the same web. The member at 0 follows places 5, 10, 15
    // and so on; the one at 1 has the divisor 6 and follows 5, 11, 17.
    const others = crowd.filter(
      (_, place) => place !== index && (place * 7 + index) % (5 + (index % 9)) === 0,
    );
    follow(
      world,
      member,
      others.map(({ userId }) => userId),
    );
  }
  follow(
    world,
    ada,
    [named('Ben'), named('Eva'), ...crowd.slice(0, 6)].map(({ userId }) => userId),
  );
}

export const domain: Domain<SocialState> = {
  empty: () => ({ profiles: new Map(), follows: [], likes: new Map() }),
  seed: seedSocial,
  seedsAfter: ['crowd'],
  give: {
    // Replaces the whole profile, where changeProfile would merge.
    profile: (world, { userId }, profile) => {
      world.profiles.set(userId, profile);
    },
    follows: (world, { userId }, { followers = [], following = [] }) => {
      // Drops every follow from or to the member first, seeded ones too; a list left out counts as
      // empty.
      world.follows = [
        ...world.follows.filter(({ from, to }) => from !== userId && to !== userId),
        ...followers.map((name) => ({ from: seedId(name), to: userId })),
        ...following.map((name) => ({ from: userId, to: seedId(name) })),
      ];
    },
  },
};
