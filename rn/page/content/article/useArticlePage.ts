/*
 * Starts everything an open article needs once it is on the page, and gives the page its comment
 * actions, article actions and tracking. A layout effect begins the listening and the requests; an
 * ordinary effect then reports the opening and starts the reading timer. Both run once per mount,
 * so a different feed passed in later does not start them again.
 */
import { useEffect, useLayoutEffect, useState } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { pingbackV2 } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type ArticleFeed, typeWord } from '@/page/content/article/ArticleFeed'
import { articleOpening, PROF_MODULE_DETAIL_OPEN } from '@/page/content/article/articleOpening'
import { getRecInfo } from '@/page/content/article/getRecInfo'
import { actionToWebview } from '@/page/content/article/store/actionToWebview'
import { articleActions } from '@/page/content/article/store/articleActions'
import { commentActions } from '@/page/content/article/store/commentActions'
import { extraInfoOf } from '@/page/content/article/store/loadArticle'

const route = record({ fr: text, from: text })

/** Who has read an article for the day needs no card that asks for it. */
const attended = broadcastOf<object>({ action: 'remove_attendance_card' })

/** So long somebody looks at what they really read. */
const readingTime = 10_000

/** What an open article asks for, hears and tells. */
export function useArticlePage(feed: ArticleFeed) {
  const context = usePageContext()
  const { fr, from } = useRoute(route)
  // These are made once and kept in state. commentActions remembers deleted comments in a set of
  // its own, and a new one at each drawing would forget them, so that a late page could bring them
  // back.
  const [comments] = useState(() => commentActions(context))
  const [actions] = useState(() => articleActions(context))
  const [fetchExtraInfo] = useState(() => extraInfoOf(context))
  const { uid: rec_uid, good_rec } = getRecInfo(feed, context.req)
  const recommended = { rec_uid, good_rec }
  // The fields shared by the records of showing, reading, pressing and ending, so that these can
  // be matched to one article.
  const read = { feed_type: typeWord(feed), feed_id: feed.id, ...recommended }

  const open = useEffectEvent(() => {
    // This comes before the requests, and what it returns is handed on as the clean-up of the
    // layout effect.
    const stop = actionToWebview(context, comments, fetchExtraInfo)
    comments.loadUserNames()
    fetchExtraInfo(feed)
    comments.loadAllComments()
    return stop
  })
  const tell = useEffectEvent(() => {
    pingbackV2('headline_article_detail_show', { context, ...read, show_source: fr || from })
    pingbackV2('headline_article_mount', { context, feed_type: read.feed_type })
    // The news goes out just for an article that carries a sign_text.
    if (feed.sign_text) attended.send({})
    articleOpening.logEnd(PROF_MODULE_DETAIL_OPEN, context.store)
    actions.sendFeedActionChangedBroadcast()
  })
  const validRead = useEffectEvent(() =>
    pingbackV2('headline_article_detail_valid_read', {
      context,
      ...read,
      is_follow: feed.follow_status,
      read_source: fr || from,
    }),
  )
  // React runs layout effects before ordinary ones, so open has been called by the time tell
  // reports the page as shown.
  useLayoutEffect(() => open(), [])
  useEffect(() => {
    tell()
    // Leaving before the 10 seconds are over clears the timer, and no valid read is recorded.
    const validReadTimer = setTimeout(validRead, readingTime)
    return () => clearTimeout(validReadTimer)
  }, [])

  /** A button of the page was pressed. */
  const trackButton = (click_source: string) =>
    pingbackV2('headline_article_detail_btn_click', { context, click_source, ...read })

  return {
    comments,
    actions,
    recommended,
    trackButton,
    // The hook does not call this itself; the page has to say when the end is reached.
    trackEnd: () => pingbackV2('headline_article_detail_end', { context, ...read }),
  }
}
