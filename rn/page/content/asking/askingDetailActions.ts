/*
 * Carries out what the page of a question asks for: it sends requests, dispatches their results to
 * the store and tells other pages what has changed. A change is dispatched first and broadcast
 * afterwards from the store's new state. In the other direction, `listen` takes in news from
 * elsewhere and mostly dispatches it without broadcasting again. Since a page may also hear its
 * own news, the handlers are written so that hearing something twice changes nothing.
 */
import type { MapOf } from 'immutable'
import type { Store } from 'redux'
import { hearAll } from '@/core/events/broadcastOf'
import { ListRequests } from '@/core/list/ListRequests'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { askingActions } from '@/page/content/asking/askingActions'
import type { AskingDetail } from '@/page/content/asking/askingReducers'
import {
  fetchAsking,
  fetchAskingAnswers,
  fetchSimilarAskings,
  type InvitedPerson,
  inviteToAnswer,
} from '@/page/content/asking/askingRequests'
import { askingRepliesClosed, withComment } from '@/page/content/comment/store/commentBroadcasts'
import { askingCommentLiked, askWithLikes, type Liked } from '@/page/content/comment/store/commentLikes'
import { followQuestion } from '@/page/content/gossip/api/followQuestion'
import {
  askingActionChanged,
  broadcastAnswerActionChanged,
  broadcastAskingActionChanged,
  type QuestionChange,
} from '@/page/content/gossip/askingBroadcasts'
import { companyFollowChanged } from '@/page/network/followCompany'

export interface AskingState {
  asking_detail: MapOf<AskingDetail>
}

type Id = AskingAnswer['id']

/** What the page of a question asks of the server, and what its store makes of it. */
export function askingDetailActions(context: PageContextValue, store: Store<AskingState>, asking_id: string) {
  // Reads the store at the moment of the call, so code after an `await` sees the present state and
  // not the one from before the request.
  const get = <Name extends keyof AskingDetail>(name: Name) =>
    store.getState().asking_detail.get(name) as AskingDetail[Name]
  // The names are passed as a function, so that each action goes out under the name chosen by
  // then.
  const shared = askingActions(context, { asking_id, names: () => get('comment_usernames'), showLike })
  const { dispatch } = shared
  const requests = new ListRequests()
  // Goes up only when a page has arrived. If page 0 fails, the next try asks for page 0 again.
  let nextPage = 0

  const findAnswer = (cid?: Id) => get('answers')?.lst?.find(({ id }) => isSameId(id, cid))

  /** What has changed here shows on every card of the question. */
  const change = (type: string, payload: unknown) => {
    // Must come before the header is read, or the old count would be broadcast. Without a loaded
    // header nothing is told.
    dispatch(type, payload)
    const { id, feeds_count, is_my_concern } = get('header') ?? {}
    if (id !== undefined) broadcastAskingActionChanged({ id, feeds_count, is_my_concern })
  }
  const tellAnswer = (cid?: Id) => {
    const { id, n, likes } = findAnswer(cid) ?? {}
    if (id !== undefined) broadcastAnswerActionChanged({ id, n, likes })
  }

  const askAnswers = (page: number) => askWithLikes(askingCommentLiked, () => fetchAskingAnswers({ asking_id, page }))

  /** The server took a like, or took it back: from this page, or from another. */
  function showLike({ cid, like }: Liked) {
    const answer = findAnswer(cid)
    // A like made here comes by twice: directly from `fetchCommentLike`, then as a broadcast. The
    // first time `mylike` 0 differs from 1 and is changed; the second time 1 equals 1 and it ends
    // here, so the like is counted once.
    if (!answer || Number(answer.mylike ?? 0) === like) return
    dispatch('asking_detail_lv1_change_like', { cid: answer.id, liked: like })
    tellAnswer(cid)
  }

  return {
    ...shared,
    drop: () => requests.drop(),

    async load() {
      dispatch('asking_detail_loading', { global: 'loading' })
      try {
        dispatch('asking_detail_header', await fetchAsking(asking_id))
        dispatch('asking_detail_loading', { global: 'idle' })
      } catch (error) {
        dispatch('asking_detail_loading', { global: 'error', reason: err_to_msg(error, '加载失败') })
      }
    },

    async clickMoreAnswer() {
      // A further tap while a page is under way is ignored; otherwise the same page would be asked
      // for twice.
      if (requests.isAskingNext) return
      dispatch('asking_detail_loading', { comment: 'loading' })
      try {
        await requests.next(
          () => askAnswers(nextPage),
          answers => {
            nextPage += 1
            dispatch('asking_answers', answers)
            dispatch('asking_detail_loading', { comment: 'idle' })
          },
        )
      } catch {
        dispatch('asking_detail_loading', { comment: 'error' })
      }
    },

    async fetchRecommendData() {
      const { query } = context.req
      // Suggestions are optional: a failure leaves the store as it is and shows no error.
      // `asking_id` stands last so that no field of the route replaces it.
      const { data } = await fetchSimilarAskings({ ...query, asking_id }).catch(() => ({ data: undefined }))
      if (data) dispatch('asking_recommend', data)
      return data
    },

    async deleteComment({ cid }: { cid: Id }) {
      // Rejects if the server refuses, and then the answer stays in the list.
      await shared.deleteComment({ cid })
      change('asking_detail_delete_answer', { comment_id: cid })
    },
    async foldComment(folded: { cid: Id; status: 1 }) {
      await shared.foldComment(folded)
      change('asking_detail_delete_answer', { comment_id: folded.cid })
    },

    addMyAnswer: (answer: AskingAnswer) => change('asking_detail_add_my_answer', answer),

    /** The server took an answer, but did not send it back: what is new among the first ones comes to the top. */
    async findMyAnswer() {
      const { lst = [] } = (await askAnswers(0).catch(toast_error_handler)) ?? {}
      // Compared with the answers already shown, so that only unknown ones are added and counted.
      const fresh = lst.filter(({ id }) => !findAnswer(id))
      // Each one is put on top of the one before. For new answers A and B, B goes first and then
      // A, which keeps the server's order.
      for (const answer of fresh.toReversed()) change('asking_detail_add_my_answer', answer)
    },

    // `isFollowed` is the state before the tap: true stores `is_my_concern` 0 and returns false,
    // the new state.
    async submitConcern(isFollowed: boolean) {
      await followQuestion({
        topic_id: get('header')?.topicid ?? asking_id,
        is_sub: isFollowed ? 1 : 0,
        fr: 'asking_detail',
      })
      change('change_concern_stauts', { is_my_concern: isFollowed ? 0 : 1 })
      return !isFollowed
    },

    async invite(item: InvitedPerson) {
      await inviteToAnswer({ asking_id, uid: item.id })
      dispatch('single_invitation_list_add', { item })
    },

    listen: () =>
      hearAll(
        askingCommentLiked.hear(showLike),
        companyFollowChanged.hear(concern => dispatch('asking_detail_concern_company', concern)),
        askingActionChanged.hear(({ id, feeds_count, is_my_concern }: QuestionChange) => {
          const header = get('header')
          if (!header || !isSameId(header.id, id)) return
          if (feeds_count !== undefined) dispatch('asking_detail_count', feeds_count)
          // The reducer moves the number of followers by one at each dispatch, so news that
          // changes nothing must not reach it. Compared as booleans, since 1 and true mean the
          // same here.
          if (is_my_concern !== undefined && Boolean(is_my_concern) !== Boolean(header.is_my_concern))
            dispatch('change_concern_stauts', { is_my_concern })
        }),
        askingRepliesClosed.hear(news => {
          if (!isSameId(news.asking_id, asking_id)) return
          const exit = withComment(news)
          // Uses `change`, as replies written or deleted there alter the total that other cards
          // show. If the answer itself was deleted, `tellAnswer` no longer finds it and stays
          // silent.
          change('asking_detail_answer_update', exit)
          tellAnswer(exit.comment?.id)
        }),
      ),
  }
}

export type AskingDetailActions = ReturnType<typeof askingDetailActions>
