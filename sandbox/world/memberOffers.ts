/** A membership of one kind for some months, as it is sold. */
export interface MemberOffer {
  mem_id: number
  cnt: number
  title: string
  cost: number
  cost_ar?: number
  is_auto_renew?: number
  is_student_offer?: number
  is_fly_wheel_activity?: number
  promo_subscript?: string
  desc?: unknown
  light_reward_desc?: string
  hb_fq_list?: object[]
  product_id?: string
}

const cents = (yuan: number) => Math.round(yuan * 100) / 100

/** What a price is by instalments. The fees are the member's. */
export const instalments = (cost: number) =>
  [3, 6, 12].map(hb_fq_num => {
    const fee = cents((cost * 0.006 * hb_fq_num) / hb_fq_num)
    return { hb_fq_num, eachCharge: fee, eachPrin: cents(cost / hb_fq_num), desc: `每期含手续费 ¥${fee}` }
  })

function offersOf(mem_id: number, month: number): MemberOffer[] {
  const renewing = {
    is_auto_renew: 1,
    desc: [{ text: '到期前一天自动续费，' }, { text: '随时可以取消', is_highlight: 1 }],
  }
  const year = cents(month * 8)
  return [
    // Won on the wheel, and sold there alone.
    { mem_id, cnt: 1, title: '转盘专享', cost: 1, is_fly_wheel_activity: 1 },
    {
      mem_id,
      cnt: 1,
      title: '连续包月',
      cost: month,
      cost_ar: cents(month * 0.8),
      promo_subscript: '首月8折',
      ...renewing,
    },
    { mem_id, cnt: 3, title: '连续包季', cost: cents(month * 2.5), cost_ar: cents(month * 2.2), ...renewing },
    { mem_id, cnt: 1, title: '1个月', cost: month },
    { mem_id, cnt: 3, title: '3个月', cost: cents(month * 2.7), light_reward_desc: '送 5 次极速联系' },
    { mem_id, cnt: 6, title: '6个月', cost: cents(month * 5) },
    { mem_id, cnt: 12, title: '12个月', cost: year, promo_subscript: '最划算', hb_fq_list: instalments(year) },
    { mem_id, cnt: 1, title: '学生专享', cost: 0.01, is_student_offer: 1, desc: '凭学生认证，限购一次' },
  ]
}

const productOf = ({ mem_id, cnt, is_auto_renew = 0, is_student_offer = 0 }: MemberOffer) =>
  `member_${mem_id}_${cnt}_${is_auto_renew}_${is_student_offer}`

const months = { 2: 19.9, 3: 98, 5: 198, 8: 298 }

/** By the kind of membership. */
export const memberOffers: Record<string, MemberOffer[]> = Object.fromEntries(
  Object.entries(months).map(([kind, month]) => [
    kind,
    offersOf(Number(kind), month).map(offer => ({ ...offer, product_id: productOf(offer) })),
  ]),
)

/** The place of the offer that is chosen at first, the wheel's one counted. */
export const defaultOffers = Object.fromEntries(Object.keys(months).map(kind => [kind, 4]))

/** Packs of single rights, by their kind. */
export const equityPacks = {
  addfr: [
    { title: '20次加好友', cnt: 20, cost: 19.99, desc: '当月有效', product_id: 'addfr20' },
    { title: '50次加好友', cnt: 50, cost: 45, desc: '当月有效', promo_subscript: '热卖', product_id: 'addfr50' },
  ],
  uh: [{ title: '5次极速联系', cnt: 5, cost: 30, desc: '不必先成为好友，就能直接发消息', product_id: 'uh5' }],
  dc: [{ title: '10次立即沟通', cnt: 10, cost: 50, desc: '', product_id: 'dc10' }],
  search_unlock: [
    { title: '10次人脉解锁', cnt: 10, cost: 68, desc: '查看被锁定的人脉', product_id: 'unlock10' },
    { title: '30次人脉解锁', cnt: 30, cost: 168, desc: '查看被锁定的人脉', product_id: 'unlock30' },
    { title: '1次人脉解锁', cnt: 1, cost: 9.9, desc: '查看被锁定的人脉', product_id: 'unlock1' },
  ],
}

export const equityTitles = { addfr: '加好友', uh: '极速联系', dc: '立即沟通', search_unlock: '人脉解锁' }

/** The one that the member centre offers at once, for a short time. */
export const popupPack = { equity_type: 'uh', title: '3次极速联系', cnt: 3, cost: 9.9, product_id: 'uh3' }

/** All that can be ordered. */
export const packsOnSale = { ...equityPacks, uh: [...equityPacks.uh, popupPack] }
