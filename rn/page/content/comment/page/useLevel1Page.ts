import { reaction } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { setSwipeEnable } from '@/core/device/swipe'
import { hearAll } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** The page has slid in by then. */
const keyboardDelay = 250

/** Loads the comments with what is known of their content, and keeps both in step with other pages. */
export function useLevel1Page<Store extends Level1Store>(makeStore: () => Store) {
  const { react_id, req } = usePageContext()
  const [lv1Store] = useState(() => {
    const store = makeStore()
    store.initFromRoute(req)
    return store
  })
  const listRef = useRef<FlatList<CommentRecord>>(null)
  const isClosed = useRef(false)
  const keyboardTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stopCounting = useRef(() => {})

  /** Begins a comment that answers nobody. False: the member may not, and knows why. */
  const openKeyboard = useCallback(() => {
    // Who is refused after a tap is not refused again.
    clearTimeout(keyboardTimer.current)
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
      await prepared
      lv1Store.takeRules()
    }
    // The store has told why it failed. The comments do without.
    if (lv1Store.hasHeader) loadHeader().catch(() => {})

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
    trackEvent('videoplay_comment_pannel', { feed_id: id, ...lv1Store.shownAs, scene })
    initData()
    const stopListening = setupListener(lv1Store)
    return () => {
      isClosed.current = true
      stopCounting.current()
      stopListening()
      clearTimeout(keyboardTimer.current)
      // Its receivers know it by the tag alone.
      sendNativeBroadcast('broadcast_to_webview', { data: lv1Store.exitNews })
    }
  }, [lv1Store, react_id, initData])

  const addComment = (comment: CommentRecord) => {
    lv1Store.addMyComment(comment)
    listRef.current?.scrollToOffset({ offset: 0 })
  }
  return { lv1Store, addComment, view: { lv1Store, listRef, onRetry: initData, onWrite: openKeyboard } }
}

/** Follows what other pages do, and tells who may only look so. */
function setupListener(lv1Store: Level1Store) {
  responseAuthorize()
  return hearAll(lv1Store.listen(), removeEventEmitter)
}

const createCmtCountReaction = (lv1Store: Level1Store) =>
  reaction(
    () => lv1Store.total,
    total => lv1Store.tellTotal(total),
  )
