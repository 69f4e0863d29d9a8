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
 * followers of profiles. Nobody plays them, so the sandbox's page does not list them. Most have a face, by their first name.
 */
const levels = [
  [
    'Abel Quist',
    'Bea Ferro',
    'Cem Wolff',
    'Dalia Amari',
    'Emil Sandoval',
    'Fay Naseri',
    'Gus Vukic',
    'Greta Blum',
    'Idris Cole',
    'Juno',
    'Jada Haddou',
    'Leo Visser',
  ],
  [
    'Milo Dupont',
    'Nora Kovacs',
    'Olga Byrne',
    'Pablo Reyes',
    'Priya Adler',
    'Sam Dahl',
    'Tess Moreau',
    'Umar Sheikh',
    'Vera Lindholm',
    'Wes Carver',
    'Uma Popov',
    'Yann Demir',
    'Zoe Nkemelu',
    'Anna Finch',
    'Bruno Holm',
    'Carla Amiri',
    'Diego Sharon',
    'Elif Bellini',
    'Felix Strand',
    'Hugo Palmer',
    'Ines Marchetti',
    'Imani Brooks',
    'Jonas Lund',
    'Keiko Mori',
  ],
  [
    'Kira Bauer',
    'Kit Farahani',
    'Leila Aaberg',
    'Mae Tran',
    'Nico Novotny',
    'Omar Teixeira',
    'Rhea Yildiz',
    'Rolf Vance',
    'Sue Kelly',
    'Theo Hahn',
    'Ulf Stone',
    'Viktor Mansour',
    'Wren Costa',
    'Yara Diallo',
    'Zeno Petek',
    'Anouk Jensen',
    'Dario Fontana',
    'Hamid Rahimi',
    'Olive Cheng',
    'Boris Grau',
    'Selma Nyberg',
    'Joel Amsel',
    'Petra Volkov',
    'Iris Lang',
  ],
];

export const crowdNames = levels.flat();

/** In the middle of a page of Ada's network. */
const LEFT_OUT = 'Emil Sandoval';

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
          isLeftOut: name === LEFT_OUT,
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
