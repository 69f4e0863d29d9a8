import type { ApolloLink } from '@apollo/client/link';
import { getOperationDefinition } from '@apollo/client/utilities/internal';
import { monitoring } from '@/platform/monitoring';
import { variablesJson } from '../redact';

/** Servers refuse requests with bigger headers; the longest variables are contact lists. */
const LONGEST_HEADER = 4096;

/** The variables as JSON that may travel in a header, or null. */
function variablesForHeader({ error: _, ...variables }: Record<string, unknown>): string | null {
  if (Object.keys(variables).length === 0) return null;
  try {
    const json = variablesJson(variables)?.replace(
      /[^\x20-\x7e]/g,
      (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
    );
    return json && json.length <= LONGEST_HEADER ? json : null;
  } catch {
    return null;
  }
}

export const tracingHeaders = ({ query, operationName, variables }: ApolloLink.Operation) =>
  monitoring.tracingHeaders({
    type: getOperationDefinition(query)?.operation ?? null,
    name: operationName || null,
    variables: variablesForHeader(variables),
  });
