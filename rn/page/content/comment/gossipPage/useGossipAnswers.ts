/*
 * Loads the answers to one comment into the Redux slice and hands their state and actions to the
 * page. It also keeps that state in step with broadcasts about likes and about the post, and
 * reports the comment and its answers to other listeners after each loaded page and again on
 * leaving. Reads inside the handlers go to the store directly, since a render may lag behind it.
 */
import type { MapOf } from 'immutable'
import { useEffect, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import { setSwipeEnable } from '@/core/device/swipe'
import { hearAll } from '@/core/events/broadcastOf'
import { hostEventOf } from '@/core/events/hostEventOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { toJson } from '@/core/host/Json'
import { mostPages } from '@/core/list/getFilledPage'
import { ListRequests } from '@/core/list/ListRequests'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { answerActions } from '@/page/content/comment/gossipPage/answerActions'
import type { AnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import type { AnswersSlice } from '@/page/content/comment/gossipPage/answersSlice'
import { loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import { gossipRepliesClosed } from '@/page/content/comment/store/commentBroadcasts'
import { gossipCommentLiked, likesSince } from '@/page/content/comment/store/commentLikes'
import { unnamed } from '@/page/content/comment/userNames'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import { commentUserNames } from '@/page/record/comment/CommentUserName'
import { applyGossipChange } from '@/page/record/gossip/GossipChange'

/** The page of all comments has new names for the member. */
const renewedGossipNames = hostEventOf(
  'update_gossip_level2_comment_username',
  record({ comment_usernames: commentUserNames }, 'comment_usernames'),
)

interface State {
  gossip_comment_level2: MapOf<AnswersSlice>
}

/** An anonymous comment with its answers, page by page. The lists below learn how they stand. */
export function useGossipAnswers(route: AnswersRoute) {
  const context = usePageContext()
  const { react_id } = context
  const [actions] = useState(() => answerActions(context, route))
  const [requests] = useState(() => new ListRequests())
  // Date.now is passed uncalled, so React calls it once as the initialiser and the time stays that
  // of the first render.
  const [openedAt] = useState(Date.now)
  const slice = useSelector((state: State) => state.gossip_comment_level2)
  const store = useStore<State>()
  // What was drawn last may be older.
  const current = () => store.getState().gossip_comment_level2.get('data')

  // Each answer tells the counts of the post: they must not be those from when the page was opened.
  useBroadcast(gossipActionChanged, change => {
    const { gossip_card: post } = route
    if (post && isSameId(post.id, change.id)) applyGossipChange(post, change)
  })

  useBroadcast(gossipCommentLiked, actions.showLike)

  // Runs after each page that loads as well as on leaving, so listeners hear of the current state
  // early. Without a gid or a source comment there is nothing to report.
  const handleExitEvent = useEffectEvent(() => {
    const { gid } = route
    const shown = current()
    if (!gid || !shown?.src_comment) return
    // What was liked a moment ago may not have been heard yet.
    const comments = [shown.src_comment, ...(shown.lst ?? [])]
    for (const liked of likesSince(openedAt, gossipCommentLiked, comments)) actions.showLike(liked)
    // Read a second time because showLike may just have changed the store; the earlier snapshot
    // would lack those likes.
    const { src_comment, lst = [], deleted } = current() ?? shown
    gossipRepliesClosed.send({ gid, comment: toJson(src_comment), lv2Cmt: lst, state: deleted ? 1 : 0 })
  })

  // Loads the next page and resolves to a text on success, or to undefined when the request
  // failed.
  const handleData = useEffectEvent(async () => {
    for (let asked = 1; ; asked++) {
      // Read anew on each turn. With no page in the store yet, -1 + 1 asks for page 0.
      const { page = -1, lst } = current() ?? {}
      // The store knows why it failed, and the page shows it.
      const answers = await requests.next(() => actions.loadData(page + 1)).catch(() => undefined)
      if (!answers) return
      handleExitEvent()
      // A list that has not grown asks for nothing more.
      const hasGrown = current()?.lst?.length !== lst?.length
      // A page that adds nothing leaves the length as it was, so the next is fetched at once,
      // until the server has no more or mostPages requests were made. Going from no list to an
      // empty one also counts as growth, as undefined differs from 0.
      if (hasGrown || !answers.more || asked === mostPages) return '成功了'
    }
  })

  const { setUserNames } = actions
  const initUsernames = useEffectEvent(async () => {
    // Names handed over by the route spare a request; an empty list counts as none. If loading
    // brings none either, the list holds the single unnamed nickname.
    const { comment_usernames: handedOver = [], gossip_card } = route
    const names = handedOver.length > 0 ? handedOver : await loadGossipUserNames(gossip_card)
    setUserNames(names.length > 0 ? names : [unnamed.nickname])
  })

  useEffect(() => {
    setSwipeEnable(react_id, true)
    initUsernames()
    handleData()
    responseAuthorize()
    // The combined result is the effect's cleanup: listening ends, requests are dropped and the
    // last state is reported.
    return hearAll(
      renewedGossipNames.hear(({ comment_usernames: names }) => names?.length && setUserNames(names)),
      removeEventEmitter,
      () => requests.drop(),
      handleExitEvent,
    )
  }, [react_id, requests, setUserNames])

  return {
    ...actions,
    handleData,
    data: slice.get('data'),
    loading: slice.get('loading'),
    comment_usernames: slice.get('comment_usernames'),
  }
}

export type GossipAnswers = ReturnType<typeof useGossipAnswers>
