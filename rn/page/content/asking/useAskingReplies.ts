import type { MapOf } from 'immutable'
import { useEffect, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { Store } from 'redux'
import { setSwipeEnable } from '@/core/device/swipe'
import { hearAll } from '@/core/events/broadcastOf'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { ListRequests } from '@/core/list/ListRequests'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { askingActions } from '@/page/content/asking/askingActions'
import { fetchAskingReplies } from '@/page/content/asking/askingRequests'
import type { AnswersLoading, AnswersSlice } from '@/page/content/comment/gossipPage/answersSlice'
import { askingRepliesClosed } from '@/page/content/comment/store/commentBroadcasts'
import { askingCommentLiked, askWithLikes, type Liked } from '@/page/content/comment/store/commentLikes'
import { companyFollowChanged } from '@/page/network/followCompany'

interface State {
  asking_comment_level2: MapOf<AnswersSlice>
}

interface Opened {
  asking_id: string
  /** The answer. */
  cid: string
  /** The reply that is pointed at. */
  lv2_cid?: string
}

type Id = AskingAnswer['id']

/** How the host minds screenshots of a page that may be shown to others. */
const shareable = 1

function repliesActions(context: PageContextValue, store: Store<State>, { asking_id, cid: lv1_cid, lv2_cid }: Opened) {
  const get = <Name extends keyof AnswersSlice>(name: Name) =>
    store.getState().asking_comment_level2.get(name) as AnswersSlice[Name]
  const shared = askingActions(context, { asking_id, names: () => get('comment_usernames'), showLike })
  const { dispatch } = shared
  const requests = new ListRequests()
  const changeLoading = (loading: Partial<AnswersLoading>) => dispatch('comment_level2_loading', loading)

  async function askPage(page: number) {
    const counted = get('data')?.n
    const answer = await askWithLikes(askingCommentLiked, () => fetchAskingReplies({ asking_id, cid: lv1_cid, page }))
    // What came or went while a later page was on its way is not in its number.
    const n = get('data')?.n === counted ? answer.n : get('data')?.n
    const lst = answer.lst?.map(reply => (isSameId(reply.id, lv2_cid) ? { ...reply, unread_sign: 1 } : reply)) ?? []
    // After an empty page the next would be empty too.
    return { ...answer, lst, n, page, more: lst.length > 0 && answer.more }
  }

  /** The page of the question learns what became of the answer. */
  function handleExitEvent() {
    const { src_comment, lst = [], deleted } = get('data') ?? {}
    if (!src_comment) return
    const comment = toJson({ ...src_comment, cmt: lst.slice(0, 3) })
    askingRepliesClosed.send({ asking_id, cid: lv1_cid, comment, state: deleted ? 1 : 0 })
  }

  function showLike({ cid, like }: Liked) {
    const { src_comment, lst = [] } = get('data') ?? {}
    const shown = [src_comment, ...lst].find(comment => comment && isSameId(comment.id, cid))
    if (shown && Number(shown.mylike ?? 0) !== like)
      dispatch('asking_detail_lv2_change_like', { cid: shown.id, liked: like })
  }

  return {
    ...shared,

    async handleData() {
      if (requests.isAskingNext) return
      const { page = -1 } = get('data') ?? {}
      const part = page < 0 ? 'global' : 'comment'
      changeLoading({ [part]: 'loading' })
      try {
        const answers = await requests.next(
          () => askPage(page + 1),
          next => {
            dispatch('comment_level2_loadData', next)
            changeLoading({ [part]: 'idle' })
          },
        )
        if (answers) handleExitEvent()
      } catch (error) {
        changeLoading({ [part]: 'error', reason: err_to_msg(error, '加载失败') })
      }
    },

    /** The server took a reply, but did not send it back: what is new among the first ones comes to the top. */
    async findMyReply() {
      const { lst = [] } = (await askPage(0).catch(toast_error_handler)) ?? {}
      // Those that are there already stay as they are.
      for (const comment of lst.toReversed()) dispatch('asking_detail_comment_level2_publish', { comment })
    },

    addMyReply: (comment: AskingAnswer) => dispatch('asking_detail_comment_level2_publish', { comment }),

    /** Answers whether the answer itself went, with all its replies. */
    async deleteComment({ cid }: { cid: Id }) {
      await shared.deleteComment({ cid })
      dispatch('asking_detail_comment_level2_delete_cmt', { cid })
      return isSameId(cid, lv1_cid)
    },

    listen: () =>
      hearAll(
        askingCommentLiked.hear(showLike),
        companyFollowChanged.hear(concern => dispatch('asking_detail_concern_company', concern)),
        () => requests.drop(),
        handleExitEvent,
      ),
  }
}

/** An answer with its replies, page by page. The page of the question learns how they stand. */
export function useAskingReplies(opened: Opened) {
  const context = usePageContext()
  const { react_id } = context
  const store = useStore<State>()
  const slice = useSelector((state: State) => state.asking_comment_level2)
  const [actions] = useState(() => repliesActions(context, store, opened))

  useEffect(() => {
    setSwipeEnable(react_id, true)
    KeltoNative.addScreenShotListener?.(react_id, shareable)
    actions.initUsernames()
    actions.handleData()
    return actions.listen()
  }, [react_id, actions])

  return {
    actions,
    data: slice.get('data'),
    loading: slice.get('loading'),
    comment_usernames: slice.get('comment_usernames'),
  }
}
