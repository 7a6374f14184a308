/*
 * Loads the post of a scoring page when the page opens, and returns the same loader for trying
 * again. The request itself is the caller's ask; from its reply the other pages are told and the
 * comment total is set. A failure either leads away from the page or leaves it open, with a toast
 * if the content is already on show.
 */
import { useCallback, useEffect } from 'react'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { trackShow } from '@/page/content/anonymous/detail/detailRecords'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { guideToNickname, leadElsewhere } from '@/page/content/anonymous/detail/useGossipHeader'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'

interface Page {
  store: GossipDetailStore
  commentStore: GossipDetailCommentStore
  route: GossipDetailRoute
  /** Made once. */
  ask: (params: GossipDetailRoute['header']) => Promise<GossipHeader>
}

/** Loads a theme, or what is scored under one. */
export function useScoringHeader({ store, commentStore, route, ask }: Page) {
  const { react_id } = usePageContext()

  const fetchHeaderData = useCallback(async () => {
    try {
      const reply = await ask(route.header)
      const { gossip: post } = reply
      if (post) {
        store.tellOthers()
        commentStore.setTotal(post.cmts ?? 0)
      }
      guideToNickname(react_id, reply)
    } catch (error) {
      // Returns before prepareInput, since the page is closing, being replaced or already gone.
      if (leadElsewhere(react_id, route.gid, error)) return
      // Else the page itself says why.
      if (store.detailContentReady) toast_error_handler(error)
    }
    // Reached after a success and after a failure that keeps the page.
    store.prepareInput()
  }, [react_id, store, commentStore, route, ask])

  useEffect(() => {
    // The timer is not cleared on leaving, so a visit of less than 800 ms is tracked as well.
    setTimeout(() => trackShow(store, route), 800)
    fetchHeaderData()
  }, [store, route, fetchHeaderData])
  return fetchHeaderData
}
