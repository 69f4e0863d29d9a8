import { GraphQLError } from 'graphql';
import { createSchema, createYoga } from 'graphql-yoga';
import { refusalExtensions } from '../http/answers.ts';
import { type Call, requireMember, worldOf } from '../http/env.ts';
import { Refusal } from '../refusal.ts';
import { readSchemaText } from '../schema/readSchema.ts';
import { withSomeNames } from '../schema/someNames.ts';
import type { SignedIn } from '../world/sessions.ts';
import type { World } from '../world/world.ts';
import { withoutSilentFields } from './fromRecord.ts';
import { withWholeInput } from './wholeInput.ts';

export interface GraphqlContext extends SignedIn {
  world: World;
  /** The address that this request came to. */
  host: string;
}

type Schema = Parameters<typeof createSchema<GraphqlContext>>[0];
export type Resolvers = Exclude<NonNullable<Schema['resolvers']>, readonly unknown[]>;

function asAnswer(error: unknown): Error {
  const cause = error instanceof GraphQLError ? error.originalError : error;
  if (cause instanceof Refusal) {
    return new GraphQLError(cause.message, { extensions: refusalExtensions(cause) });
  }
  // The request does not fit the schema, and is told where.
  if (error instanceof GraphQLError && (!cause || cause instanceof GraphQLError)) return error;
  console.error(cause);
  return new GraphQLError('Something went wrong.');
}

interface Answer {
  data?: unknown;
  errors?: { name?: string; extensions?: { exception?: { errorRecord?: { name: string; code: string } } } }[];
}

/** What is refused to whoever enters a refer code has a name and a message, and no record. */
const withoutRecord = /^N-000[1-5]$/;

/** One GraphQL endpoint. It executes whatever document comes; nothing depends on an operation's name. */
export function graphqlService(service: 'main' | 'social', resolvers: Resolvers[]) {
  const schema = createSchema<GraphqlContext>({
    typeDefs: readSchemaText(service),
    resolvers: resolvers.map(withWholeInput),
  });
  const yoga = createYoga<GraphqlContext>({
    schema: withSomeNames(withoutSilentFields(schema)),
    graphqlEndpoint: '*',
    graphiql: false,
    landingPage: false,
    logging: false,
    maskedErrors: { maskError: asAnswer },
  });

  return async (c: Call): Promise<Response> => {
    const signedIn = await requireMember(c);
    const request = new Request(c.req.url, {
      method: 'POST',
      headers: { 'content-type': 'application/json', accept: 'application/json' },
      body: await c.req.text(),
    });
    const answer = await yoga.fetch(request, {
      ...signedIn,
      world: worldOf(c),
      host: new URL(c.req.url).origin,
    });
    const result: Answer = await answer.json();
    for (const error of result.errors ?? []) {
      const record = error.extensions?.exception?.errorRecord;
      // Some callers read the record's name beside the message.
      error.name = record?.name;
      if (withoutRecord.test(record?.code ?? '')) delete error.extensions;
    }
    // A refusal is an answer; a document that does not fit the schema is a bad request.
    return Response.json(result, { status: 'data' in result ? 200 : 400 });
  };
}
