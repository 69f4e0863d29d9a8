import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { sandboxFolder } from '../folder.ts';

/** The schema text of one of the two GraphQL services, all its domains together. */
export function readSchemaText(service: 'main' | 'social'): string {
  const folder = join(sandboxFolder, 'schema', service);
  return readdirSync(folder)
    .filter((name) => name.endsWith('.graphql'))
    .sort()
    .map((name) => readFileSync(join(folder, name), 'utf8'))
    .join('\n');
}
