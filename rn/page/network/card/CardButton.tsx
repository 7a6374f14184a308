import type { ReactNode } from 'react'
import { Button } from '@/components/button/Button'
import { LockBtnV1 } from '@/page/member/LockBtnV1'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { AppliedButton } from '@/page/network/friend/AppliedButton'

const place = { marginTop: 14 }

/** What the member can do about the person of the card: the first that fits. */
export function CardButton(): ReactNode {
  const row = useContactCard()
  const { card, _action, getOperationView } = row
  if (!card || !_action || row.hide_button) return null
  if (getOperationView) return typeof getOperationView === 'function' ? getOperationView() : getOperationView

  const button = (label: string, onClick: () => void, icon?: 'add-friend') => (
    <Button
      type={row.isWeakAddFriendButton ? 'button_s_exact_gray_round' : 'button_s_exact_blue_round'}
      icon={icon}
      onClick={onClick}
      style={place}
    >
      {label}
    </Button>
  )
  if (card.lock) return <LockBtnV1 onClick={row.needUnlock ? _action.onAddFriendPress : _action.jumpMember} />
  if (row.show_profile_btn) return button('查看资料', _action.onItemPress)
  if (card.dist === 1 || row.show_send_msg) return button('发消息', _action.onSendMessage)
  if (row.fastContact && card.is_fc === 0) return button('极速联系', _action.onFastContact)
  if (card.done || row.frMeWantHe || row.hasApplied) return <AppliedButton btn_style={place} />
  return button('好友', _action.onAddFriendPress, 'add-friend')
}
