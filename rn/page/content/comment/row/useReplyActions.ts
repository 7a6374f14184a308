/*
 * Serves the page of all answers, where the same actions fit the source comment at its head and
 * each answer below. `isSource` tells them apart, and on it depend whom the input answers, what a
 * deletion warns of, and whether a dislike can sink the comment. Requests go through `lv2Store`,
 * and the menu reuses the functions behind the buttons.
 */
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { chooseFromMenu } from '@/page/content/comment/row/parts/chooseFromMenu'
import type { CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import { confirmCommentDelete } from '@/page/content/comment/row/parts/confirmCommentDelete'
import { shareComment } from '@/page/content/comment/row/parts/shareComment'
import { unwillComment } from '@/page/content/comment/row/parts/unwillComment'
import { useLikeRequest } from '@/page/content/comment/row/parts/useLikeRequest'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** What the reader can do to a comment, or to an answer, on the page of all answers. */
export function useReplyActions(data: CommentRecord, lv2Store: CommentLv2Store) {
  const context = usePageContext()
  const { react_id } = context
  const requestLike = useLikeRequest()
  // A function rather than a value, so the store's source comment is looked up at the moment of
  // the tap.
  const isSource = () => isSameId(data.id, lv2Store.srcComment?.id)

  const onReplyPress = () => {
    // The source comment is answered with null, and an answer with its own record.
    lv2Store.setReplyData(isSource() ? null : data)
    lv2Store.openKeyboardPanel('text')
  }

  const onLikePress = () =>
    requestLike(async () => {
      await lv2Store.likeComment({ cid: data.id, like: data.mylike ? 0 : 1 })
    })

  const onSharePress = ({ from: fr }: { from: string }) => shareComment(data, { react_id, fr })

  const handleDelete = () =>
    confirmCommentDelete(isSource() && lv2Store.commentList.length > 0, async () => {
      try {
        const { srcCommentDeleted } = await lv2Store.deleteComment({ cids: data.id })
        // With its source comment gone the page has nothing left to show; after deleting an answer
        // it stays open.
        if (srcCommentDeleted) goBack(react_id)
      } catch {
        // The store has told why.
      }
    })

  return {
    onReplyPress,
    onLikePress,
    onSharePress,
    // `Unread` keeps its light while this sign is set; 0 puts it out.
    onReadFinish: () => changeRecord(data, () => (data.unread_sign = 0)),
    /** Does what was chosen after a long press. */
    choose: (item: CommentMenuItem) =>
      // Here the words alone will do.
      chooseFromMenu(context, { ...item, type: item.type || item.text }, data, {
        copied: data.copy_text,
        reply: onReplyPress,
        share: () => onSharePress({ from: 'cmt_share' }),
        delete: handleDelete,
        // As under the post, only the source comment brings a post id and may sink.
        unwill: () => void unwillComment(data, { fid: isSource() ? lv2Store.query.fid : undefined }),
      }),
  }
}
