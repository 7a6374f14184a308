import { readRoute } from '@/core/config/routeFields'
import { readJson } from '@/core/host/Json'
import { currentPage } from '@/core/page/currentPage'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { pageUrlOf } from '@/core/tracking/pageUrlOf'
import { ping } from '@/core/tracking/ping'
import { uniqueId } from '@/core/util/uniqueId'

const route = record({ uid: text, scene: text })

interface ProfileRecord {
  event_name?: string
  req?: Partial<RouteRecord>
  trackParams?: { trace_id?: string; from_chain?: string }
  [field: string]: unknown
}

interface WayFrom {
  from?: string
}

const firstOf = (...texts: unknown[]) => texts.find(text => text !== undefined && text !== null && text !== '')

/** By which page the member came, as far as the route tells. */
function wayTo({ query, from, fr, data }: Partial<RouteRecord>) {
  const path = (data as { linkPath?: { component?: string }[] } | undefined)?.linkPath
  const opener = Array.isArray(path) && path.length > 0 ? (path[0]?.component ?? '') : undefined
  return firstOf(query?.from, from, fr, query?.fr) ?? opener
}

function webPathOf({ query }: Partial<RouteRecord>) {
  const path = readJson<WayFrom[]>(query?._h5_link_path as string | undefined, [])
  return Array.isArray(path)
    ? path
        .slice(0, 3)
        .map(step => step?.from)
        .join(',')
    : ''
}

/** A record of the profile pages. It tells whose profile it is, and how the member came there. */
export function contact_detail_new_ping({ event_name, req = currentPage.req, trackParams, ...fields }: ProfileRecord) {
  if (!event_name) return
  const { uid, scene } = readRoute(req, route)
  ping({
    event_name,
    req,
    from: wayTo(req),
    scene,
    uid2: uid,
    dstu: uid,
    page_url: pageUrlOf(req),
    pageNew: true,
    trace_id: trackParams?.trace_id || uniqueId(),
    from_chain: trackParams?.from_chain,
    h5_link_path: webPathOf(req),
    ...fields,
  })
}

interface PartRecord {
  ping_type?: string
  [field: string]: unknown
}

/** The same for the parts of a page: what all their records have in common is said once. */
export function useContactDetailPing({ event_name, ...common }: ProfileRecord) {
  if (!event_name) throw new Error('缺少参数')
  const { req } = usePageContext()
  return (fields: PartRecord) => contact_detail_new_ping({ event_name, req, ...common, ...fields })
}
