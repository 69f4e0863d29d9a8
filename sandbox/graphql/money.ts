import { GraphQLScalarType } from 'graphql';
import type { Resolvers } from './service.ts';

/** The services may send dollars as a number or as a text. Here they go out as what is easily taken for a number. */
export const money: Resolvers = {
  Money: new GraphQLScalarType({ name: 'Money', serialize: (dollars) => Number(dollars).toFixed(2) }),
};
