/*
 * Binds a comment row on the page of all comments to that page's store. The view reports a press
 * with the comment it hit, the row's own or an answer, and the row's own is turned into undefined
 * before it reaches the shared actions. One store serves them as detail store and as comment
 * store.
 */
import { observer } from 'mobx-react-lite'
import { plainReq } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CommentItemView, type CommentPress } from '@/page/content/comment/row/CommentItemView'
import { openRepliesByVersion } from '@/page/content/comment/row/openCommentReplies'
import { buildModalOptions } from '@/page/content/comment/row/parts/commentMenu'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'
import { useFeedCommentActions } from '@/page/content/comment/row/useFeedCommentActions'
import type { CommentLv1Store } from '@/page/content/comment/store/CommentLv1Store'
import { shouldKeepLongPressDataOnClose } from '@/page/post/video/shouldKeepLongPressDataOnClose'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { CommentClickArea } from '@/page/record/feed/feedEvents'

interface Props {
  data: CommentRecord
  lv1Store: CommentLv1Store
}

/** A comment on the page of all comments. */
export const CommentLevel1Item = observer(function CommentLevel1Item({ data, lv1Store }: Props) {
  const { req } = usePageContext()
  const { canShareImg, feed } = lv1Store
  const actions = useFeedCommentActions({
    data,
    detailStore: lv1Store,
    commentStore: lv1Store,
    page_belong: 'comment_level1_page',
    openReplies: openRepliesByVersion,
  })
  const openAll = useTapOnce(() => actions.openLv2CommentPage())
  // Compares by identity, so the view has to hand back the very object it got as data. A copy with
  // the same id would count as an answer.
  const answerOf = (comment: CommentRecord) => (comment === data ? undefined : comment)
  // Makes a handler for one click area: the text and the reply icon start the same reply and
  // differ only in the area passed on.
  const replyTo =
    (area: number): CommentPress =>
    comment =>
      actions.reply(area, answerOf(comment))
  const { openMenu, menu } = useCommentMenu({
    feed,
    itemsFor: comment => buildModalOptions(comment, canShareImg),
    choose: (item, comment) => actions.choose(item, answerOf(comment)),
    choosesAtOnce: shouldKeepLongPressDataOnClose(plainReq(req)),
  })
  // At the end of reading the store gets two places: the row's in commentList, looked up at that
  // moment, and the answer's, or -1 for the comment itself. The second answer of the fifth row
  // gives 4 and 1.
  return (
    <CommentItemView
      type="lv1"
      data={data}
      feed={feed}
      canShare={canShareImg}
      onCommentTextPress={replyTo(CommentClickArea.comment_text)}
      onReplyPress={replyTo(CommentClickArea.comment_reply)}
      onLikePress={comment => void actions.like(answerOf(comment))}
      onSharePress={(comment, { from }) => actions.share(from, answerOf(comment))}
      onLongPress={openMenu}
      onCommentLv2MorePress={openAll}
      onReadFinish={(_comment, _isLv2, index) =>
        lv1Store.setCommentUnreadSign(lv1Store.commentList.indexOf(data), index)
      }
    >
      {menu}
    </CommentItemView>
  )
})
