import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { toast } from '@/core/message/toast'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'

export interface GiftSent {
  send_success: number
  reason?: string
}

/** Says how it went, and tells the pages that show coins and gifts. Who chose no gift is told nothing. */
export function tellGiftSent({ send_success, reason }: GiftSent) {
  if (send_success === 0) toast(reason || '送礼失败')
  if (send_success !== 1) return
  toast('送礼成功')
  // It came out of the bag, or cost coins: only the host knows.
  kelcoinChanged.send({})
  giftsChanged.send({})
}
