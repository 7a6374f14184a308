/*
 * Gives the page of all comments its handlers for one comment and the answers under it, with
 * lv1Store supplying the header, the input, the requests and the tracking fields. Most handlers
 * take the record that was pressed and compare it with data to tell the comment from an answer, so
 * the caller must pass data itself, not a copy. Replying from the menu runs through the same
 * function as a direct press, including its limit check and events. A deletion is broadcast once
 * the store has finished it.
 */
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { chooseFromGossipMenu } from '@/page/content/comment/gossipRow/chooseFromGossipMenu'
import { gossipMenuFor } from '@/page/content/comment/gossipRow/gossipMenuFor'
import { guideToNickname } from '@/page/content/comment/gossipRow/guideToNickname'
import { openGossipCommentAuthor } from '@/page/content/comment/gossipRow/openGossipCommentAuthor'
import { openGossipReplies } from '@/page/content/comment/gossipRow/openGossipReplies'
import { shareUndisputed } from '@/page/content/comment/gossipRow/shareGossipComment'
import { tellGossipCommentDeleted } from '@/page/content/comment/gossipRow/tellGossipCommentDeleted'
import type { CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import { confirmCommentDelete } from '@/page/content/comment/row/parts/confirmCommentDelete'
import { replyTarget } from '@/page/content/comment/row/parts/replyTarget'
import { useLikeRequest } from '@/page/content/comment/row/parts/useLikeRequest'
import type { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import { hasLimit } from '@/page/content/comment/store/refuseGlance'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

/** What the reader can do to a comment, or to an answer under it, on the page of all comments on an anonymous post. */
export function useGossipPanelActions(data: CommentRecord, lv1Store: GossipCommentLv1Store) {
  const context = usePageContext()
  const { react_id } = context
  const requestLike = useLikeRequest()
  const { gossip: post } = lv1Store.headerData
  // The header may have failed: the post is known by its id all the same.
  const { gid } = lv1Store
  // srcPingArgs is spread last and may replace page_belong. The line below reads the merged value,
  // so the from given to the author's page matches what the events report.
  const trackParams = { page_belong: lv1Store.page_belong, ...lv1Store.srcPingArgs }
  const { page_belong: from } = trackParams
  const isCompanyCircle = post?.gossip_category === 1
  const canShare = !isBurnAfterReadGossip(post)
  const aboutPost = { content_id: gid, content_type: 'gossip' }

  const _hasPermission = () => !hasLimit(lv1Store.headerData)

  // Levels are told apart by id here, not by object, and trackParams wins over fields of the same
  // name.
  const traceClick = (fields: object, { id: comment_id } = data) =>
    trackEvent('gossip_comment_panel.comment.click', {
      comment_id,
      comment_level: comment_id === data.id ? 1 : 2,
      ...fields,
      ...trackParams,
    })

  const onReplyPress = (comment: CommentRecord) => {
    // replyTarget gets an answer only when the target is not data; for the comment itself the
    // second argument is undefined.
    lv1Store.setReplyData(replyTarget(data, comment === data ? undefined : comment))
    lv1Store.openKeyboardPanel('text')
  }

  /** Answers the comment. Of a text that is cut, `open` shows all. */
  const answer = (area: number, comment: CommentRecord, open?: () => void) => {
    // Checked before the events, so a refused press leaves no click event.
    if (!_hasPermission()) return
    if (comment !== data) {
      trackEvent('gossip_detail.secondary_comment.comment.click', {
        comment_id: comment.id,
        ...aboutPost,
        ...trackParams,
      })
    }
    traceClick({ area }, comment)
    if (open) open()
    else onReplyPress(comment)
  }

  const _onPressLike = async (comment: CommentRecord) => {
    if (requestAuthorize('LIKE', post, context)) return
    // Sent before the request, while mylike still holds the old state: a comment already liked is
    // reported as unlike, even if the request then fails.
    trackEvent('gossip_detail_likecomment', {
      rn: 1,
      gossip_extra: comment.mylike ? 'unlike' : 'like',
      comment_id: comment.id,
      gid,
      comment_level: comment === data ? 1 : 2,
      ...trackParams,
    })
    await requestLike(async () => {
      // The request asks for the opposite of the present state: mylike 1 sends 0, while 0 or an
      // absent value sends 1.
      const reply = await lv1Store.likeComment({ cid: comment.id, like: comment.mylike ? 0 : 1 })
      guideToNickname(react_id, reply)
    })
  }

  const _onSharePress = (comment: CommentRecord, { from }: { from: string }) =>
    shareUndisputed(context, comment, { post, pingParam: { from, ...trackParams } })

  const _handleDelete = (comment: CommentRecord) => {
    const reply = comment === data ? undefined : comment
    confirmCommentDelete(!reply && Boolean(data.cmt?.length), async () => {
      try {
        // A failure here jumps to the catch, so other lists are not told of a deletion that did
        // not happen.
        await lv1Store.deleteComment({ cids: data.id }, reply)
        // gid comes from the store, not from the post, so the news can go out even when the header
        // is missing.
        tellGossipCommentDeleted(gid, data, reply)
      } catch {
        // The store has told why.
      }
    })
  }

  return {
    canShare,
    itemsFor: (comment: CommentRecord) => gossipMenuFor(comment, { post, isCompanyCircle, canShare }),
    openContact: (comment: CommentRecord) => openGossipCommentAuthor(comment, { react_id, gid, post, from }),
    answer,
    _onPressLike,
    _onSharePress,

    _longPressCallback: (item: CommentMenuItem, comment: CommentRecord) =>
      chooseFromGossipMenu(context, item, comment, {
        // The menu asks whether a limit applies, so the permission is turned round.
        hasLimit: () => !_hasPermission(),
        post,
        isCompanyCircle,
        trackParams,
        reply: () => answer(3, comment),
        share: () => _onSharePress(comment, { from: 'cmt_share' }),
        delete: () => _handleDelete(comment),
      }),

    onCommentLv2MorePress() {
      trackEvent('gossip_detail.secondary_comment.view_all.click', {
        comment_id: data.id,
        ...aboutPost,
        ...trackParams,
      })
      const { commentUserNames, srcPingArgs } = lv1Store
      openGossipReplies(context, { comment: data, post, commentUserNames, srcPingArgs, isCompanyCircle })
    },
  }
}
