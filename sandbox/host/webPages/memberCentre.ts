import type { WebPages } from './WebButton'

const pages: WebPages = {
  uh_memlist: [
    { text: '开通会员', ask: () => 'bizmember/buy/membership', tell: () => ({ action: 'buy_vip_success', data: {} }) },
    {
      text: '购买 5 次访客解锁',
      ask: () => 'bizmember/buy/unlocks',
      tell: () => ({ action: '@@BuyVisitEquitySuccess', data: {} }),
    },
  ],
  'bizmember/feed_back/vip_center_feedback': [
    {
      text: '提交反馈',
      tell: ({ satisfaction_key }) => ({ action: 'member_input_feedback_success', data: { satisfaction_key } }),
    },
  ],
}

export default pages
