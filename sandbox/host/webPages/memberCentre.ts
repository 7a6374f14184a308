/*
 * Covers payment, coupons, membership and feedback. Payments and purchases ask their server first,
 * coupons and feedback only tell, and the three named screens only open. No button sets `stays`,
 * so each press that is not refused closes its page.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'pay/wechat': [
    { text: '同意扣款并支付', ask: ({ order }) => `bizmember/buy/paid?order=${order}` },
    { text: '支付，一直不确认', ask: ({ order }) => `bizmember/buy/paid?order=${order}&confirms=never` },
  ],
  uh_coupon_list: [
    {
      text: '用新人立减券，减 5 元',
      // No server is asked here, so the news itself must carry the whole coupon, with its id,
      // title and discount.
      tell: () => ({ action: 'select_buy_vip_coupon', data: { id: 'c5', title: '新人立减', discount: 5 } }),
    },
    {
      text: '用生日礼券，减 20 元',
      tell: () => ({ action: 'select_buy_vip_coupon', data: { id: 'c20', title: '生日礼券', discount: 20 } }),
    },
    { text: '不用券', tell: () => ({ action: 'clear_buy_vip_coupon', data: {} }) },
  ],
  uh_memlist: [
    { text: '开通会员', ask: () => 'bizmember/buy/membership', tell: () => ({ action: 'buy_vip_success', data: {} }) },
    {
      text: '购买 5 次访客解锁',
      ask: () => 'bizmember/buy/unlocks',
      tell: () => ({ action: '@@BuyVisitEquitySuccess', data: {} }),
    },
    ...['MemberPayV2', 'SinglePayPage', 'VipCenter'].map(name => ({
      text: `打开 ${name}`,
      // Takes `target_mem_id` from the page's query, which was read before the page closed; the
      // screen opens after that.
      open: ({ target_mem_id }: Record<string, string>) => screenRoute(name, { target_mem_id }),
    })),
  ],
  'bizmember/feed_back/vip_center_feedback': [
    {
      text: '提交反馈',
      tell: ({ satisfaction_key }) => ({ action: 'member_input_feedback_success', data: { satisfaction_key } }),
    },
  ],
}

export default pages
