/*
 * Fetches a page of anonymous posts and reads the reply in two steps, first for the publishing
 * flag and then as a page of posts. Params come after the default page_version, so a caller's own
 * version replaces 11.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { type GossipPage, gossipPage } from '@/page/record/gossip/GossipPage'

const answer = record({
  /** The member may not publish under the nickname. */
  community_identity_publish_forbidden: flag,
})

export interface GossipListEnvelope extends GossipPage, Shaped<typeof answer> {}

/** One page of anonymous posts. */
export const getGossipApi = (params: object) =>
  askWithGossipNews<GossipListEnvelope>(() =>
    kel_get('gossip/v3/get', { page_version: 11, ...params })
      .then(readAs(answer))
      .then(readAs(gossipPage)),
  )
