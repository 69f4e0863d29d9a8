import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { sandboxFolder } from '../folder.ts';
import { accountOf, seatsOf } from './accounts.ts';
import { daysAgo } from './days.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { addMember } from './joining.ts';
import type { Member } from './members.ts';
import type { World } from './world.ts';

/**
 * The people around the members whom one can sign in as: Ada's network on three levels, the guests of parties, the
 * followers of profiles. Nobody plays them, so the sandbox's page does not list them.
 */
const levels = [
  [
    'Abel Quist',
    'Bianca Ferro',
    'Caspar Wolff',
    'Delia Amari',
    'Emil Sandoval',
    'Farah Naseri',
    'Goran Vukic',
    'Hattie Blum',
    'Idris Cole',
    'Juno',
    'Karim Haddou',
    'Lotte Visser',
  ],
  [
    'Malik Dupont',
    'Nadia Kovacs',
    'Orla Byrne',
    'Pablo Reyes',
    'Ruth Adler',
    'Sven Dahl',
    'Tessa Moreau',
    'Umar Sheikh',
    'Vera Lindholm',
    'Wes Carver',
    'Xenia Popov',
    'Yusuf Demir',
    'Zora Nkemelu',
    'Arlo Finch',
    'Birgit Holm',
    'Cyrus Amiri',
    'Dalia Sharon',
    'Enzo Bellini',
    'Freya Strand',
    'Gus Palmer',
    'Hugo Marchetti',
    'Imani Brooks',
    'Jasper Lund',
    'Keiko Mori',
  ],
  [
    'Leon Bauer',
    'Mina Farahani',
    'Nils Aaberg',
    'Olive Tran',
    'Petra Novotna',
    'Rafael Teixeira',
    'Selma Yildiz',
    'Theo Vance',
    'Una Kelly',
    'Viktor Hahn',
    'Willa Stone',
    'Yara Mansour',
    'Zeno Costa',
    'Amina Diallo',
    'Boris Petek',
    'Clara Jensen',
    'Dario Fontana',
    'Elif Aksoy',
    'Felix Grau',
    'Greta Nyberg',
    'Hamid Rahimi',
    'Iris Cheng',
    'Joel Amsel',
    'Kira Volkov',
  ],
];

export const crowdNames = levels.flat();

export const domain: Domain = { empty: () => ({}), seed: seedCrowd };

/** The members of the crowd, in the order above. */
export const crowdOf = (world: World): Member[] =>
  crowdNames.flatMap((name) => world.members.get(seedId(name)) ?? []);

function seedCrowd(world: World): void {
  let above = seatsOf(world, seedId(`account of ${seedId('Ada')}`)).slice(0, 1);
  for (const [depth, names] of levels.entries()) {
    const joined = names.map((name, index) => {
      const [firstName = name, lastName = null] = name.split(' ');
      const place = crowdNames.indexOf(name);
      const { accountId } = addMember(
        world,
        {
          userId: seedId(name),
          firstName,
          lastName,
          phoneNumber: `+12135550${200 + place}`,
          emailAddress: `${firstName.toLowerCase()}@crowd.zelto.test`,
          emailAddressVerified: true,
          createdAt: daysAgo(400 - 120 * depth - 6 * index),
          kycStatus: 'PASS',
        },
        above[index % above.length]?.seatId,
      );
      const face = `faces/${firstName.toLowerCase()}.jpg`;
      if (existsSync(join(sandboxFolder, '../assets', face))) {
        accountOf(world, accountId).accountAvatarUrl = `/sandbox/${face}`;
      }
      return seatsOf(world, accountId).slice(0, 1);
    });
    above = joined.flat();
  }
}
