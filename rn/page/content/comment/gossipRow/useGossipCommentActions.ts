/*
 * Gathers the handlers for one comment row on a post's page, and for the answers under it, into a
 * single object. The header and the input belong to detailStore, while liking and deleting go
 * through commentStore. A handler called without an answer acts on data itself; with one it acts
 * on that answer, and data stays its parent. Choices from the menu end in the same reply, share
 * and delete handlers, and a deletion is told to other lists only after the store has succeeded.
 */
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { requestCommentEggLikePlay } from '@/page/content/comment/egg/requestCommentEggLikePlay'
import { chooseFromGossipMenu } from '@/page/content/comment/gossipRow/chooseFromGossipMenu'
import { gossipMenuFor } from '@/page/content/comment/gossipRow/gossipMenuFor'
import { guideToNickname } from '@/page/content/comment/gossipRow/guideToNickname'
import { openGossipCommentAuthor } from '@/page/content/comment/gossipRow/openGossipCommentAuthor'
import { openGossipReplies } from '@/page/content/comment/gossipRow/openGossipReplies'
import { shareGossipComment } from '@/page/content/comment/gossipRow/shareGossipComment'
import { tellGossipCommentDeleted } from '@/page/content/comment/gossipRow/tellGossipCommentDeleted'
import type { CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import { confirmCommentDelete } from '@/page/content/comment/row/parts/confirmCommentDelete'
import { replyTarget } from '@/page/content/comment/row/parts/replyTarget'
import { useLikeRequest } from '@/page/content/comment/row/parts/useLikeRequest'
import type { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { hasLimit } from '@/page/content/comment/store/refuseGlance'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

const route = record({ gid: text, id: text })

export interface GossipCommentItemProps {
  data: CommentRecord
  /** The post stands in a company's circle. */
  isCompanyCircle?: boolean
  /** The row stands in the folded part of the page. */
  isFoldedComment?: boolean
  detailStore: GossipCommentingStore
  commentStore: GossipDetailCommentStore
}

/**
 * Typed as unknown so that includes accepts whatever type the store holds.
 */
const scoringPages: unknown[] = ['scoring_object_detail', 'scoring_subject_detail']

/** What the reader can do to a comment on an anonymous post, or to an answer under it, on the post's own page. */
export function useGossipCommentActions(props: GossipCommentItemProps) {
  const { data, isCompanyCircle, isFoldedComment, detailStore, commentStore } = props
  const context = usePageContext()
  const { react_id } = context
  const opened = useRoute(route)
  const requestLike = useLikeRequest()
  const { gossip: post } = detailStore.headerData
  // Sharing needs a post that does not burn after reading and a page that is not one of the
  // scoring ones; itemsFor hands the same result to the menu.
  const canShare = !isBurnAfterReadGossip(post) && !scoringPages.includes(detailStore.type)

  // The level comes from object identity, so pass data itself, not a copy, to get level 1. The
  // fields come last and win over those set here.
  const traceClick = (fields: object, comment = data) =>
    logV2(react_id, 'gossip_detail_comment_item_click', {
      rn: 1,
      gid: post?.id,
      comment_id: comment.id,
      comment_level: comment === data ? 1 : 2,
      ...fields,
    })

  /** Aims the page's input at the comment, or at an answer under it, and opens it. */
  const answerTo = (answer?: CommentRecord) => {
    // The second argument is the parent comment only when an answer is the target; otherwise it is
    // undefined.
    detailStore.setReplyData(replyTarget(data, answer), answer && data)
    detailStore.openKeyboardPanel('text')
  }

  const _onCommentTextPress = (open?: () => void) => {
    traceClick({ area: 2 })
    if (open) open()
    else answerTo()
  }

  const _onCommentReplyPress = ({ area }: { area: number }) => {
    traceClick({ area })
    answerTo()
  }

  // A limited member is turned back before any event is sent. The menu passes isFromMenu because
  // it has already sent its own click event.
  const _onCommentLv2Press = (
    extra: { area: number },
    answer: CommentRecord,
    isFromMenu = false,
    open?: () => void,
  ) => {
    if (hasLimit(detailStore.headerData)) return
    logV2('', 'gossip_detail.secondary_comment.comment.click', {
      content_id: post?.id,
      comment_id: answer.id,
      content_type: 'gossip',
    })
    if (!isFromMenu) traceClick({ page_belong: 'gossip_detail_pages', ...extra }, answer)
    if (open) open()
    else answerTo(answer)
  }

  const _onLikePress = async (answer?: CommentRecord) => {
    if (requestAuthorize('LIKE', post, context)) return
    const liked = answer ?? data
    await requestLike(async () => {
      // Read before the request, since the egg and the ping below need the state from before the
      // press, even if the store has changed mylike by then.
      const wasLiked = Boolean(liked.mylike)
      const reply = await commentStore.likeComment({ cid: liked.id, like: wasLiked ? 0 : 1 })
      // The egg gets the parent comment even when an answer was liked; the last flag tells the two
      // apart.
      requestCommentEggLikePlay(commentStore.eggPlayback, data, wasLiked, Boolean(answer))
      logV2(react_id, 'gossip_detail_likecomment', {
        rn: 1,
        gossip_extra: wasLiked ? 'unlike' : 'like',
        comment_id: liked.id,
        gid: opened.gid || opened.id,
        page_belong: 'gossip_detail_page',
        comment_level: answer ? 2 : 1,
      })
      guideToNickname(react_id, reply)
    })
  }

  const _onSharePress = (from: string, answer?: CommentRecord) => {
    if (isBurnAfterReadGossip(post)) return
    // srcPingArgs comes last, so a from or page_belong in it replaces the value set here.
    const pingParam = { from, page_belong: 'gossip_detail', ...detailStore.srcPingArgs }
    shareGossipComment(context, answer ?? data, { post, pingParam })
  }

  // The first argument is true only when the comment itself is to go and has loaded answers;
  // deleting a single answer gives false.
  const handleDelete = (answer?: CommentRecord) =>
    confirmCommentDelete(!answer && Boolean(data.cmt?.length), async () => {
      try {
        // cids holds the parent's id in both cases; the second argument singles out the answer.
        await commentStore.deleteComment({ cids: data.id, gid: post?.id, isFoldedComment }, answer)
      } catch {
        // The store has told why.
        return
      }
      // Reached only after success, because the catch returns.
      toast('删除成功')
      tellGossipCommentDeleted(post?.id, data, answer)
    })

  const replyFromMenu = (answer?: CommentRecord) => {
    if (!answer) return _onCommentReplyPress({ area: 3 })
    // The click is recorded here with the menu's area 3; the true below keeps _onCommentLv2Press
    // from sending a second click event for the same choice.
    traceClick({ area: 3 }, answer)
    _onCommentLv2Press({ area: 2 }, answer, true)
  }

  return {
    canShare,
    itemsFor: (comment: CommentRecord) => gossipMenuFor(comment, { post, isCompanyCircle, canShare }),
    _onUserInfoPress: (comment = data) => openGossipCommentAuthor(comment, { react_id, post }),
    _onCommentTextPress,
    _onCommentReplyPress,
    _onCommentLv2Press,
    _onLikePress,
    _onSharePress,
    handleDelete,

    _pressCmtCallback: (item: CommentMenuItem, answer?: CommentRecord) =>
      chooseFromGossipMenu(context, item, answer ?? data, {
        // A function, so the header is read when the menu asks, not when the handlers are made.
        hasLimit: () => hasLimit(detailStore.headerData),
        post,
        isCompanyCircle,
        reply: () => replyFromMenu(answer),
        share: () => _onSharePress('cmt_share', answer),
        delete: () => handleDelete(answer),
      }),

    _onCommentLv2MorePress() {
      traceClick({ area: 4 })
      const { commentUserNames, srcPingArgs, type } = detailStore
      openGossipReplies(context, {
        comment: data,
        post,
        commentUserNames,
        srcPingArgs,
        type,
        isCompanyCircle,
        isFoldedComment,
      })
    },
  }
}
