/*
 * Puts the world together from the modules in its folder, each of which may export a `domain` with
 * its part of the state, its seeds and its gifts. They are found and ordered once, when this
 * module loads. After that `createWorld` builds a fresh world from them at each call, and `give`
 * finds the domain for each kind of gift.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { sandboxFolder } from './folder.ts';
import { Refusal } from './refusal.ts';
import type { Domain, Receiver } from './world/domain.ts';
import type { Gifts, World } from './world/world.ts';

const domains = inOrderOfSeeds(await findDomains());

/** Every file of the world that exports a `domain`, by its name. */
async function findDomains(): Promise<Map<string, Domain>> {
  const found = new Map<string, Domain>();
  const folder = join(sandboxFolder, 'world');
  for (const file of readdirSync(folder).sort()) {
    if (!file.endsWith('.ts') || file.endsWith('.test.ts')) continue;
    const { domain } = await import(pathToFileURL(join(folder, file)).href);
    if (domain) found.set(file.slice(0, -3), domain);
  }
  return found;
}

function inOrderOfSeeds(found: Map<string, Domain>): Domain[] {
  const ordered = new Set<Domain>();
  const add = (name: string) => {
    const domain = found.get(name);
    if (!domain) throw new Error(`No domain ${name} in sandbox/world.`);
    if (ordered.has(domain)) return;
    // Those it builds on go in first, however deep that leads, so `seedsAfter` must never lead
    // back to where it began.
    domain.seedsAfter?.forEach(add);
    ordered.add(domain);
  };
  for (const name of ['people', ...found.keys()]) add(name);
  return [...ordered];
}

export function createWorld(): World {
  // Every part exists, though empty, before the first seed runs, so a seed can write into another
  // domain's part.
  const world = Object.assign({}, ...domains.map((domain) => domain.empty())) as World;
  for (const domain of domains) domain.seed?.(world);
  return world;
}

export function give(world: World, to: Receiver, gifts: Partial<Gifts>): void {
  for (const [kind, gift] of Object.entries(gifts)) {
    const giver = domains.find((domain) => domain.give && kind in domain.give)?.give;
    if (!giver) throw new Refusal(400, `Nobody gives "${kind}".`);
    (giver as Record<string, (world: World, to: Receiver, gift: unknown) => void>)[kind]?.(world, to, gift);
  }
}
