import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { sandboxFolder } from '../folder.ts';

/** The schema text of one of the two GraphQL services, all its domains together. */
export function readSchemaText(service: 'main' | 'social'): string {
  const folder = join(sandboxFolder, 'schema', service);
  const files = readdirSync(folder)
    .filter((name) => name.endsWith('.graphql'))
    .sort()
    .map((name) => join(folder, name));
  // `node --watch` knows only modules by itself, and a change of the schema is to start the sandbox anew as well.
  if (process.env.WATCH_REPORT_DEPENDENCIES) process.send?.({ 'watch:require': files });
  return files.map((file) => readFileSync(file, 'utf8')).join('\n');
}
