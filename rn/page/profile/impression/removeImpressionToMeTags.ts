/*
 * Asks first, then removes with one request what a friend said of the signed-in member, and
 * broadcasts that. The question, the refusal and the consent are tracked separately.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { impressionTagChanged } from '@/page/profile/impression/impressionTagChanged'

type Id = string | number

interface Person {
  id?: Id
  name?: string
}

/** Removes every impression that a friend gave the signed-in member. */
export default function removeImpressionToMeTags({ id, name }: Person, srcu?: Id, pingParams?: object) {
  // The fields come last, so their ping_type replaces the caller's, as when
  // delete_impression_click becomes delete_impression_click_ensure. Without pingParams nothing is
  // tracked.
  const track = (fields?: object) => {
    if (pingParams) contact_detail_new_ping({ ...pingParams, ...fields })
  }
  const remove = () => {
    track({ ping_type: 'delete_impression_click_ensure' })
    kel_get('sdk/profile/remove_impression_tags_from_user', { u2: id }, AppConfig.node, { outlivesPage: true })
      .then(() => {
        toast('删除成功')
        // Goes without tags, by which useImpressionNews knows uid as the giver and the signed-in
        // member as the one concerned.
        impressionTagChanged.send({ uid: id, srcu })
      })
      .catch(toast_error_handler)
  }
  showDialog('提示', `确定要删除${name || 'TA'}给你添加的所有印象吗？`, [
    { text: '取消', onPress: () => track({ ping_type: 'delete_impression_click_cancel' }) },
    { text: '确定', onPress: remove },
  ])
  track()
}
