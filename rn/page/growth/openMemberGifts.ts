import { KeltoNative } from '@/core/host/KeltoNative'
import { tellGiftSent } from '@/page/growth/tellGiftSent'

interface Gift {
  react_id?: string
  /** Who gives. */
  from?: number | string
  to?: number | string
  onSent?: () => void
}

/** Whether the host has gifts to give. */
export const canGiveGifts = () => Boolean(KeltoNative.sendGift)

/** Opens the host's gifts for a member. Hosts that have none open nothing. */
export const openMemberGifts = ({ react_id = '', from = '', to = '', onSent }: Gift) =>
  KeltoNative.sendGift?.(react_id, String(from), String(to), '', 'home', 0, 'profile', '', sent => {
    tellGiftSent(sent)
    if (sent.send_success === 1) onSent?.()
  })
