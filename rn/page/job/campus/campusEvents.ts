import { isPlainObject } from 'es-toolkit'
import { readJson, toJson } from '@/core/host/Json'

export const CAMPUS_PREFERENCE_UPDATED_EVENT = 'campus_recruit.preference.updated'
export const CAMPUS_SAVED_UPDATED_EVENT = 'campus_recruit.saved.updated'

/** The data lies in the message as a text of its own. */
export const buildCampusBroadcastMessage = (action: string, data: object) => toJson({ action, data: toJson(data) })

/** What another page tells this one, from a broadcast or from an event of its own; nothing when it cannot be read. */
export function decodeCampusBroadcastEvent(event: unknown) {
  const sent: unknown = Object(event).data ?? event
  const message = typeof sent === 'string' ? readJson<unknown>(sent, undefined) : sent
  if (!isPlainObject(message)) return undefined

  const told: unknown = 'data' in message ? message.data : message
  const data = typeof told === 'string' ? readJson<unknown>(told, {}) : told
  return { action: String(message.action || ''), data: isPlainObject(data) ? data : {} }
}
