/*
 * Joins the limit hook's texts and confirm action with the picture of the person in one popup, and
 * reports when the popup is dismissed.
 */
import { ConfirmBody } from '@/components/overlay/ConfirmBody'
import { PopupModal } from '@/components/overlay/PopupModal'
import { ping_by_key } from '@/core/tracking/ping'
import { type ContactSearchLimitProps, useContactSearchLimitModal } from '@/page/member/lock/useContactSearchLimitModal'

/** Why somebody is hidden, and what opens him. */
export function ContactSearchLimitModal(props: ContactSearchLimitProps) {
  const { my_card: { mem_id, mem_st } = {}, visible, highTalentContact: person, trackParams, onCancel } = props
  const limit = useContactSearchLimitModal(props)
  const { is_high_talent_block, high_talent_equity, left_num, hasUnlock } = limit

  // The button and the popup's own close both end here, so either is tracked before the caller is
  // told.
  function cancel() {
    // Later spreads win: `high_talent_equity` can replace `type` or `pos`, and `trackParams` can
    // replace any of these fields.
    const shown = { type: 3, pos: 1, is_high_talent_block, ...high_talent_equity, mem_id, mem_st }
    ping_by_key('recruiter_hightalentcard_click', { ...shown, ...trackParams })
    onCancel?.()
  }
  // False when there is no block, and spreading false adds no props. Otherwise a title from the
  // hook replaces the default one.
  const words = is_high_talent_block && {
    ...{ title: '人脉规则提示', ...limit.texts },
    okSubText: hasUnlock ? `本月剩余${left_num}次` : '',
  }
  return (
    <PopupModal visible={visible} showTitleLine={false} footer={null} onClose={cancel}>
      <ConfirmBody
        {...words}
        avatar={person?.avatar}
        blursAvatar={Boolean(person?.blur_avatar)}
        cancelText="返回搜索结果"
        onOk={limit.handleConfirm}
        onCancel={cancel}
      />
    </PopupModal>
  )
}
