/** What the newer page of memberships sells. */
export const newMemberKinds = [
  { mem_id: 3, name: 'VIP会员' },
  { mem_id: 2, name: '商务会员' },
  { mem_id: 9, name: '职业发展会员' },
]

export const addOns = [
  {
    offer_id: 'unlock10',
    title: '10次人脉解锁',
    promo_subscript: '搭配省 ¥20',
    sub_desc: '查看被锁定的人脉',
    cost: 48,
    show_price: 68,
    equity_type: 'search_unlock',
  },
  { offer_id: 'uh5', title: '5次极速联系', cost: 19.99, show_price: 19.99, pack_type: 'uh' },
]

/**
 * The price of one month by mem_id, from which all plans are worked out. A kind in newMemberKinds
 * needs an entry here, or it has no plans.
 */
const months = { 2: 19.9, 3: 98, 9: 68 }
const pay_type_list = [{ pay_type: 'wx_app' }, { pay_type: 'ali_app' }]

/** One without add-ons, one with a hidden group, one that brings something along. */
export function newMemberPlans(mem_id: number) {
  const month = months[mem_id as keyof typeof months]
  if (!month) return []
  // Rounds to cents, since products of decimals can carry a tiny error. The product_id has the
  // form that memberOffers gives to offers without renewal: 3 for 12 months is member_3_12_0_0.
  const plan = (cnt: number, title: string, cost: number) => ({
    mem_id,
    cnt,
    title,
    cost: Math.round(cost * 100) / 100,
    offer_id: `m${mem_id}_${cnt}`,
    product_id: `member_${mem_id}_${cnt}_0_0`,
    pay_type_list,
  })
  // The ids selected by default are offer_ids of addOns, so renaming one there must be repeated
  // here.
  return [
    {
      ...plan(12, '12个月', month * 8),
      promo_subscript: '最划算',
      equity_offer: { visible: 1, offer_list: addOns },
      default_selected_offer_ids: ['unlock10'],
    },
    {
      ...plan(3, '3个月', month * 2.7),
      equity_offer: { visible: 0, offer_list: addOns },
      default_selected_offer_ids: ['uh5'],
    },
    { ...plan(1, '1个月', month), equity_offer: undefined, default_selected_offer_ids: undefined },
  ]
}
