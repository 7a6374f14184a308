import { ping_by_key } from '@/core/tracking/ping'
import { clickSourceNow } from '@/page/search/clickSources'

interface Asked {
  sid: string
  query: string
  /** "network" within another page. */
  page_type: string
  ptype: string
  page_no: number
}

/** What is recorded of a request once it was answered. It knows by which tap it came, so it is made before that goes out. */
export function startRequestPing(asked: Asked) {
  const known = { ...asked, ...clickSourceNow() }
  return (answered: { fr?: string; total: number }) => ping_by_key('big_search_request', { ...known, ...answered })
}
