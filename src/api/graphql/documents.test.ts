import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, type DocumentNode, Kind, print, validate } from 'graphql';
import { readSchemaText } from '../../../sandbox/schema/readSchema';
import { graphql } from './graphql';

type Service = 'main' | 'social';

const mockDocuments: { service: Service; document: DocumentNode }[] = [];

/** Notes every document that a module makes while it loads. */
jest.mock('./graphql', () => {
  const actual = jest.requireActual<typeof import('./graphql')>('./graphql');
  const noting =
    (service: Service, make: (...args: never[]) => unknown) =>
    (...args: never[]) => {
      const document = make(...args) as DocumentNode;
      mockDocuments.push({ service, document });
      return document;
    };
  return {
    ...actual,
    graphql: noting('main', actual.graphql),
    socialGraphql: noting('social', actual.socialGraphql),
  };
});

const source = join(process.cwd(), 'src');
const modules = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((path) => /(?<!\.test|\.native|\.d)\.tsx?$/.test(path) && !path.endsWith('graphql/graphql.ts'))
  .filter((path) => /\b(graphql|socialGraphql)\(/.test(readFileSync(join(source, path), 'utf8')));

test('the types of the documents are as new as the schema', () => {
  const check = () => execFileSync(process.execPath, ['scripts/schema.mjs', '--check'], { encoding: 'utf8' });
  expect(check).not.toThrow();
});

test('every document of the app fits the schema of its service', () => {
  for (const path of modules) require(join(source, path));
  expect(mockDocuments).not.toEqual([]);
  const schemas = {
    main: buildSchema(readSchemaText('main')),
    social: buildSchema(readSchemaText('social')),
  };
  const misfits = mockDocuments
    // A fragment is checked where it is used.
    .filter(({ document }) => document.definitions.some(({ kind }) => kind === Kind.OPERATION_DEFINITION))
    .flatMap(({ service, document }) =>
      validate(schemas[service], document).map(({ message }) => `${message} ${print(document)}`),
    );
  expect(misfits).toEqual([]);
});

/** Never runs: `tsc` is the test, and fails when one of these documents starts to fit. */
void (() => [
  // @ts-expect-error: an account has no such field
  graphql(`query a { getAccount { nothing } }`),
  // @ts-expect-error: this query belongs to the social service
  graphql(`query a { socialUserByUserId { userId } }`),
]);
