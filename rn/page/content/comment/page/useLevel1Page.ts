import { reaction } from 'mobx'
import { useCallback, useEffect, useRef } from 'react'
import { setSwipeEnable } from '@/core/device/swipe'
import { hearAll } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { allowsRealNameOnly } from '@/page/content/comment/identity/loadUserNames'
import type { CommentLv1Store } from '@/page/content/comment/store/CommentLv1Store'
import { sendFeedActionChangedBroadcast } from '@/page/content/feed/actions/feedNews'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'

/** The page has slid in by then. */
const keyboardDelay = 250

/** Loads the comments with what is known of their post, and keeps both in step with other pages. */
export function useLevel1Page(lv1Store: CommentLv1Store) {
  const { react_id } = usePageContext()
  const isClosed = useRef(false)
  const keyboardTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stopCounting = useRef(() => {})

  /** Begins a comment that answers nobody. False: the member may not, and knows why. */
  const openKeyboard = useCallback(() => {
    if (!lv1Store.beforeInputPress()) return false
    lv1Store.setReplyData(null)
    lv1Store.changeKeyboardPanelVisible('text')
    return true
  }, [lv1Store])

  const initData = useCallback(async () => {
    const prepared = lv1Store.prepareInput()

    const loadHeader = async () => {
      await lv1Store.getDetailHeader()
      if (isClosed.current) return
      stopCounting.current()
      stopCounting.current = createCmtCountReaction(lv1Store)
      const { feed } = lv1Store
      if (!allowsRealNameOnly(feed) && !feed.style1?.is_company_complaint) return
      // Only now is it known that the post takes real names alone.
      await prepared
      lv1Store.prepareInput()
    }
    // The store has told why it failed. The comments do without.
    if (!lv1Store.isArticle) loadHeader().catch(() => {})

    const envelope = await lv1Store.fetchComments().catch(() => {})
    if (!envelope || isClosed.current) return
    const { query, commentList } = lv1Store
    if (Number(query.openKeyboard) !== 1 && commentList.length > 0) return
    keyboardTimer.current = setTimeout(() => {
      // The member may have been faster.
      if (lv1Store.keyboardPanelVisible === 'none') openKeyboard()
    }, keyboardDelay)
  }, [lv1Store, openKeyboard])

  useEffect(() => {
    const { id, scene } = lv1Store.query
    isClosed.current = false
    setSwipeEnable(react_id, true)
    trackEvent('videoplay_comment_pannel', {
      feed_id: id,
      content_type: 'feed',
      page_belong: 'comment_level1_page',
      scene,
    })
    initData()
    const stopListening = setupListener(lv1Store)
    return () => {
      isClosed.current = true
      stopCounting.current()
      stopListening()
      clearTimeout(keyboardTimer.current)
      // Its receivers know it by the tag alone.
      sendNativeBroadcast('broadcast_to_webview', { data: { tag: 'feed_comment_lv1_exit', fid: id } })
    }
  }, [lv1Store, react_id, initData])

  return { initData, openKeyboard }
}

/** Follows what other pages do, and tells who may only look so. */
function setupListener(lv1Store: CommentLv1Store) {
  responseAuthorize()
  return hearAll(lv1Store.listen(), removeEventEmitter)
}

/** Every list, card and page that shows the post takes its new number of comments. */
const createCmtCountReaction = (lv1Store: CommentLv1Store) =>
  reaction(
    () => lv1Store.total,
    total => {
      const { feed } = lv1Store.headerData
      if (!feed) return
      lv1Store.updateFeedCmtCount(total)
      sendFeedActionChangedBroadcast({ feed })
    },
  )
