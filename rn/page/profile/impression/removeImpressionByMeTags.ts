/*
 * Asks first and, on 确定, replaces the viewer's tags for the member with an empty list. Success is
 * told by a toast and a broadcast, from which lists learn of it; a failure goes to the error
 * handler instead.
 */
import { toJson } from '@/core/host/Json'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_post } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { impressionTagChanged } from '@/page/profile/impression/impressionTagChanged'

type Id = string | number

interface Person {
  id?: Id
  name?: string
}

/** Takes back every impression that the viewer gave the member. */
export default function removeImpressionByMeTags({ id, name }: Person, srcu?: Id, pingParams?: object) {
  const remove = () =>
    kel_post('user/v3/batch_tag_user', { u2: id, tags: toJson([]), force_delete: 1, no_feed: 1 }, undefined, {
      outlivesPage: true,
    })
      .then(() => {
        // The empty tags in the broadcast mark uid as the member they are about. Without them it
        // would be read as the giver.
        toast('提交成功')
        impressionTagChanged.send({ uid: id, srcu, tags: [] })
      })
      .catch(toast_error_handler)
  showDialog('提示', `确定要删除你给${name || 'TA'}添加的所有印象吗？`, [
    { text: '取消' },
    { text: '确定', onPress: remove },
  ])
  // Sent along with the question, so it does not say whether the viewer agreed.
  if (pingParams) contact_detail_new_ping({ ...pingParams })
}
