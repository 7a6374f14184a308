/*
 * Gathers the taps on a comment under a post, and on the answers under it, into one set of actions
 * bound to the row's comment. An action given an `answer` works on that answer, and without one on
 * the comment itself. Requests go through the list's store, the reply input through `detailStore`,
 * and the tracked taps are recorded before anything else happens. The long-press menu leads back
 * into the same reply, share and delete functions, so both ways behave alike.
 */
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { openCommentReplies } from '@/page/content/comment/row/openCommentReplies'
import { chooseFromMenu } from '@/page/content/comment/row/parts/chooseFromMenu'
import type { CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import { confirmCommentDelete } from '@/page/content/comment/row/parts/confirmCommentDelete'
import { openCommentAuthor } from '@/page/content/comment/row/parts/openCommentAuthor'
import { replyTarget } from '@/page/content/comment/row/parts/replyTarget'
import { shareComment } from '@/page/content/comment/row/parts/shareComment'
import { unwillComment } from '@/page/content/comment/row/parts/unwillComment'
import { useLikeRequest } from '@/page/content/comment/row/parts/useLikeRequest'
import type { CommentHost } from '@/page/content/comment/store/CommentHost'
import { tellCommentDeleted } from '@/page/content/comment/store/commentNews'
import type { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { CommentClickArea } from '@/page/record/feed/feedEvents'

export interface FeedCommentItemProps {
  data: CommentRecord
  /** The row stands in the folded part of the page. */
  isFoldedComment?: boolean
  detailStore: CommentHost & { feed: FeedItem }
  commentStore: FeedDetailCommentStore
}

interface Props extends Omit<FeedCommentItemProps, 'commentStore'> {
  /** The list that the row stands in. */
  commentStore: {
    /**
     * `like` is the state wanted: 1 gives a like, 0 takes it back.
     */
    likeComment: (liked: { cid: CommentRecord['id']; like: number }) => Promise<unknown>
    /**
     * `cids` names the row's comment even when it is an answer that goes; the answer then comes as
     * the second argument.
     */
    deleteComment: (
      row: { cids: CommentRecord['id']; isFoldedComment?: boolean },
      answer?: CommentRecord,
    ) => Promise<unknown>
  }
  /** Names the page in the records of taps. */
  page_belong?: string
  /** The server took a like, or took one back. */
  onLiked?: (wasLiked: boolean, isAnswer: boolean) => void
  onDeleted?: () => void
  openReplies?: typeof openCommentReplies
}

/** What the reader can do to a comment under a post, or to an answer under it. */
export function useFeedCommentActions(props: Props) {
  const { data, isFoldedComment, detailStore, commentStore, page_belong = 'main_feed_list' } = props
  const { openReplies = openCommentReplies } = props
  const context = usePageContext()
  const { react_id } = context
  const requestLike = useLikeRequest()
  const { feed } = detailStore

  // Level 1 is the row's comment, level 2 an answer. Without a second argument the record is about
  // the row's comment.
  const traceClick = (clickarea: number, { id: cmtid, likes: likenum } = data) =>
    logV2('', 'feed_feeddetails_comments_click', {
      fid: feed.id,
      cmtid,
      likenum,
      rn: 1,
      comment_level: cmtid === data.id ? 1 : 2,
      page_belong,
      clickarea,
    })

  /** Aims the page's input at the comment, or at an answer under it. Of a text that is cut, `open` shows all. */
  const reply = (clickarea: number, answer?: CommentRecord, open?: () => void) => {
    // Recorded before `open` is looked at, so a tap that merely unfolds a cut text counts too.
    traceClick(clickarea, answer)
    if (open) return open()
    detailStore.setReplyData(replyTarget(data, answer))
    detailStore.openKeyboardPanel('text')
  }

  const like = (answer?: CommentRecord) => {
    const liked = answer ?? data
    // Read before the request, as the record may have changed by the time `onLiked` is told.
    const wasLiked = Boolean(liked.mylike)
    // Stands outside `requestLike`: a tap that is dropped because another like is still under way
    // is recorded all the same.
    traceClick(wasLiked ? CommentClickArea.unlike : CommentClickArea.like, answer)
    return requestLike(async () => {
      await commentStore.likeComment({ cid: liked.id, like: wasLiked ? 0 : 1 })
      props.onLiked?.(wasLiked, Boolean(answer))
    })
  }

  const share = (fr: string, answer?: CommentRecord) => shareComment(answer ?? data, { react_id, fr })

  // The warning about lost answers is for a comment that has some; deleting an answer gets the
  // plain question.
  const handleDelete = (answer?: CommentRecord) =>
    confirmCommentDelete(!answer && Boolean(data.cmt?.length), async () => {
      try {
        await commentStore.deleteComment({ cids: data.id, isFoldedComment }, answer)
      } catch {
        // The store has told why.
        return
      }
      // Reached only once the store has deleted. After a failure neither the row's owner nor the
      // other listeners hear of it.
      props.onDeleted?.()
      tellCommentDeleted(feed.id, data, answer)
    })

  const choose = (item: CommentMenuItem, answer?: CommentRecord) =>
    chooseFromMenu(context, item, answer ?? data, {
      reply: () => reply(CommentClickArea.long_press_comment_reply, answer),
      share: () => share('cmt_share', answer),
      delete: () => handleDelete(answer),
      // Only a comment passes the post's id. Without it `unwillComment` does not announce that the
      // comment sinks, so an answer keeps its place.
      unwill: () => void unwillComment(answer ?? data, { fid: answer ? undefined : feed.id }),
    })

  return {
    reply,
    like,
    share,
    choose,
    openContact: (comment = data) => openCommentAuthor(comment, { react_id, fid: feed.id }),
    openLv2CommentPage(answer?: CommentRecord) {
      // The answer is not handed on, so even a tap on an answer is recorded with the comment's id
      // and level 1; `clickarea` tells the two apart.
      traceClick(answer ? CommentClickArea.comment_lv2 : CommentClickArea.comment_lv2_more)
      const { srcPingArgs } = detailStore
      openReplies(context, { comment: data, feed, answer, isFoldedComment, srcPingArgs })
    },
  }
}
