import { openRNPage, openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

export interface GossipOpening {
  gid?: GossipId
  egid?: string
  /** The page shows it at once, before its own reply. */
  data?: Gossip
  /** Any other field goes into the route. */
  [query: string]: unknown
}

/** The tag belongs to the list: the page has its own. */
const handedOver = (gossip?: Gossip) => ({ gossip: gossip && { ...gossip, company_well_chosen_tag: undefined } })

/** The request that brought the post into its list. */
const sourceOf = (gossip?: Gossip) => ({ source_request_id: gossip?.request_id })

const pageOf = ({ gid, egid, data, ...query }: GossipOpening) =>
  [screenRoute('GossipDetailPage', { gid, egid, ...sourceOf(data), ...query }), handedOver(data)] as const

export const openGossipDetail = ({ react_id = '', ...opening }: GossipOpening & { react_id?: string }) =>
  openSchema(react_id, ...pageOf(opening))

type CardOpening = GossipOpening & { context: PageContextValue }

/** The same for cards: a double tap opens one page. */
export const openGossipDetailV2 = ({ context, ...opening }: CardOpening) =>
  openSchemaThrottle(context, ...pageOf(opening))

/** A post with things to score has a page of its own, and so has each of them. */
export const openScoringGossipDetail = ({ context, data, subject_id, ...query }: CardOpening) =>
  openRNPage(
    context,
    subject_id ? 'ScoringObjectDetail' : 'ScoringSubjectDetail',
    { subject_id, ...sourceOf(data), ...query },
    handedOver(data),
  )
