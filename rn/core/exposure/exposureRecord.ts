import { pascalCase } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { composeEventName, mergeEventModel, parseEvent, type TrackedEvent } from '@/core/exposure/eventName'
import type { Fields, Scope } from '@/core/exposure/TrackScope'
import type { PageContextValue } from '@/core/page/PageContext'
import { nextPing, type PageTrack, pageTrackOf } from '@/core/page/PageTrack'
import { trackEvent } from '@/core/tracking/trackEvent'

export interface ExposureRecord {
  /** A plain name, a dotted path, or the server's link to an event. */
  event?: string
  /** The same, as older screens call it. */
  eventName?: string
  /** The object alone: page and module come from the scope. */
  object?: string
  /** The record's own fields. A function makes them from those of the scope. */
  extra?: Fields | ((inherited: Fields) => Fields)
  /** "number": the action of a plain-named event is 0 or 1. */
  actionType?: string
  /** Either one sends the records of both actions in the place of the tracker. */
  onPingShow?: (fields: Fields) => void
  onPingClick?: (fields: Fields) => void
}

const customEvent = '*custom_event'

/** Sends what happened to a tracked view, with the way by which the member came to it. */
export function sendExposure(action: 'show' | 'click', record: ExposureRecord, page: PageContextValue, scope: Scope) {
  const { extra, actionType, onPingShow, onPingClick } = record
  const track = pageTrackOf(page.react_id)
  const events = eventsOf(record)
  const isCustom = Boolean(onPingShow || onPingClick)
  if (!track || (events.length === 0 && !isCustom)) return

  const own = typeof extra === 'function' ? extra(scope.extra) : extra
  const fields: Fields = { ...own, ...commonFields(track, page, scope) }

  if (isCustom) {
    Object.assign(fields, { link_0_ping_id: track.ping_id, link_0_event_name: customEvent })
    const send = action === 'click' ? onPingClick : onPingShow
    send?.(fields)
    nextPing(track, customEvent)
    return
  }

  for (const event of events) {
    const isPlain = !event.eventModel.object
    const model = mergeEventModel(event.eventModel, scope.eventModel)
    const composed = isPlain ? event.eventName : composeEventName(model, action, page.req.component)
    const name = composed.replace('$action', action)

    Object.assign(fields, { link_0_ping_id: track.ping_id, link_0_event_name: name })
    if (isPlain) fields.action = actionType === 'number' ? Number(action === 'click') : action
    trackEvent(name, { ...event.extra, ...fields })
    nextPing(track, name)
  }
}

function eventsOf({ event, eventName, object }: ExposureRecord) {
  // The server names some events, and may name them by anything.
  const text = [event, eventName].find(name => name && typeof name === 'string')
  const events: TrackedEvent[] = text ? [parseEvent(text)] : []
  if (object) events.push({ eventName: '', extra: {}, eventModel: { page: '', module: '', object } })
  return events.filter(({ eventName, eventModel }) => eventName || eventModel.object)
}

function commonFields(track: PageTrack, { react_id, req }: PageContextValue, { eventModel }: Scope) {
  const fields: Fields = {}
  for (const [index, entry] of track.linkPath.slice(0, 5).entries()) {
    const link = `link_${index + 1}`
    fields[`${link}_react_id`] = entry.react_id
    fields[`${link}_component`] = entry.component
    if (entry.ping_id) fields[`${link}_ping_id`] = entry.ping_id
    if (entry.event_name) fields[`${link}_event_name`] = entry.event_name
  }
  return {
    ...fields,
    link_0_react_id: react_id,
    link_0_component: eventModel.page ? pascalCase(eventModel.page) : req.component,
    ...loadTimes(track),
    release: AppConfig.release,
    ts: Date.now(),
  }
}

function loadTimes(track: PageTrack) {
  const { track_request_start, track_request_end, track_node_request_start, track_node_request_end } = track
  // The first view that is seen after the answer shows that the page stands.
  if (track_request_end) track.track_layout_end ??= Date.now()
  return {
    ...(track_request_start && { track_request_start, track_request_end, track_layout_end: track.track_layout_end }),
    ...(track_node_request_start && { track_node_request_start, track_node_request_end }),
  }
}
