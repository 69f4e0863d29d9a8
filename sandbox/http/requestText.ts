import { type FieldNode, Kind, parse, valueFromASTUntyped } from 'graphql';
import {
  isFieldSentOnce,
  isMovement,
  isPathSentOnce,
  movementOfPath,
  movementText,
} from '../../packages/backend-constants/src/sentOnce.ts';
import { parseBody, recordOf } from '../recorder.ts';

/** New with every try, however often the same thing is asked for. */
const passing = new Set(['token', 'BTPaymentNonce', 'BTBilling', 'BTDeviceData', 'rskfdToken']);

export interface AskedFor {
  /** Two requests with the same text ask for the same thing. */
  text: string;
  /** Pays or pays out. */
  isMovement: boolean;
  /** Must come with an idempotency key. */
  isSentOnce: boolean;
}

function rootFields(body: Record<string, unknown>): FieldNode[] {
  try {
    const operations = parse(String(body.query)).definitions.filter(
      (definition) => definition.kind === Kind.OPERATION_DEFINITION,
    );
    const operation = operations.find(({ name }) => name?.value === body.operationName) ?? operations[0];
    return operation?.selectionSet.selections.filter(({ kind }) => kind === Kind.FIELD) as FieldNode[];
  } catch {
    // The service answers what is wrong with such a document.
    return [];
  }
}

function inputOf(field: FieldNode, body: Record<string, unknown>): Record<string, unknown> {
  const input = field.arguments?.find(({ name }) => name.value === 'input');
  return recordOf(input && valueFromASTUntyped(input.value, recordOf(body.variables)));
}

/** What a request asks for, without what differs between two tries. */
export function askedFor(method: string, path: string, bodyText: string): AskedFor {
  const parsed = parseBody(bodyText);
  const body = recordOf(parsed);
  const fields = path.endsWith('/graphql') ? rootFields(body) : [];
  const movement = fields.find(({ name }) => isMovement(name.value));
  if (movement && isMovement(movement.name.value)) {
    const text = movementText(movement.name.value, inputOf(movement, body));
    return { text, isMovement: true, isSentOnce: true };
  }
  const transfer = movementOfPath(method, path);
  if (transfer) return { text: movementText(transfer, body), isMovement: true, isSentOnce: true };
  return {
    text: `${method} ${path} ${JSON.stringify(parsed, (key, value) => (passing.has(key) ? undefined : value))}`,
    isMovement: false,
    isSentOnce: isPathSentOnce(method, path) || fields.some(({ name }) => isFieldSentOnce(name.value)),
  };
}
