/*
 * Serves the member centre's cards, packs and notices. cardsWithIcons builds the cards for the
 * viewer, and sold picks one of them for both payment pages. Buying a pack is the one route that
 * changes the world: it finds the pack, checks the purse, takes the coins and hands over the pack,
 * in this order.
 */
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { cardFor, memberCards } from '../../world/memberCards'
import { equityPacks, equityTitles } from '../../world/memberOffers'
import { handOver, purseOf } from '../../world/memberOrders'
import type { ApiEnv } from '../ApiEnv'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** What an iPhone's pages of memberships show and sell. */
export const centre = new Hono<ApiEnv>().basePath('/web/bizmember')

/**
 * The sign is taken out of each benefit and sent only as the address of an icon. Places 0 to 7
 * carry it as icon_v2, the ninth and later ones as icon_gray_v2.
 */
const cardsWithIcons = (c: Context<ApiEnv>) =>
  memberCards.map(card => ({
    ...cardFor(c.var.world, c.var.member.id, card),
    equity: card.equity.map(({ sign, ...benefit }, place) => ({
      ...benefit,
      // The last of a long row is still to come.
      [place < 8 ? 'icon_v2' : 'icon_gray_v2']: signUrl(sign),
    })),
  }))

centre.get('/pay/api/get_member_info_ios_v2', c => ok(c, { mem_info: cardsWithIcons(c) }))

centre.get('/api/get_limited_time_offer', c =>
  ok(c, { mem_id: 3, text: 'VIP会员连续包月，首月8折', btn_text: '去看看' }),
)

centre.get('/vip_center/api/get_equity_offer_list_ios', c =>
  ok(c, { equity_list: equityPacks, title_dict: equityTitles }),
)

/** A coin is a yuan. */
centre.get('/vip_center/api/purchase_equity', c => {
  const { world, member, params } = c.var
  const { equity_type = '', equity_cnt } = params
  // The type comes from the request, so the cast promises more than is known. A type without packs
  // gives an empty list and ends in the same error as an unknown count. The price is read from the
  // table, not from the request.
  const packs: readonly { cnt: number; cost: number }[] = equityPacks[equity_type as keyof typeof equityPacks] ?? []
  const pack = packs.find(({ cnt }) => cnt === Number(equity_cnt))
  if (!pack) throw new ApiError(30070, '这个权益包已下架')
  const purse = purseOf(world, member.id)
  // Too few coins is an ordinary reply with ret 0, not an ApiError. A purse that holds exactly the
  // cost is enough.
  if (purse.coins < pack.cost) return ok(c, { ret: 0, error_msg: '栖点不足' })
  // The purse is changed in place, so purseOf must give the stored one. Both checks come before
  // this line, so a refused purchase costs nothing.
  purse.coins -= pack.cost
  handOver(world, { member: member.id, equity_type, cnt: pack.cnt })
  return ok(c, { ret: 1 })
})

/**
 * Without a target_mem_id this is the card with mem_id 2. If no card has the id, the result is
 * undefined and the payment pages get no equity.
 */
const sold = (c: Context<ApiEnv>) =>
  cardsWithIcons(c).find(({ mem_id }) => mem_id === Number(c.var.params.target_mem_id ?? 2))

centre.get('/pay/api/single_pay_info', c => ok(c, { swiper_type: 1, equity: sold(c)?.equity }))

export const centreTexts = new Hono<ApiEnv>().basePath('/open/member')

centreTexts.get('/uh/get_vip_center_info', c =>
  ok(c, {
    notice: {
      icon: signUrl('bell'),
      text: ['陈先生刚刚开通了VIP会员', '本周有 1280 人解锁了新人脉', '林女士通过极速联系找到了客户'],
      bg_color: '#FCF6ED',
      font_color: '#AD6500',
    },
    show_recruiter_entry: 1,
  }),
)

centreTexts.get('/single_pay_v2/get_single_pay_info', c =>
  ok(c, { more_member_schema: screenRoute('VipCenter'), scene_type: 'member', equity: sold(c)?.equity }),
)
