import { useEffect } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { hearGossipNews } from '@/page/content/anonymous/detail/hearGossipNews'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'

/** What is less urgent than a post and its comments, and is asked for after them. */
export function useBesideGossip(store: GossipDetailStore, { gid, src_biz_scene }: GossipDetailRoute) {
  const context = usePageContext()
  useEffect(() => {
    // Nobody misses them.
    store.fetchResources(gid, src_biz_scene).catch(() => {})
    const stop = hearGossipNews(store)
    responseAuthorize(context)
    if (store.supportGift) store.getGiftRecord(Number(gid))
    return hearAll(stop, removeEventEmitter, () => store.dispose())
  }, [store, context, gid, src_biz_scene])
}
