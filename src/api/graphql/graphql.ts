import { initGraphQLTada, type ResultOf } from 'gql.tada';
import type { introspection as mainService } from './main.tada';
import type { introspection as socialService } from './social.tada';

export type { ResultOf, VariablesOf } from 'gql.tada';

export type Json = string | number | boolean | null | undefined | Json[] | { [key: string]: Json };

interface Scalars {
  UUID: string;
  Datetime: string;
  JSON: Json;
  /** Dollars, which some services send as a text. */
  Money: number | string;
}

const main = initGraphQLTada<{ introspection: mainService; scalars: Scalars; disableMasking: true }>();
const social = initGraphQLTada<{ introspection: socialService; scalars: Scalars; disableMasking: true }>();

type Fragments = NonNullable<Parameters<typeof main>[1]>;

/** The names of the fields that the schema does not have: their type is `unknown`, all others are JSON. */
type StrangeField<T> = T extends Json
  ? never
  : T extends readonly (infer Item)[]
    ? StrangeField<Item>
    : { [K in keyof T]-?: unknown extends T[K] ? K : StrangeField<T[K]> }[keyof T];

/** Lets a text through when its result is made of fields that exist, and names the others in the error. */
type Fits<Document> = [Document] extends [never]
  ? { notGraphQL: true }
  : ResultOf<Document> extends Json
    ? unknown
    : { notInTheSchema: StrangeField<ResultOf<Document>> };

const mainDocument = <const Text extends string, const Used extends Fragments>(text: Text, used?: Used) =>
  main(text, used);

const socialDocument = <const Text extends string, const Used extends Fragments>(text: Text, used?: Used) =>
  social(text, used);

/** A document of the main service, typed from its schema. The fragments that it spreads come as a list. */
export function graphql<const Text extends string, const Used extends Fragments = []>(
  text: Text & Fits<ReturnType<typeof mainDocument<Text, Used>>>,
  fragments?: Used,
) {
  return mainDocument<Text, Used>(text, fragments);
}

/** A document of the social service. Its operations run with the context `socialContext`. */
export function socialGraphql<const Text extends string, const Used extends Fragments = []>(
  text: Text & Fits<ReturnType<typeof socialDocument<Text, Used>>>,
  fragments?: Used,
) {
  return socialDocument<Text, Used>(text, fragments);
}

/** Sends an operation to the social service instead of the main one. */
export const socialContext = { clientName: 'zelto-social' } as const;
