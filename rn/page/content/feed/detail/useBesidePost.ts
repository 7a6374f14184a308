import { useEffect } from 'react'
import type { detailRoute } from '@/page/content/feed/detail/detailRoute'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { hearPostNews } from '@/page/content/feed/detail/hearPostNews'
import { checkAndAddVisitor } from '@/page/member/checkAndAddVisitor'

/** What is less urgent than a post and its comments, and is asked for after them. */
export function useBesidePost(store: FeedDetailStore, { fid, src_biz_scene }: ReturnType<typeof detailRoute>) {
  useEffect(() => {
    // Nobody misses them.
    store.fetchResources(fid, src_biz_scene).catch(() => {})
    const stop = hearPostNews(store)
    checkAndAddVisitor(Number(fid))
    if (store.supportGift) store.getGiftRecord(Number(fid))
    return stop
  }, [store, fid, src_biz_scene])
}
