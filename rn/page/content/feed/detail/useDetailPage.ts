/*
 * Loads the header of a post when its page opens, tells the lists below about it, and hands the
 * page two callbacks: one loads the header again, the other opens the gift dialog. The effect
 * starts the first load. Neither callback returns the post or the gifts: both work through the
 * store. A post that turns out to be deleted is announced and its page left.
 */
import { useCallback, useEffect } from 'react'
import { setEdgeSlide } from '@/core/device/swipe'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { EXPOSURE_CHANNEL, pingback } from '@/core/tracking/pingback'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { detailRoute } from '@/page/content/feed/detail/detailRoute'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { openGiftDialog } from '@/page/growth/openGiftDialog'
import { sendFeedActionChangedBroadcast, sendFeedDeleteBroadcast } from '@/page/post/actions/feedNews'

/** Loads the post. */
export function useDetailPage(store: FeedDetailStore, route: ReturnType<typeof detailRoute>) {
  const { react_id } = usePageContext()

  const fetchHeaderData = useCallback(async () => {
    const { fid, fr = '' } = route.header
    try {
      const { feed } = await store.getDetailHeader(route.header)
      // It stands before the check, so the input is prepared even if the answer holds no post.
      store.prepareInput()
      if (!feed) return
      // The lists below may still show older counts.
      sendFeedActionChangedBroadcast({ feed })
      if (feed.style1) pingback({ exposure_channel: EXPOSURE_CHANNEL.FEED_DETAIL_AUTHOR, fr, u2: store.authorId })
    } catch (error) {
      // The status is read after the call has thrown, so the store must have set it by then.
      if (store.headerLoaderStatus === 'deleted') {
        sendFeedDeleteBroadcast({ fid })
        // Who has left meanwhile must not lose the next page.
        if (pageTrackOf(react_id)) goBack(react_id, 1000, store.errorMsg)
        // This skips both the toast and the input.
        return
      }
      // Else the page itself says why.
      if (store.hasPost) toast_error_handler(error)
      // The copy that the page was opened with can be commented too.
      store.prepareInput()
    }
  }, [store, route, react_id])

  const openGifts = useCallback(
    (chosen: { giftId?: string; tab?: string; scene?: string } = {}) =>
      openGiftDialog({
        react_id,
        type: 'realname',
        contentId: route.fid,
        ...chosen,
        // A dialog that was closed without sending leaves the gift record as it is.
        callback: ({ send_success }) => send_success && store.getGiftRecord(),
      }),
    [store, route, react_id],
  )

  useEffect(() => {
    const { fid, header } = route
    // A page that is left within 500 ms is not recorded, as the cleanup clears the timer.
    const timer = setTimeout(() => trackEvent('feed_feeddetails_show', { fid, fr: header.fr, rn: 1 }), 500)
    setEdgeSlide(react_id, false)
    fetchHeaderData()
    return () => clearTimeout(timer)
  }, [route, react_id, fetchHeaderData])

  return { fetchHeaderData, openGifts }
}
