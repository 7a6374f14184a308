import type { OpenedWith } from '@/core/page/PageContext'
import { uniqueId } from '@/core/util/uniqueId'

/** One of the pages by which the member came here. */
export interface LinkEntry {
  react_id: string
  component: string
  ping_id?: string
  event_name?: string
}

/** What a page's tracking records have in common. A plain record: it changes with each record and draws nothing. */
export interface PageTrack extends Required<LinkEntry> {
  /** The pages before this one, the nearest first. */
  linkPath: LinkEntry[]
  track_request_start?: number
  track_request_end?: number
  track_layout_end?: number
  track_node_request_start?: number
  track_node_request_end?: number
}

const tracks = new Map<string, PageTrack>()

/** The track of an open page. */
export const pageTrackOf = (react_id: string) => tracks.get(react_id)

export function openPageTrack({ react_id, req }: OpenedWith) {
  const { linkPath } = (req.data ?? {}) as { linkPath?: LinkEntry[] }
  tracks.set(react_id, {
    react_id,
    component: req.component,
    ping_id: uniqueId(),
    event_name: '',
    linkPath: Array.isArray(linkPath) ? linkPath : [],
  })
}

export const closePageTrack = (react_id: string) => tracks.delete(react_id)

/** A record has gone out: the next one carries another id. */
export function nextPing(track: PageTrack, event_name: string) {
  track.ping_id = uniqueId()
  track.event_name = event_name
}

/** The link path of a page that this one opens. */
export function linkPathFrom(react_id: string): LinkEntry[] | undefined {
  const track = tracks.get(react_id)
  if (!track) return undefined
  const { component, ping_id, event_name, linkPath } = track
  return [{ react_id, component, ping_id, event_name }, ...linkPath].slice(0, 5)
}
