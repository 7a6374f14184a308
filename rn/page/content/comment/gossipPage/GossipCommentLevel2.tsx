/*
 * Renders the page of one comment on an anonymous post with its answers, and joins the hooks that
 * run it. The request is read into a route, the answers are loaded for that route, the input board
 * is built on both, and the tap handlers on all three, so the hooks have to be called in this
 * order. LoadedAnswersView then gets the data and the function that draws a comment, with the
 * input bar as its child.
 */
import { useCallback, useEffect, useMemo, useState } from 'react'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useTheme } from '@/components/theme/useTheme'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { readAnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import { GossipAnswer } from '@/page/content/comment/gossipPage/GossipAnswer'
import { GossipAnswerBar } from '@/page/content/comment/gossipPage/GossipAnswerBar'
import { gossipCommentLevel2Reducer } from '@/page/content/comment/gossipPage/gossipCommentLevel2Reducer'
import { LoadedAnswersView } from '@/page/content/comment/gossipPage/LoadedAnswersView'
import { useAnswerBoard } from '@/page/content/comment/gossipPage/useAnswerBoard'
import { useAnswerTaps } from '@/page/content/comment/gossipPage/useAnswerTaps'
import { useGossipAnswers } from '@/page/content/comment/gossipPage/useGossipAnswers'
import { useAnswerScroll } from '@/page/content/comment/page/useAnswerScroll'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

function GossipAnswers() {
  const context = usePageContext()
  const { isDark } = useTheme()
  useStatusBarStyle({ barLightStyle: !isDark })

  // The initializer runs on mount, so the route stays the same object across renders. Effects and
  // callbacks below it depend on that identity and would otherwise run or change again with each
  // render.
  const [route] = useState(() => readAnswersRoute(context.req))
  const answers = useGossipAnswers(route)
  const board = useAnswerBoard(route, answers)
  const taps = useAnswerTaps(route, answers, board)
  const { scrollToAnswer, listProps } = useAnswerScroll()
  const { data, loading, handleData } = answers

  const scrollToPointedAt = useEffectEvent(() => {
    // With answers 5, 8, 9 and lv2_cid 8 this gives 1. No data or no match gives -1, while 0 is a
    // real place, hence the test for >= 0.
    const place = data?.lst?.findIndex(({ id }) => isSameId(id, route.query.lv2_cid)) ?? -1
    if (place >= 0) scrollToAnswer(place)
  })
  const isLoaded = data !== null
  // Depends on the change from no data to data, not on the data itself: later pages, likes or new
  // answers must not pull the reader back.
  useEffect(() => {
    if (isLoaded) scrollToPointedAt()
  }, [isLoaded])

  // LoadedAnswersView keys its own row renderer on this function, so it changes only with the
  // route or the taps.
  const drawComment = useCallback(
    (comment: CommentRecord, isSource: boolean) => (
      <GossipAnswer data={comment} isSource={isSource} route={route} taps={taps} />
    ),
    [route, taps],
  )
  const { authority } = board
  // A fresh object here would redraw whoever reads the context, so one is made only when the
  // context or the authority changes.
  const pageOfRows = useMemo(() => ({ ...context, authority }), [context, authority])
  return (
    <PageContext value={pageOfRows}>
      <LoadedAnswersView
        data={data}
        loading={loading}
        drawComment={drawComment}
        icon={route.query.level2_titlebar_icon}
        listProps={listProps}
        onLoad={handleData}
        onWrite={board.openKeyboard}
      >
        <GossipAnswerBar
          route={route}
          answers={answers}
          board={board}
          onSent={() => listProps.listRef.current?.scrollToOffset({ offset: 0 })}
        />
      </LoadedAnswersView>
      {route.gossip_card ? <GossipShareImage gossip={route.gossip_card} /> : null}
    </PageContext>
  )
}

/** A comment on an anonymous post with all its answers. */
const GossipCommentLevel2 = createRootPage(GossipAnswers, { gossip_comment_level2: gossipCommentLevel2Reducer })

export default GossipCommentLevel2
