/*
 * Sells memberships together with rights that can be added to them. A client reads the kinds and
 * the plans of one kind, asks for a price, and then creates an order. The last two steps both go
 * through priceOf, so the amount on the order is worked out just as the quoted price was.
 */
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { addOrder } from '../../world/memberOrders'
import { addOns, newMemberKinds, newMemberPlans } from '../../world/newMemberPlans'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** Memberships with rights that can be added. */
type Params = Partial<Record<string, string>>

export const newMember = new Hono<ApiEnv>().basePath('/open/member/new_member')

newMember.get('/member_list', c => ok(c, { data: newMemberKinds }))

newMember.get('/page_init_v2', c => {
  const { world, member } = c.var
  const { avatar, name } = contactCard(member, world, member.id)
  return ok(c, {
    my_card: { avatar, name },
    mem_equity_display_info: {
      equity_list: [
        { title: '查看全部访客', sub_title: '不错过任何一个关注你的人', icon: signUrl('hopeful') },
        { title: '人脉解锁', sub_title: '每月查看 20 位被锁定的人脉', icon: signUrl('rocket') },
        { title: '极速联系', sub_title: '不必先成为好友，就能直接发消息', icon: signUrl('busy') },
      ],
    },
    more_member_schema: `${AppConfig.node}uh_memlist?fr=member_pay_v2`,
  })
})

/** The phone's own shops sell plans alone. */
const inShop = ({ use_iap, is_google_play }: Params) => Boolean(Number(use_iap) || Number(is_google_play))

// In a shop each plan is copied without its added rights, its default selection and its payment
// types; elsewhere the plans go out whole. The mem_id is taken out first, so only the remaining
// params reach inShop.
newMember.get('/get_offer_info_v2', c => {
  const { mem_id = '', ...params } = c.var.params
  const plans = newMemberPlans(Number(mem_id))
  return ok(c, {
    offer_list: inShop(params)
      ? plans.map(({ equity_offer, default_selected_offer_ids, pay_type_list, ...plan }) => plan)
      : plans,
  })
})

/** Lists come as text, or once for each entry. */
const listed = (ids: unknown = '') =>
  String(ids)
    .replaceAll(/[[\]"\s]/g, '')
    .split(',')

/**
 * The client sends only ids, and the costs come from the world's own plans. The offer is looked
 * for among the plans of every kind, as the request need not name a mem_id.
 */
function priceOf(params: Params) {
  const plan = newMemberKinds
    .flatMap(kind => newMemberPlans(kind.mem_id))
    .find(plan => plan.offer_id === params.offer_id)
  if (!plan) throw new ApiError(30070, '这个套餐已下架')
  // Both '["a","b"]' and a real list of a and b are read as a and b. Filtering addOns means that
  // an id sent twice is charged once, and an unknown id adds nothing.
  const added = addOns.filter(({ offer_id }) => listed(params.selected_offer_ids).includes(offer_id))
  const sum = [plan, ...added].reduce((total, { cost }) => total + cost, 0)
  // Adding decimals can leave a tail, as 0.1 + 0.2 gives 0.30000000000000004; rounding to
  // hundredths makes it 0.3.
  return { plan, price: Math.round(sum * 100) / 100 }
}

newMember.get('/calc_price', c => ok(c, { price: priceOf(c.var.params).price }))

newMember.get('/create_order', c => {
  const { world, member, params } = c.var
  // An offer that is not found throws here, before addOrder, so no order is left behind.
  const { plan, price } = priceOf(params)
  const order = addOrder(world, { member: member.id, mem_id: plan.mem_id, cnt: plan.cnt })
  return ok(c, {
    pay_type: params.pay_type,
    pay_info: { order, subject: plan.title, amount: price },
    uh_memdeal_id: order,
  })
})
