/*
 * Picks the single control at the right end of a card from the record and the row's settings in
 * the context. The checks run from the most binding to the most general and the first hit returns,
 * so moving one changes what people with several marks get.
 */
import type { ReactNode } from 'react'
import { LockBtnV1 } from '@/page/member/LockBtnV1'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { LockStyleBadge } from '@/page/network/card/LockStyleBadge'
import { besideName, CardActionButton } from '@/page/network/card/parts/CardActionButton'
import { AppliedButton } from '@/page/network/friend/AppliedButton'
import { wasAsked } from '@/page/record/person/ContactCardData'

/** What the member can do about the person of the card: the first that fits. */
export function CardButton(): ReactNode {
  const row = useContactCard()
  const { card, _action, getOperationView, fastContact } = row
  // Hiding wins over everything, even over an operation that the caller supplied.
  if (!card || !_action || row.hide_button) return null
  // A caller's operation replaces all the choices below, locks included.
  if (getOperationView) return typeof getOperationView === 'function' ? getOperationView() : getOperationView

  if (card.judge_work_lock) return <LockBtnV1 onClick={_action.onAddFriendPress} />
  // The badge has no press handler, so a tap on it counts for the card.
  if (card.lock && card.lock_style) return <LockStyleBadge type="lock" config={card.lock_style} />
  if (card.lock) return <LockBtnV1 onClick={row.needUnlock ? _action.onAddFriendPress : _action.jumpMember} />
  if (row.show_profile_btn) return <CardActionButton onClick={_action.onItemPress}>查看资料</CardActionButton>
  if (card.dist === 1 || row.show_send_msg || (fastContact && card.is_fc === 1)) {
    return <CardActionButton onClick={_action.onSendMessage}>发消息</CardActionButton>
  }
  // Strictly 0: a record without `is_fc` passes both fast contact checks and ends at the request.
  if (fastContact && card.is_fc === 0) {
    return <CardActionButton onClick={_action.onFastContact}>极速联系</CardActionButton>
  }
  if (wasAsked(card) || row.frMeWantHe || row.hasApplied) return <AppliedButton btn_style={besideName} />
  return (
    <CardActionButton icon="add-friend" onClick={_action.onAddFriendPress}>
      好友
    </CardActionButton>
  )
}
