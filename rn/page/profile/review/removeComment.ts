/*
 * Asks before it deletes a review, then tells other pages through commentListChanged, and shows a
 * toast if the request fails.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { Review } from '@/page/person/data/useFetchCommentList'
import { commentListChanged } from '@/page/profile/review/reviewBroadcasts'

type Id = string | number

/** Deletes a review, once the member has agreed. Pages hear of it by a broadcast. */
export default function removeComment({ id, user }: Partial<Review>, srcUid?: Id, pingParams?: object) {
  // The broadcast waits for the server, so a refused deletion leaves the lists as they are.
  const remove = () =>
    kel_get('sdk/profile/delete_evaluation', { id }, AppConfig.node, { outlivesPage: true })
      .then(() =>
        commentListChanged.send({ uid: user?.id, srcUid, comment_id: id, ...(id && { deletedCommentId: id }) }),
      )
      .catch(toast_error_handler)
  showDialog('提示', '确定要删除点评吗?', [{ text: '取消' }, { text: '确定', onPress: remove }])
  // Sent while the question is open, so it also counts taps that end in cancel.
  if (pingParams) contact_detail_new_ping({ ...pingParams })
}
