import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  type FieldNode,
  type FragmentDefinitionNode,
  type GraphQLField,
  type GraphQLNamedType,
  getNamedType,
  getNullableType,
  isInputObjectType,
  isListType,
  isObjectType,
  Kind,
  print,
  type SelectionSetNode,
  TypeInfo,
  validate,
  visit,
  visitWithTypeInfo,
} from 'graphql';
import { readSchemaText } from '../../../sandbox/schema/readSchema';
import { withSomeNames } from '../../../sandbox/schema/someNames';
import { createCache, ownIdOf } from './cache';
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

const schemas = {
  main: withSomeNames(buildSchema(readSchemaText('main'))),
  social: withSomeNames(buildSchema(readSchemaText('social'))),
};

/** A fragment is checked where it is used. */
const operations = () =>
  mockDocuments.filter(({ document }) =>
    document.definitions.some(({ kind }) => kind === Kind.OPERATION_DEFINITION),
  );

beforeAll(() => {
  for (const path of modules) require(join(source, path));
});

test('every document of the app fits the schema of its service', () => {
  expect(operations()).not.toEqual([]);
  const misfits = operations().flatMap(({ service, document }) =>
    validate(schemas[service], document).map(({ message }) => `${message} ${print(document)}`),
  );
  expect(misfits).toEqual([]);
});

interface Use {
  parent: GraphQLNamedType;
  field: GraphQLField<unknown, unknown>;
  /** The names that are asked of it, in order. */
  selected: string[];
}

/** Every field of the documents that answers records. */
function recordFields(): Use[] {
  const uses: Use[] = [];
  for (const { service, document } of operations()) {
    const namesIn = ({ selections }: SelectionSetNode): string[] =>
      selections.flatMap((selection) => {
        if (selection.kind === Kind.FIELD) return [selection.name.value];
        if (selection.kind === Kind.INLINE_FRAGMENT) return namesIn(selection.selectionSet);
        const fragment = document.definitions.find(
          (each) => each.kind === Kind.FRAGMENT_DEFINITION && each.name.value === selection.name.value,
        ) as FragmentDefinitionNode;
        return namesIn(fragment.selectionSet);
      });
    const types = new TypeInfo(schemas[service]);
    const enter = ({ selectionSet }: FieldNode) => {
      const [parent, field] = [types.getParentType(), types.getFieldDef()];
      if (parent && field && selectionSet)
        uses.push({ parent, field, selected: namesIn(selectionSet).sort() });
    };
    visit(document, visitWithTypeInfo(types, { Field: { enter } }));
  }
  return uses;
}

const hasPolicy = ({ parent, field }: Use) =>
  createCache().policies.getMergeFunction(parent.name, field.name, undefined) !== undefined;

test('the cache joins the pages of every list that has some', () => {
  const isPaged = ({ field }: Use) =>
    field.args.some(({ name, type }) => {
      const input = getNamedType(type);
      return name === 'offset' || (isInputObjectType(input) && 'offset' in input.getFields());
    });
  const cut = recordFields().filter((use) => isPaged(use) && !hasPolicy(use));
  // Give it a policy in cache.ts: `paged`, or `pagedPayload` when the list stands in a payload.
  expect(cut.map(({ parent, field }) => `${parent}.${field.name} would end at its first page`)).toEqual([]);
});

test('no document takes from another what it has asked of the same record', () => {
  const hasId = (type: GraphQLNamedType) =>
    type.name === 'Query' || (isObjectType(type) && (ownIdOf(type.name) ?? '') in type.getFields());
  const byField = Map.groupBy(
    recordFields().filter(({ parent, field }) => hasId(parent) && !isListType(getNullableType(field.type))),
    ({ parent, field }) => `${parent}.${field.name}`,
  );
  const taken = [...byField].filter(([, uses]) => {
    const type = getNamedType(uses[0]?.field.type) as GraphQLNamedType;
    const isWhole = uses.every(({ selected }) => selected.includes(ownIdOf(type.name) ?? ''));
    const isSame = new Set(uses.map(({ selected }) => selected.join())).size === 1;
    return !isWhole && !isSame && !uses.some(hasPolicy);
  });
  // Ask for the record's id in each document, or make the field `joined` in cache.ts.
  expect(taken.map(([name]) => name)).toEqual([]);
});

/** Never runs: `tsc` is the test, and fails when one of these documents starts to fit. */
void (() => [
  // @ts-expect-error: an account has no such field
  graphql(`query a { getAccount { nothing } }`),
  // @ts-expect-error: this query belongs to the social service
  graphql(`query a { socialUserByUserId { userId } }`),
]);
