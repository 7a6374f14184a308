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
}

export default pages
