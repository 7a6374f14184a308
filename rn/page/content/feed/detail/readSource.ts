import { pick, pickBy } from 'es-toolkit'
import { readSrcPingArgs } from '@/page/record/comment/readSrcPingArgs'

/** What the cards of a list put into the route of their post. */
const ofList = ['fr_category', 'fr_tab', 'src_biz_scene', 'source_request_id', 'rn_src_page']

/** Where the member came from, for the records of the page. */
export const readSource = (query: Record<string, string> = {}): Record<string, unknown> => ({
  ...pickBy(pick(query, ofList), Boolean),
  ...readSrcPingArgs(query.srcPingArgs),
})
