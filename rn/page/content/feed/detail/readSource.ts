import { pick, pickBy } from 'es-toolkit'
import { linkFields, readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { readSrcPingArgs } from '@/page/record/comment/readSrcPingArgs'

const route = record({ srcPingArgs: text })

/** What the cards of a list put into the route of their post. */
const ofList = ['fr_category', 'fr_tab', 'src_biz_scene', 'source_request_id', 'rn_src_page']

/** Where the member came from, for the records of the page. */
export const readSource = (req: Partial<RouteRecord>): Record<string, unknown> => ({
  ...pickBy(pick(linkFields(req), ofList), Boolean),
  ...readSrcPingArgs(readRoute(req, route).srcPingArgs),
})
