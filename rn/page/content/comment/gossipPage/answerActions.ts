import { toast } from '@/core/message/toast'
import { toast_error_handler, toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { createAction } from '@/core/store/createReducer'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import {
  delGossipCmtApi,
  fetchGossipAnswersApi,
  likeGossipCmtApi,
  unwillGossipCmtApi,
} from '@/page/content/comment/api/detailCommentApi'
import type { Answers } from '@/page/content/comment/gossipPage/Answers'
import type { AnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import type { AnswersLoading } from '@/page/content/comment/gossipPage/answersSlice'
import type { GossipCommentLike } from '@/page/content/comment/gossipRow/GossipCommentLevel2ItemProps'
import { gossipReplyChanged } from '@/page/content/comment/store/commentBroadcasts'
import { askWithLikes, gossipCommentLiked, type Liked } from '@/page/content/comment/store/commentLikes'
import { showLocalPicture } from '@/page/content/comment/store/commentSent'
import { addCmtApi } from '@/page/content/gossip/api/gossipRequests'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface NewAnswer extends CommentSendInput {
  /** The comment or the answer that it is for. */
  cid: CommentRecord['id']
  [field: string]: unknown
}

/** What the page of answers asks of the server, and what its store makes of it. */
export function answerActions({ store, react_id }: PageContextValue, { gid, cid: lv1_cid }: AnswersRoute) {
  const dispatch = (type: string, payload: unknown) => store?.dispatch(createAction(type)(payload))
  const changeLoading = (loading: Partial<AnswersLoading>) => dispatch('comment_level2_loading', loading)
  const current = (): Answers | null | undefined => store?.getState().gossip_comment_level2.get('data')

  async function askPage(page: number): Promise<Answers> {
    const counted = current()?.n
    const ask = () => fetchGossipAnswersApi({ gid, cid: lv1_cid, page })
    const { lst = [], more, src_comment: head, ...reply } = await askWithLikes(gossipCommentLiked, ask)
    // What came or went while a later page was on its way is not in its number.
    if (current()?.n !== counted) reply.n = current()?.n
    // Who deletes it is told that its answers go with it.
    const src_comment = head && { ...head, n: reply.n ?? head.n }
    // After an empty page the next would be empty too.
    return { ...reply, src_comment, lst, page, more: lst.length > 0 && more, isAmbiguity: reply.ambiguity_count }
  }

  /** The server took a like, or took it back: from this page, or from another. */
  function showLike({ cid, like }: Liked) {
    const { src_comment, lst = [] } = current() ?? {}
    for (const { id, mylike = 0 } of src_comment ? [src_comment, ...lst] : lst) {
      if (isSameId(id, cid) && mylike !== like) dispatch('gossip_detail_lv2_change_like', { cid: id, liked: like })
    }
  }

  return {
    /** Under which names the member may answer. */
    setUserNames: (names: readonly CommentUserName[]) => dispatch('gossip_detail_comment_level2_usernames', names),
    chooseUserName: (name: CommentUserName) => dispatch('gossip_detail_comment_usernames_change', name),

    async loadData(page: number) {
      const part = page === 0 ? 'global' : 'comment'
      changeLoading({ [part]: 'loading' })
      try {
        const answers = await askPage(page)
        dispatch('comment_level2_loadData', answers)
        changeLoading({ [part]: 'idle' })
        return answers
      } catch (error) {
        changeLoading({ [part]: 'error', reason: err_to_msg(error, '加载失败') })
        throw error
      }
    },

    async sendComment({ cid, ...answer }: NewAnswer) {
      const reply = await addCmtApi({ ...answer, cid, lv1_cid, reply_to: cid })
      const { comment } = reply
      if (comment) {
        showLocalPicture(comment, answer)
        dispatch('gossip_detail_comment_level2_publish', { comment })
      }
      return reply
    },

    /** Finds what is new among the first answers. Those that are loaded stay. */
    async refresh() {
      const { page, more } = current() ?? {}
      const answers = await askPage(0).catch(toast_error_handler)
      if (answers) dispatch('comment_level2_loadData', { ...answers, page, more })
    },

    showLike,

    async fetchCommentLike({ cid, like }: GossipCommentLike, extra: { comment_level: 1 | 2 }) {
      const reply = await likeGossipCmtApi({ cid, like }).catch(toast_error_handler_with_throw)
      showLike({ cid, like })
      gossipCommentLiked.send({ cid, like })
      logV2(react_id, 'gossip_detail_likecomment', {
        rn: 1,
        gossip_extra: like ? 'like' : 'unlike',
        comment_id: cid,
        gid,
        page_belong: 'gossip_comment_level2',
        ...extra,
      })
      return reply
    },

    /** The member thinks little of a comment or, with `cancel`, takes that back. */
    async fetchCommentUnwill(unwill: Parameters<typeof unwillGossipCmtApi>[0]) {
      const reply = await unwillGossipCmtApi(unwill)
      dispatch('gossip_detail_lv2_change_unwill', unwill)
      return reply
    },

    /** Answers 1 when the comment itself went, with all its answers. */
    async deleteComment({ cids }: { cids: CommentRecord['id'] }) {
      try {
        await delGossipCmtApi({ cids, gid })
      } catch (error) {
        toast_error_handler(error)
        throw error
      }
      dispatch('gossip_detail_comment_level2_delete_cmt', { cid: cids })
      toast('删除成功')
      if (isSameId(cids, lv1_cid)) return 1
      if (gid) gossipReplyChanged.send({ gid, type: 2, cid_lv1: lv1_cid, cid_lv2: cids })
      return 0
    },
  }
}
