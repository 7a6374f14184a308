/*
 * Opens the pages where membership or more fast contacts are sold, both with the same fr as their
 * source.
 */
import { isIOS } from '@/core/device/isIOS'
import { openNodePage } from '@/core/navigation/openers/openNodePage'

const fr = 'add_friend_tag_list'

export const jumpMember = () => openNodePage('uh_memlist', { fr }, { title: '会员中心', data: '' })

/** Where further fast contacts are bought. */
export function uhSendJumpMember() {
  // On iOS the package page is never opened.
  if (isIOS()) return jumpMember()
  openNodePage('bizmember/pay/vip_buy_package', { equity_type: 'uh', fr }, { title: '购买叠加包', data: '' })
}
