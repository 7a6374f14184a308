/*
 * Serves one comment row on the page of answers. Likes run through useRowLike and are broadcast,
 * so other rows showing the same comment follow; the requests for liking and deleting come from
 * the props, not from a store. A press to answer goes to the page's clickComment when there is
 * one, and otherwise opens the page of answers. After a deletion the post's comment count is
 * lowered first, and only then is the post broadcast with its new count.
 */
import { useBroadcast } from '@/core/events/useBroadcast'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { commentRoute } from '@/page/content/comment/commentRoute'
import { chooseFromGossipMenu } from '@/page/content/comment/gossipRow/chooseFromGossipMenu'
import type { GossipCommentLevel2ItemProps } from '@/page/content/comment/gossipRow/GossipCommentLevel2ItemProps'
import { gossipCardLike } from '@/page/content/comment/gossipRow/gossipCardLike'
import { gossipMenuFor } from '@/page/content/comment/gossipRow/gossipMenuFor'
import { guideToNickname } from '@/page/content/comment/gossipRow/guideToNickname'
import { openGossipReplies } from '@/page/content/comment/gossipRow/openGossipReplies'
import { shareGossipComment, shareUndisputed } from '@/page/content/comment/gossipRow/shareGossipComment'
import type { CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import { confirmCommentDelete } from '@/page/content/comment/row/parts/confirmCommentDelete'
import { useRowLike } from '@/page/content/comment/row/parts/useRowLike'
import { refuseGlance } from '@/page/content/comment/store/refuseGlance'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

declare module '@/core/page/PageContext' {
  interface PageContextValue {
    /** False where the member may only look at the circle of the post. */
    authority?: boolean
  }
}

/** What the reader can do to a comment on an anonymous post, or to an answer, on the page of its answers. */
export function useGossipReplyActions(props: GossipCommentLevel2ItemProps) {
  const { data, replyCnt = 0, gossip_card: post, gossip_ping_params, index = 0, clickComment } = props
  const context = usePageContext()
  // Absent counts as allowed: only an explicit false makes hasLimit refuse.
  const { react_id, authority = true } = context
  const query = useRoute(commentRoute)
  const isCompanyCircle = post?.gossip_category === 1
  const canShare = Boolean(props.showShareIcon) && !isBurnAfterReadGossip(post)

  // The request comes first: if it throws, neither the broadcast nor the nickname guide runs.
  // showLike and onLike stay inside this hook, and the rest is handed out as like.
  const { showLike, onLike, ...like } = useRowLike(data, async ({ liked, like_cnt }) => {
    const like = liked ? 1 : 0
    const reply = await props.fetchCommentLike({ context, u: data.u?.id, like, cid: data.id, index })
    gossipCardLike.send({ cid: data.id, liked: like, like_cnt })
    guideToNickname(react_id, reply)
  })
  // Takes over likes made on another row for the same comment. liked travels as 0 or 1 and is
  // turned back into a boolean here.
  useBroadcast(gossipCardLike, ({ cid, liked, like_cnt }) => {
    if (isSameId(cid, data.id)) showLike({ liked: Boolean(liked), like_cnt })
  })

  const hasLimit = () => refuseGlance(!authority)

  // extra is spread last; without it the page opens with no answer to point at and no keyboard
  // setting.
  const openGossipcommentlv2 = (extra: { keyboard?: 0 | 1; answer?: CommentRecord } = {}) =>
    openGossipReplies(context, {
      comment: data,
      post,
      isCompanyCircle,
      srcPingArgs: gossip_ping_params,
      type: query.type,
      ...extra,
    })

  const onClickComment = (extra: { area: number; keyboard?: 0 | 1 }) => {
    // Authorization is asked first, and hasLimit is not called once that has stopped the press.
    if (requestAuthorize('COMMENT', post, context) || hasLimit()) return
    // A given clickComment replaces opening the page. Otherwise an explicit keyboard value is
    // kept, even 0; without one the input opens only if from_notice is 1.
    if (clickComment) clickComment(extra)
    else openGossipcommentlv2({ keyboard: extra.keyboard ?? (query.from_notice === 1 ? 1 : 0) })
  }

  const onLikeComment = () => {
    if (!requestAuthorize('LIKE', post, context)) onLike()
  }

  const sharedFrom = (from: string) => ({ post, pingParam: { from, ...gossip_ping_params } })

  const handleDelete = () =>
    confirmCommentDelete(replyCnt > 0, async () => {
      try {
        await props.deleteComment({ context, cids: data.id })
      } catch {
        // The page has told why.
        return
      }
      // Without a post there is no count to lower and nothing to broadcast.
      if (!post) return
      const { cmts = 0 } = post
      // Takes off one for the comment itself and n more: cmts 10 with n 3 leaves 6. With cmts 2
      // and n 3 the sum is -2, so the count stops at 0. An absent n or cmts counts as 0.
      changeRecord(post, () => (post.cmts = Math.max(0, cmts - 1 - (data.n ?? 0))))
      GossipActions.sendGossipFeedActionChangedBroadcast({ data: post })
    })

  return {
    canShare,
    itemsFor: (comment: CommentRecord) => gossipMenuFor(comment, { post, isCompanyCircle, canShare }),
    like,
    onClickComment,
    onClickCommentReply: () => onClickComment({ keyboard: 1, area: 1 }),
    onClickCommentLv2: (answer: CommentRecord) => openGossipcommentlv2({ answer }),
    onClickCommentLv2More: () => openGossipcommentlv2(),
    openGossipcommentlv2,
    onLikeComment,
    onShare: () => shareUndisputed(context, data, sharedFrom('cmt_share_icon')),

    /** Who hides behind a nickname has a profile that the page opens. */
    openContact() {
      // webcid is tested before uid, so an author with both opens as a company. An author with
      // neither, or a comment without u, goes to clickHeaderIcon.
      const { encode_ktid: uid, webcid, trackable_token } = data.u ?? {}
      if (webcid) openCompany({ webcid, from: 'gossipdetail_comment' })
      else if (uid) open_contact_detail({ uid, trackable_token, query: { from: 'feeddetail_comment' } })
      else props.clickHeaderIcon?.()
    },

    _pressCmtCallback: (item: CommentMenuItem) =>
      chooseFromGossipMenu(context, item, data, {
        hasLimit,
        post,
        askUnwill: props.fetchCommentUnwill,
        isCompanyCircle,
        // No keyboard value is given, so where clickComment is absent, from_notice decides whether
        // the input opens.
        reply: () => onClickComment({ area: 3 }),
        share: () => shareGossipComment(context, data, sharedFrom('cmt_share')),
        delete: handleDelete,
      }),
  }
}
