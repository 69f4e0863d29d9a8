/** A request as it came in. */
export interface RecordedRequest {
  at: string;
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string | undefined>;
  /** Parsed when it was JSON. */
  body: unknown;
  /** The GraphQL operation's name, or its first field when it has none. */
  operation?: string;
  status?: number;
  /** Why it was refused. */
  reason?: string;
}

export const MOST_KEPT_REQUESTS = 1000;

export const recordOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {};

export function parseBody(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

export function operationOf(path: string, body: unknown): string | undefined {
  if (!path.endsWith('/graphql')) return undefined;
  const { operationName, query } = recordOf(body) as { operationName?: string; query?: string };
  return operationName || /{\s*(\w+)/.exec(query ?? '')?.[1];
}
