import { AppConfig } from '@/core/config/AppConfig'
import { readRecord } from '@/core/events/formatData'
import type { OpenedWith } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { uniqueId } from '@/core/util/uniqueId'

/** One of the pages by which the member came here, with the id and the name of its last record. */
export interface LinkEntry {
  react_id: string
  component: string
  ping_id?: string
  event_name?: string
}

/** What a page's tracking records have in common. A plain record: it changes with each record and draws nothing. */
export interface PageTrack {
  react_id: string
  component: string
  /** The id that the page's next record carries. */
  ping_id: string
  /** The name and the id of its last record. */
  event_name: string
  last_ping_id?: string
  /** The pages before this one, the nearest first. */
  linkPath: LinkEntry[]
  /** When the page asked each of the two hosts first, had the answer, and showed it. */
  track_request_start?: number
  track_request_end?: number
  track_layout_end?: number
  track_node_request_start?: number
  track_node_request_end?: number
}

const tracks = forRun(() => new Map<string, PageTrack>())

/** The track of an open page. */
export const pageTrackOf = (react_id: string) => tracks().get(react_id)

export function openPageTrack({ react_id, req: { component, data } }: OpenedWith) {
  const { linkPath } = readRecord(data)
  tracks().set(react_id, {
    react_id,
    component,
    ping_id: uniqueId(),
    event_name: '',
    linkPath: Array.isArray(linkPath) ? linkPath.filter(Boolean) : [],
  })
}

export const closePageTrack = (react_id: string) => tracks().delete(react_id)

/** The first answer of each of the two hosts is part of how long the page took to load. */
export function trackPageRequest(react_id: string, url: string, start: number, end: number) {
  const track = tracks().get(react_id)
  if (!track) return
  if (url.startsWith(AppConfig.online_url)) {
    track.track_request_start ??= start
    track.track_request_end ??= end
  } else if (url.startsWith(AppConfig.node)) {
    track.track_node_request_start ??= start
    track.track_node_request_end ??= end
  }
}

/** A record has gone out: the next one carries another id. */
export function nextPing(track: PageTrack, event_name: string) {
  track.last_ping_id = track.ping_id
  track.ping_id = uniqueId()
  track.event_name = event_name
}

/** The link path of a page that this one opens. */
export function linkPathFrom(react_id: string): LinkEntry[] | undefined {
  const track = tracks().get(react_id)
  if (!track) return undefined
  const { component, last_ping_id, event_name, linkPath } = track
  const lastRecord = last_ping_id ? { ping_id: last_ping_id, event_name } : undefined
  return [{ react_id, component, ...lastRecord }, ...linkPath]
}
