import type { Reducer } from 'redux';

type Handlers<State> = Record<string, (state: State, action: never) => State>;

type PayloadOf<Handler> = Handler extends (state: never, action: infer Payload) => unknown
  ? Payload
  : unknown;

/** The actions a table of handlers answers, each with the payload its handler asks for. */
type ActionOf<Table> = {
  [Type in keyof Table & string]: { type: Type } & PayloadOf<Table[Type]>;
}[keyof Table & string];

/**
 * A slice's reducer from its table of handlers. Handlers copy what they change. The initial state comes from a
 * function, so that a reset can never bring back a record somebody has written to.
 */
export function createReducer<State, Table extends Handlers<State>>(
  initialState: () => State,
  handlers: Table,
): Reducer<State, ActionOf<Table>> {
  const byType = new Map(Object.entries<Handlers<State>[string]>(handlers));
  return (state = initialState(), action) => byType.get(action.type)?.(state, action as never) ?? state;
}

/**
 * Handlers that replace one field and do nothing else: `replace('messages')` takes the new value from the
 * action's field of the same name, `replace('pushPermission', 'status')` from the field named second.
 */
export function replacer<State extends object>() {
  return <Field extends keyof State & string, Payload extends string = Field>(
    field: Field,
    payload: Payload = field as string as Payload,
  ) =>
    (state: State, action: Record<Payload, State[Field]>): State => ({ ...state, [field]: action[payload] });
}
