/*
 * Builds the page of one answer and its replies from a route that names the question, the answer
 * and perhaps one reply. useAskingReplies supplies the data and actions, useAskingBoard the input,
 * and LoadedAnswersView draws each record through AskingAnswerItem. When the data first arrives,
 * the page scrolls to the reply pointed at and may open the keyboard. createRootPage ties the
 * component to its reducer under `asking_comment_level2`.
 */
import { useCallback, useEffect, useMemo } from 'react'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { createRootPage } from '@/core/store/createRootPage'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { AskingAnswerItem } from '@/page/content/asking/AskingAnswerItem'
import { AskingBar } from '@/page/content/asking/AskingBar'
import type { AnswerActions } from '@/page/content/asking/askingActions'
import { askingRepliesReducer } from '@/page/content/asking/askingReducers'
import { useAskingBoard } from '@/page/content/asking/useAskingBoard'
import { useAskingReplies } from '@/page/content/asking/useAskingReplies'
import { LoadedAnswersView } from '@/page/content/comment/gossipPage/LoadedAnswersView'
import { useAnswerScroll } from '@/page/content/comment/page/useAnswerScroll'
import { findSent } from '@/page/content/comment/store/commentSent'

const route = record({
  /** The question. Older links know it as `id`. */
  asking_id: text,
  id: text,
  cid: text,
  /** The reply that is pointed at. */
  lv2_cid: text,
  /** 1 opens the input. */
  keyboard: number,
  level2_titlebar_icon: text,
})

/** Android opens no keyboard before the page has slid in. */
const keyboardDelay = () => (isIOS() ? 0 : 400)

function AskingReplies() {
  const { react_id } = usePageContext()
  const { isDark } = useTheme()
  useStatusBarStyle({ barLightStyle: !isDark })

  // `id` has to be unpacked before `asking_id`, because a default can read only names already
  // bound: a route with just id '5' gives `asking_id` '5'.
  const { id = '', asking_id = id, cid = '', lv2_cid, keyboard, level2_titlebar_icon } = useRoute(route)
  const { actions, data, loading, comment_usernames } = useAskingReplies({ asking_id, cid, lv2_cid })
  const board = useAskingBoard({
    comment_usernames,
    chooseName: actions.chooseName,
    src_comment: data?.src_comment,
  })
  const { openKeyboard, reply } = board
  const { scrollToAnswer, listProps } = useAnswerScroll()

  // Scrolls if the reply pointed at is among those loaded, and answers whether the keyboard should
  // open: yes without replies or with a nonzero `keyboard`. findIndex gives -1 when nothing
  // matches, so 0 is a real place and the test is `>= 0`.
  const begin = useEffectEvent(() => {
    const { lst = [] } = data ?? {}
    const place = lst.findIndex(({ id }) => isSameId(id, lv2_cid))
    if (place >= 0) scrollToAnswer(place)
    return lst.length === 0 || Boolean(keyboard)
  })
  const isLoaded = data !== null
  // Depends on `isLoaded` rather than on `data`, so a reply added later neither scrolls the page
  // nor opens the keyboard again. The cleanup stops a waiting timer from opening the keyboard once
  // the page has gone.
  useEffect(() => {
    if (!isLoaded || !begin()) return
    const timer = setTimeout(openKeyboard, keyboardDelay())
    return () => clearTimeout(timer)
  }, [isLoaded, openKeyboard])

  // Likes and follows pass through unchanged, while deleting and clicking get a meaning of their
  // own on this page. It is memoised because `drawComment` depends on it, and a new object would
  // redraw each row.
  const answerActions = useMemo((): AnswerActions => {
    const { fetchCommentLike, submitConcernCompany } = actions
    return {
      fetchCommentLike,
      submitConcernCompany,
      // Leaves the page only when the deletion resolves to something truthy; otherwise the page
      // stays as it is.
      async deleteComment(deleted) {
        if (await actions.deleteComment(deleted)) goBack(react_id)
      },
      // A tap on the answer of the page passes null, so that AskingBar can fall back to `cid`. A
      // tap on a reply passes that reply.
      clickComment: answer => reply(isSameId(answer.id, cid) ? null : answer),
    }
  }, [actions, react_id, cid, reply])

  // The answer itself gets no `type` and so the first-level medal source; its replies get 'reply'
  // and the second-level one.
  const drawComment = useCallback(
    (answer: AskingAnswer, isSource: boolean) => (
      <AskingAnswerItem
        data={answer}
        asking_id={asking_id}
        actions={answerActions}
        fromPage="commentLv2"
        type={isSource ? undefined : 'reply'}
      />
    ),
    [asking_id, answerActions],
  )
  return (
    <LoadedAnswersView
      data={data}
      loading={loading}
      drawComment={drawComment}
      icon={level2_titlebar_icon}
      endText="已显示全部内容"
      listProps={listProps}
      onLoad={actions.handleData}
      onWrite={openKeyboard}
    >
      <AskingBar
        board={board}
        asking_id={asking_id}
        cid={cid}
        send={actions.send}
        onSent={written => {
          // Without a returned comment there is nothing to add at once, so findSent is handed
          // `findMyReply` instead.
          if (written) actions.addMyReply(written)
          else findSent(actions.findMyReply)
          // Happens in both cases, and `?.` skips it while no list is mounted.
          listProps.listRef.current?.scrollToOffset({ offset: 0 })
        }}
      />
    </LoadedAnswersView>
  )
}

/** An answer to a question about a company, with all replies. */
const AskingCommentLevel2Page = createRootPage(AskingReplies, { asking_comment_level2: askingRepliesReducer })

export default AskingCommentLevel2Page
