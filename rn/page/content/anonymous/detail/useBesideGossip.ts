import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { hearGossipNews } from '@/page/content/anonymous/detail/hearGossipNews'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'

/** What is less urgent than a post and its comments, and is asked for after them. */
export function useBesideGossip(store: GossipDetailStore, { gid, src_biz_scene }: GossipDetailRoute) {
  useEffect(() => {
    // Nobody misses them.
    store.fetchResources(gid, src_biz_scene).catch(() => {})
    const stop = hearGossipNews(store)
    responseAuthorize()
    if (store.supportGift) store.getGiftRecord(Number(gid))
    return hearAll(stop, removeEventEmitter, () => store.dispose())
  }, [store, gid, src_biz_scene])
}
