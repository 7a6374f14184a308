import { useCallback, useEffect, useRef } from 'react'
import { setSwipeEnable } from '@/core/device/swipe'
import { hearAll } from '@/core/events/broadcastOf'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { renewedUserNames } from '@/page/content/comment/identity/renewedUserNames'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import { feedRepliesClosed, feedReplyChanged, withComment } from '@/page/content/comment/store/commentBroadcasts'
import { feedCommentLiked, likesSince } from '@/page/content/comment/store/commentLikes'
import { withPlaces } from '@/page/content/comment/userNames'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** The page has slid in by then. */
const keyboardDelay = 250

/** Loads a comment with its answers, and tells the lists below how the page left them. */
export function useLevel2Page(lv2Store: CommentLv2Store, scrollToAnswer: (index: number) => void) {
  const { react_id } = usePageContext()
  const keyboardTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  /** Begins an answer: to the comment itself, unless one of its answers is given. */
  const openKeyboard = useCallback(
    (answered: CommentRecord | null = null) => {
      // Who is refused after a tap is not refused again.
      clearTimeout(keyboardTimer.current)
      if (!lv2Store.beforeInputPress()) return false
      lv2Store.setReplyData(answered)
      lv2Store.changeKeyboardPanelVisible('text')
      return true
    },
    [lv2Store],
  )

  const initData = useCallback(async () => {
    // The store keeps the reason of a failure, and the page shows it.
    const envelope = await lv2Store.fetchComments().catch(() => {})
    if (!envelope) return
    lv2Store.prepareInput()
    const pointedAt = lv2Store.lightAnswer(lv2Store.query.lv2_cid)
    if (pointedAt >= 0) scrollToAnswer(pointedAt)
    const chosen = lv2Store.query.lv2CommentData
    if (!chosen && envelope.lst?.length) return
    keyboardTimer.current = setTimeout(() => {
      // The member may have been faster.
      if (lv2Store.keyboardPanelVisible === 'none') openKeyboard(chosen)
    }, keyboardDelay)
  }, [lv2Store, openKeyboard, scrollToAnswer])

  useEffect(() => {
    const openedAt = Date.now()
    setSwipeEnable(react_id, true)
    initData()
    responseAuthorize()
    const stop = hearAll(
      renewedUserNames.hear(
        ({ comment_usernames: names }) => names?.length && lv2Store.setUserNames(withPlaces(names)),
      ),
      feedReplyChanged.hear(
        change => isSameId(change.fid, lv2Store.query.fid) && lv2Store.updateAnswers(withComment(change)),
      ),
      feedCommentLiked.hear(liked => lv2Store.showLike(liked)),
      removeEventEmitter,
      lv2Store.close,
    )
    return () => {
      clearTimeout(keyboardTimer.current)
      stop()
      const { query, srcComment, commentList, srcCommentDeleted } = lv2Store
      if (!query.fid || !srcComment) return
      // What was liked a moment ago may not have been heard yet.
      for (const liked of likesSince(openedAt, feedCommentLiked, [srcComment, ...commentList])) lv2Store.showLike(liked)
      feedRepliesClosed.send({
        fid: query.fid,
        comment: toJson(srcComment),
        lv2Cmt: [...commentList],
        state: srcCommentDeleted ? 1 : 0,
      })
    }
  }, [lv2Store, react_id, initData])

  return { initData, openKeyboard }
}
