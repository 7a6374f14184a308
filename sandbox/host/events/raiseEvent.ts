import { toJson } from '@/core/host/Json'
import type { Emit } from '../native/broadcast'
import { hostEvents } from './hostEvents'

/** Raises any event, known or not, with the payload in the form in which the app expects it. */
export function raiseEvent(emit: Emit, name: string, payload: object) {
  const form = hostEvents[name]?.form
  if (form === 'fields') emit(name, payload)
  // The one kind that carries no record.
  else if (form === 'text') emit(name, toJson(payload) as unknown as object)
  else emit(name, { data: toJson(packed(payload)) })
}

/** Messages carry their own `data` as text. */
const packed = (payload: { data?: unknown }) =>
  payload.data && typeof payload.data === 'object' ? { ...payload, data: toJson(payload.data) } : payload
