import { Map as ImmutableMap, type MapOf } from 'immutable'

export type Action<Payload = unknown> = { type: string; payload: Payload }

/** The maker of one type's actions: `createAction('notice_list')(reply)`. */
export const createAction =
  (type: string) =>
  <Payload>(payload: Payload): Action<Payload> => ({ type, payload })

type Fields = Record<PropertyKey, unknown>

type Handlers<Slice extends Fields, Payloads> = {
  [Type in keyof Payloads]: (slice: MapOf<Slice>, action: Action<Payloads[Type]>) => MapOf<Slice>
}

/** The reducer of one slice: the fields it starts with, and what the actions of each type make of it. */
export function createReducer<Slice extends Fields, Payloads>(initial: Slice, handlers: Handlers<Slice, Payloads>) {
  const start = ImmutableMap(initial) as MapOf<Slice>
  const known = new Map<string, Handlers<Slice, Fields>[string]>(Object.entries(handlers))
  return (slice = start, action: { type: string; payload?: unknown }) =>
    known.get(action.type)?.(slice, action as Action) ?? slice
}
