import { useEffect } from 'react'
import type { ContentConfig } from '@/core/config/getContentConfig'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { GossipMainListStore } from '@/page/content/anonymous/list/GossipMainListStore'
import { getCacheData, type KeptList, keptList } from '@/page/content/anonymous/list/mainListCache'
import { getPublishEntrance, showGuideTip } from '@/page/content/feed/home/publishGuide'

/** All kinds of authors: whether there is something to say is up to the server. */
const gossipMainTipList = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]

/** A list that the host has kept, and opened the page with. */
export function readKept(data: unknown) {
  const kept = keptList(data)
  return kept?.data?.length ? kept : undefined
}

interface Options {
  store: GossipMainListStore
  contentConfig: Promise<ContentConfig>
  onOutdated: () => void
}

/** Shows the list that was kept at once, and loads another when there is none, or when it is too old. */
export function useGossipStart({ store, contentConfig, onOutdated }: Options) {
  const { req } = usePageContext()
  const tellOutdated = useEffectEvent(onOutdated)

  useEffect(() => {
    let isClosed = false
    const check = async ({ cache_data_time = 0 }: KeptList) => {
      const { expand_list_cache = 0 } = await contentConfig
      const isOutdated = expand_list_cache > 0 && Date.now() - cache_data_time > expand_list_cache * 1000
      if (!isClosed && isOutdated) tellOutdated()
    }
    const start = async () => {
      const given = readKept(req.data)
      if (given) return check(given)
      const kept = await getCacheData()
      // The member may have pulled the page down meanwhile.
      if (isClosed || store.list.length > 0) return
      store.initCacheData(kept)
      return store.list.length > 0 ? check(kept) : store.initPage()
    }
    const guide = async () => {
      if (!isClosed) await getPublishEntrance()
      if (!isClosed) showGuideTip(gossipMainTipList)
    }
    start().then(guide)
    return () => {
      isClosed = true
    }
  }, [store, req, contentConfig])
}
