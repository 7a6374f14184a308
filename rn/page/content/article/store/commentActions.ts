import { readRoute } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import { toast_error_handler, toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { articleStore } from '@/page/content/article/store/articleStore'
import { type CommentData, furtherComments } from '@/page/content/comment/articleReducers/CommentData'
import type { CommentNews, ReplyNews } from '@/page/content/comment/articleReducers/commentDataChanges'
import { loadArticleUserNames } from '@/page/content/comment/loadUserNames'
import { askWithLikes, feedCommentLiked, type Liked } from '@/page/content/comment/store/commentLikes'
import { tellCommentDeleted } from '@/page/content/comment/store/commentNews'
import { CommentUserNameType } from '@/page/content/comment/userNames'
import {
  addCmtApi,
  commentFieldsOf,
  delCmtApi,
  fetchDetailCommentsApi,
  likeCmtApi,
} from '@/page/post/actions/commentApi'
import { type CommentRecord, toldComment } from '@/page/record/comment/CommentRecord'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'

const route = record({ fid: text })

type Id = CommentRecord['id']

/** What happens to the comments on an article, here and on other pages. */
export function commentActions(context: PageContextValue) {
  const { get, dispatch } = articleStore(context)
  const { fid } = readRoute(context.req, route)
  const { u: uid } = context.auth_info
  /** News of a comment that is gone comes more than once, and a late page may still bring it. */
  const gone = new Set<string>()

  const listed = (cid: Id) => {
    const { lst = [], hot_lst = [] } = get('comment_data') ?? {}
    return [...lst, ...hot_lst].find(({ id }) => isSameId(id, cid))
  }

  const askComments = (page?: number) =>
    askWithLikes(feedCommentLiked, () => fetchDetailCommentsApi({ fid, page: page || undefined }))

  /** Without a number the first page. */
  async function loadAllComments(page?: number) {
    if (!fid) return
    const counted = get('comment_data')?.n
    dispatch('headline_detail_load_more', { status: 'loading' })
    try {
      const { lst = [], ...reply }: CommentData = await askComments(page).then(readAs(furtherComments))
      const n = get('comment_data')?.n
      dispatch('feed_detail_comment_list', {
        ...reply,
        page: reply.page ?? page ?? 0,
        lst: lst.filter(({ id }) => !gone.has(String(id))),
        // What came or went meanwhile is not in its number.
        n: n === counted ? (reply.n ?? n) : n,
        // After an empty page the next would be empty too.
        more: page && lst.length === 0 ? 0 : reply.more,
      })
      dispatch('headline_detail_load_more', { status: 'idle' })
    } catch {
      dispatch('headline_detail_load_more', { status: 'error' })
    }
  }

  /** From here, or told by another page: it counts once. */
  function addMine(comment: CommentRecord) {
    if (gone.has(String(comment.id)) || listed(comment.id)) return
    const hadList = get('comment_data') !== undefined
    dispatch('feed_detail_add_my_comment', comment)
    if (hadList) dispatch('change_comment_cnt', 1)
  }

  /** The server took a like, or took it back: from this page, or from another. */
  function showLike({ cid, like }: Liked, idx = -1) {
    const top = get('data')?.comments?.lst?.find(({ id }) => isSameId(id, cid))
    if (top && (top.mylike ?? 0) !== like) dispatch('headline_detail_likeCmt', { cid, mylike: like })
    const comment = listed(cid)
    if (comment && (comment.mylike ?? 0) !== like) dispatch('feed_detail_lv1_change_like', { idx, liked: like, cid })
  }

  /** With all its answers. */
  function removeComment(comment: Pick<CommentRecord, 'id' | 'n'>) {
    const { id: cid, n = 0 } = comment
    if (gone.has(String(cid))) return
    gone.add(String(cid))
    const isListed = get('comment_data')?.lst?.some(({ id }) => isSameId(id, cid))
    if (isListed) dispatch('feed_detail_comment_lv1_update', { comment, state: 1 })
    else dispatch('change_comment_cnt', -1 - n)
    dispatch('feed_detail_delete_comment', { comment_id: cid })
    dispatch('headline_detail_comment_changed', { action: 'delete', data: { cid } })
  }

  return {
    loadAllComments,
    addMine,
    showLike,

    addComment: ({ text, pic_ids, at_user_info }: CommentSendInput) =>
      addCmtApi({
        ...{
          ...commentFieldsOf(context.req),
          fid,
          uid,
          text,
          pic_ids,
          auto_spread: 1,
          at_user_info,
          source: 'headline',
        },
        // The member's own feed shows it too.
        username_type: CommentUserNameType.realName,
      }),

    /** The server took a comment without sending it back: it stands among the first. */
    async findMine() {
      if (!get('comment_data')) return loadAllComments()
      const { lst = [] } = await askComments().catch(() => ({}) as CommentData)
      const data = lst.find(({ id, u }) => isSameId(u?.id, uid) && !listed(id))
      if (data) dispatch('headline_detail_comment_changed', { action: 'add', data })
    },

    async likeComment(cid: Id, like: number, idx: number) {
      await likeCmtApi({ cid, like }).catch(toast_error_handler_with_throw)
      showLike({ cid, like }, idx)
      feedCommentLiked.send({ cid, like })
    },

    async delComment(cid: Id) {
      try {
        await delCmtApi({ cids: cid, uid })
      } catch (error) {
        toast_error_handler(error)
        return false
      }
      const comment = listed(cid) ?? get('data')?.comments?.lst?.find(({ id }) => isSameId(id, cid)) ?? { id: cid }
      removeComment(comment)
      toast('删除成功')
      tellCommentDeleted(fid, comment)
      return true
    },

    async loadUserNames() {
      const comment_usernames = await loadArticleUserNames()
      if (comment_usernames.length > 0) dispatch('headline_detail_comment_usernames', { comment_usernames })
    },

    /** A page with all answers to a comment has closed, or the comment has changed elsewhere. */
    updateCommentLv1(news: CommentNews) {
      const comment = toldComment(news.comment)
      if (!comment) return
      if (Number(news.state) === 1) return removeComment(comment)
      dispatch('feed_detail_comment_lv1_update', news)
      const { id: cid, likes, mylike } = comment
      dispatch('headline_detail_comment_changed', { action: 'like', data: { cid, likes, mylike } })
    },
    updateCommentLv2: (news: ReplyNews) => dispatch('feed_detail_comment_lv2_update', { ...news }),
  }
}

export type CommentActions = ReturnType<typeof commentActions>
