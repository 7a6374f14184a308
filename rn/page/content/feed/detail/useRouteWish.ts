/*
 * Waits until the header and the comments have loaded and the post is not shown elsewhere, then
 * carries out the route's wish one time. The wait belongs to an effect that depends on the two
 * callbacks as well, so callers must keep these stable: a new function on each render would start
 * the wait anew and could repeat the scrolling or the dialog.
 */
import { when } from 'mobx'
import { useEffect } from 'react'
import { trackEvent } from '@/core/tracking/trackEvent'
import { findReplyTarget } from '@/page/content/comment/row/parts/replyTarget'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import type { detailRoute } from '@/page/content/feed/detail/detailRoute'

interface Wish
  extends Pick<ReturnType<typeof detailRoute>, 'isForComments' | 'chosen' | 'cid' | 'gift_panel' | 'gift_id'> {
  /** The input opens however many comments there are. */
  isForWriting?: boolean
}

interface Page {
  detailStore: DetailCommentingStore & { headerLoaderStatus: string; supportGift: boolean; isShownElsewhere?: boolean }
  commentStore: DetailCommentStore
  route: Wish
  scrollToComments: () => void
  openGifts: (chosen: { giftId?: string; tab?: string }) => void
}

/** Once the post and its first comments are here, the route may ask for the comments, or else for the gifts. */
export function useRouteWish({ detailStore, commentStore, route, scrollToComments, openGifts }: Page) {
  useEffect(() => {
    const { isForComments, isForWriting, chosen, cid, gift_panel: tab, gift_id: giftId } = route
    let timer: ReturnType<typeof setTimeout>
    // If all three conditions hold already, the wish is carried out at once.
    const stop = when(
      () =>
        detailStore.headerLoaderStatus === 'success' &&
        commentStore.commentLoaderStatus === 'success' &&
        !detailStore.isShownElsewhere,
      () => {
        if (isForComments) {
          scrollToComments()
          // A route that is merely for comments scrolls to them and stops there; with an empty
          // list the input opens as well.
          if (isForWriting || chosen || commentStore.commentList.length === 0)
            timer = setTimeout(() => {
              // The member may have been faster.
              if (detailStore.keyboardPanelVisible !== 'none') return
              // The target is set before the panel opens, and is null when the route chose no
              // comment.
              detailStore.setReplyData(chosen ? findReplyTarget(commentStore.commentList, chosen, cid) : null)
              detailStore.openKeyboardPanel('text')
            }, 250)
        } else if (tab && detailStore.supportGift) {
          trackEvent('feed_detail_autogift')
          openGifts({ giftId, tab })
        }
      },
    )
    return () => {
      stop()
      // The timer may not have been set by then; clearing undefined does nothing.
      clearTimeout(timer)
    }
  }, [detailStore, commentStore, route, scrollToComments, openGifts])
}
