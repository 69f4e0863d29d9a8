export { errorInstanceOf, getErrorRecord, isZeltoRestError } from '@/errors/errorRecords';
export { formatGraphQLError, getGraphQLError, isGraphQLError } from './graphqlErrors';
export { type ParseErrorOptions, parseError } from './parseError';
