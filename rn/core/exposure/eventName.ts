import { snakeCase } from 'es-toolkit'
import { fromQuery } from '@/core/util/query'

/** The first three parts of a dotted event name; each is empty when absent. */
export interface EventModel {
  page: string
  module: string
  object: string
}

export interface TrackedEvent {
  eventName: string
  /** Fields that came with the event's text. */
  extra: Record<string, string>
  eventModel: EventModel
}

/** Reads a plain name, a dotted path, or the server's link to an event. A short path has no page. */
export function parseEvent(text: string): TrackedEvent {
  const [head = '', query] = text.split('?')
  const parts = head.includes('.') ? head.split('.').filter(Boolean).slice(0, 3) : []
  const [object = '', module = '', page = ''] = parts.reverse()
  const { event = '', ...extra } = query === undefined ? { event: text } : fromQuery(query)
  return { eventName: event, extra, eventModel: { page, module, object } }
}

export const mergeEventModel = (own: Partial<EventModel>, other: Partial<EventModel>): EventModel => ({
  object: own.object || other.object || '',
  module: own.module || other.module || '',
  page: own.page || other.page || '',
})

/** A model without a page takes the screen's name. */
export const composeEventName = ({ page, module, object }: EventModel, action: string, component = '') =>
  [page || snakeCase(component), module, object, action].join('.')
