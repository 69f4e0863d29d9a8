/*
 * Fills a new sandbox world with a fixed cast of members, each in a state worth trying out.
 * seedPeople goes through the seeds from top to bottom, lays each row's special values over common
 * defaults, and has addMember create the member. It then adds a picture where one exists, and
 * finally gives Gia her business. Ids are made from names with seedId, so other seeding code can
 * find the same person by the same text, as postSeeds.ts does with Ada.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { sandboxFolder } from '../folder.ts';
import { accountOf } from './accounts.ts';
import { daysAgo } from './days.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { addMember, openAccount } from './joining.ts';
import type { Member } from './members.ts';
import type { World } from './world.ts';

/**
 * Goes to each seed as a default; a password in a row's `with` would replace it.
 */
export const SEED_PASSWORD = 'sandbox1';

/**
 * One row of the cast. It holds only what sets a member apart; the rest comes from the defaults in
 * seedPeople.
 */
interface Seed {
  /**
   * More than a name to show: the user id, the e-mail address, the picture's file name and the
   * seat that invitations point to are all derived from it. It must therefore be unique, and
   * changing it changes all of these.
   */
  firstName: string;
  lastName: string;
  /**
   * Written with the plus sign and country code; no two rows share a number.
   */
  phoneNumber: string;
  /**
   * Words for whoever picks a member to sign in as. seedPeople does not read them, so a PIN or a
   * status mentioned here takes effect only if `with` or other seeding code sets it too.
   */
  goodFor: string;
  /** The first name of a member seeded before. */
  invitedBy?: string;
  /**
   * Wins over the defaults: Max's createdAt replaces JOINED, for example. Dates made with daysAgo
   * are worked out once, when this module loads.
   */
  with?: Partial<Member>;
}

/**
 * The same shape that setPin stores, but without its check for four digits, so a row has to give a
 * valid PIN itself. With provenUntil at 0 no proof counts as recent, and createPin refuses to
 * replace this PIN until acceptProof has run.
 */
const pin = (digits: string) => ({ digits, wrongTries: 0, provenUntil: 0 });

/** Handed in an ID, which lifts the limits too. */
const provenById = (firstName: string, kycStatus = 'PASS') => ({
  kycStatus,
  verifications: [
    { verificationId: seedId(`ID of ${firstName}`), verificationType: 'GOVERNMENT_ID', status: 'VERIFIED' },
  ],
});

/** Everyone's password is the same; the e-mail address is the first name at zelto.test. */
export const seeds: Seed[] = [
  {
    firstName: 'Ada',
    lastName: 'Moreno',
    phoneNumber: '+12135550101',
    goodFor:
      'Everyday use: signs in on any phone, PIN 1234, money in all three balances, two banks, cards, PayPal, alpha features',
    with: { knownEverywhere: true, pin: pin('1234'), tags: ['ALPHA'], ...provenById('Ada') },
  },
  {
    firstName: 'Ben',
    lastName: 'Okafor',
    phoneNumber: '+12135550102',
    goodFor:
      'A new phone: the first sign-in on it asks for a code. PIN 1234. His bank needs a backup that he chose. Each renewal of his session brings a new refresh token',
    with: { pin: pin('1234'), renewsRefreshTokens: true },
  },
  {
    firstName: 'Cleo',
    lastName: 'Marsh',
    phoneNumber: '+12135550103',
    goodFor: 'A paused account with cash and two banks: trust status FAIL',
    with: { knownEverywhere: true, trustStatus: 'FAIL' },
  },
  {
    firstName: 'Dan',
    lastName: 'Iversen',
    phoneNumber: '+12135550104',
    goodFor: 'A phone number that was never verified: sign-in is refused',
    with: { knownEverywhere: true, phoneNumberVerified: false },
  },
  {
    firstName: 'Eva',
    lastName: 'Lindqvist',
    phoneNumber: '+12135550105',
    goodFor: 'Must set a new password at sign-in',
    with: { knownEverywhere: true, mustChangePassword: true, privateMode: 'INVITE' },
  },
  {
    firstName: 'Finn',
    lastName: 'Castillo',
    phoneNumber: '+12135550106',
    goodFor:
      'New here: no PIN yet, invited by Ada, e-mail address not verified, an account set-up with every kind of step',
    invitedBy: 'Ada',
    with: {
      knownEverywhere: true,
      emailAddressVerified: false,
      createdAt: daysAgo(2),
      hasEverySetUpStep: true,
    },
  },
  {
    firstName: 'Gia',
    lastName: 'Romano',
    phoneNumber: '+12135550107',
    goodFor:
      'A personal and a business account with a bank and a card each, a PayPal account that takes no money, Venmo, 35 gift cards, PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), ...provenById('Gia'), venmoLinked: true },
  },
  {
    firstName: 'Hana',
    lastName: 'Weber',
    phoneNumber: '+12135550108',
    goodFor:
      'Three banks that cannot pay: login expired, no address, disabled. Gift cards of every kind. PIN 1234',
    with: { privateMode: 'PRIVATE', knownEverywhere: true, pin: pin('1234'), ...provenById('Hana') },
  },
  {
    firstName: 'Ivo',
    lastName: 'Petrov',
    phoneNumber: '+12135550109',
    goodFor: 'Limited funding sources: $450 spent in tier 1, others in tiers 0 and 2. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), ...provenById('Ivo') },
  },
  {
    firstName: 'Jo',
    lastName: 'Tanaka',
    phoneNumber: '+12135550110',
    goodFor: 'Near a limit: spent $800 of the $1,000 a day that need no identity check. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234') },
  },
  {
    firstName: 'Kai',
    lastName: 'Brandt',
    phoneNumber: '+12135550111',
    goodFor:
      'Has withdrawn all that one may in a day. His wallet shows a change only after a moment. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), ...provenById('Kai'), walletIsBehind: true },
  },
  {
    firstName: 'Lia',
    lastName: 'Novak',
    phoneNumber: '+12135550112',
    goodFor: 'May try deposits but was never verified; rewards still locked. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), tags: ['ALPHA'] },
  },
  {
    firstName: 'Max',
    lastName: 'Olsen',
    phoneNumber: '+12135550113',
    goodFor: 'Joined yesterday: nothing has happened yet. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), createdAt: daysAgo(1) },
  },
  {
    firstName: 'Maximiliana-Seraphina',
    lastName: 'Featherstonehaugh-Wolkenstein',
    phoneNumber: '+12135550116',
    goodFor: 'A very long name and no picture. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), ...provenById('Maximiliana-Seraphina') },
  },
  {
    firstName: 'Noa',
    lastName: 'Peretz',
    phoneNumber: '+12135550114',
    goodFor: 'An enterprise member with money in all three balances, who has won the 2K Challenge. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), tags: ['ENTERPRISE'], ...provenById('Noa') },
  },
  {
    firstName: 'Pia',
    lastName: 'Sorensen',
    phoneNumber: '+12135550115',
    goodFor: 'Asked to prove her e-mail address, her identity and a card before she goes on. PIN 1234',
    with: {
      knownEverywhere: true,
      pin: pin('1234'),
      emailAddressVerified: false,
      trustStatus: 'PENDING_DOCUMENTS',
    },
  },
  {
    firstName: 'Quinn',
    lastName: 'Adeyemi',
    phoneNumber: '+12135550117',
    goodFor: 'In review: has handed in an ID, and the safety team looks at it. PIN 1234',
    with: {
      knownEverywhere: true,
      pin: pin('1234'),
      trustStatus: 'REVIEW',
      verifications: [
        { verificationId: seedId('Quinn’s ID'), verificationType: 'PASSPORT', status: 'PENDING' },
      ],
    },
  },
  {
    firstName: 'Rosa',
    lastName: 'Haddad',
    phoneNumber: '+12135550118',
    goodFor: 'A locked account: may look at everything and pay nothing. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), trustStatus: 'LOCKED' },
  },
  {
    firstName: 'Sami',
    lastName: 'Laurent',
    phoneNumber: '+12135550119',
    goodFor: 'Verified by four digits alone, with alpha features, but without a PIN and without a bank',
    with: { knownEverywhere: true, tags: ['ALPHA'], kycStatus: 'PASS' },
  },
  {
    firstName: 'Tess',
    lastName: 'Okada',
    phoneNumber: '+12135550120',
    goodFor: 'Verified abroad: no card for the phone’s wallet. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), ...provenById('Tess', 'PASS_INTERNATIONAL') },
  },
  {
    firstName: 'Uma',
    lastName: 'Reyes',
    phoneNumber: '+12135550121',
    goodFor: 'Joined 29 days ago, has two boosts and never bought; five things wait for her. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), createdAt: daysAgo(29) },
  },
  {
    firstName: 'Vito',
    lastName: 'Amsel',
    phoneNumber: '+12135550122',
    goodFor: 'Joined 30 days ago, let his boost lapse and never bought. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), createdAt: daysAgo(30) },
  },
  {
    firstName: 'Wren',
    lastName: 'Kaya',
    phoneNumber: '+12135550123',
    goodFor: 'Invited by Uma, bought once and has a boost for the next time. PIN 1234',
    invitedBy: 'Uma',
    with: { knownEverywhere: true, pin: pin('1234'), createdAt: daysAgo(12) },
  },
  {
    firstName: 'Xenia',
    lastName: 'Moreau',
    phoneNumber: '+12135550124',
    goodFor:
      'Gold by last year’s purchases, and little else: no messages, no campaigns, no reward challenge of this year. One of her banks was removed, and her card is checked for the second time. PIN 1234',
    with: { knownEverywhere: true, pin: pin('1234'), hasLeast: true },
  },
];

/** When the first members joined, and got what they start with. */
export const JOINED = '2024-03-01T15:00:00.000Z';

/**
 * Keeps no state of its own, so empty adds nothing; the seeding writes into members and accounts,
 * which other modules look after.
 */
export const domain: Domain = {
  empty: () => ({}),
  seed: seedPeople,
};

/**
 * Inviters have to stand above those they invite, as Ada does above Finn and Uma above Wren,
 * because members are added in the order of the rows.
 */
function seedPeople(world: World): void {
  // Builds an id in three steps: the user id from the first name, the account id from the user id,
  // the seat id from the account id. The wording has to stay the same as where accounts and seats
  // get their ids, or an invitation would point to nobody.
  const seatOf = (firstName: string) => seedId(`seat of ${seedId(`account of ${seedId(firstName)}`)}`);
  // `with` is a reserved word and cannot name a variable, hence `special`.
  for (const { firstName, lastName, phoneNumber, invitedBy, with: special } of seeds) {
    // The special values are spread last so that they override the defaults: Finn gets
    // emailAddressVerified false and a createdAt of two days ago, while Ada keeps true and JOINED.
    // They are cloned because the rows outlive a world. checkPin counts wrong tries on the
    // member's own pin object, and without the clone that count could end up in the row and in the
    // next world seeded from it.
    const member = addMember(
      world,
      {
        userId: seedId(firstName),
        firstName,
        lastName,
        phoneNumber,
        emailAddress: `${firstName.toLowerCase()}@zelto.test`,
        emailAddressVerified: true,
        dateOfBirth: '1990-05-17T00:00:00.000Z',
        createdAt: JOINED,
        password: SEED_PASSWORD,
        ...structuredClone(special),
      },
      invitedBy && seatOf(invitedBy),
    );
    // Lower case like the e-mail address, so Ada's file is faces/ada.jpg.
    const face = `faces/${firstName.toLowerCase()}.jpg`;
    // On disk the pictures lie in the assets folder beside the sandbox's, but the app gets an
    // address under /sandbox/. Checking for the file first keeps a member without a picture from
    // getting an address that leads nowhere; the avatar then stays as addMember left it.
    if (existsSync(join(sandboxFolder, '../assets', face))) {
      accountOf(world, member.accountId).accountAvatarUrl = `/sandbox/${face}`;
    }
  }
  // Has to follow the loop, since it looks Gia up among the members already added.
  seedBakery(world);
}

/**
 * Gives Gia a second account beside her personal one. The account is opened first and then named
 * in her list of businesses, so the entry does not refer to an account that is still to come.
 */
function seedBakery(world: World): void {
  const gia = world.members.get(seedId('Gia'));
  // Without Gia in the seeds there is no owner, and no bakery account is opened either.
  if (!gia) return;
  const accountId = seedId('account of the bakery');
  openAccount(world, { accountId, createdAt: JOINED, code: 'BAKERY' });
  // accountId is what ties the business to the account opened above; the other two ids belong to
  // her role there and to the business itself.
  gia.businesses.push({
    businessAccountId: seedId('Gia at the bakery'),
    businessId: seedId('the bakery'),
    businessName: 'North Bay Bakery',
    title: 'Owner',
    ownershipPercentage: 100,
    ownerSince: JOINED,
    accountId,
  });
}
