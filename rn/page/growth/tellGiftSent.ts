import { toast } from '@/core/message/toast'

export interface GiftSent {
  send_success: number
  reason?: string
}

/** Says how it went. Who chose no gift is told nothing. */
export function tellGiftSent({ send_success, reason }: GiftSent) {
  if (send_success === 1) toast('送礼成功')
  if (send_success === 0) toast(reason || '送礼失败')
}
