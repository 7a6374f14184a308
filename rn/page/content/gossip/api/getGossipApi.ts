import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { gossip } from '@/page/content/record/gossip/Gossip'

const gossipList = record({
  data: listOf(gossip),
  /** More posts follow. */
  remain: flag,
  request_id: text,
  /** The member may not publish under the nickname. */
  community_identity_publish_forbidden: flag,
  /** Told after a refresh. */
  pop_text: text,
})

export interface GossipListEnvelope extends Shaped<typeof gossipList> {}

/** One page of anonymous posts. */
export const getGossipApi = (params: object) =>
  kel_get('gossip/v3/get', { page_version: 11, ...params }).then(readAs(gossipList))
