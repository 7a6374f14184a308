/*
 * Offers packs of search unlocks, on a page with the member's remaining unlocks and as a banner
 * with a deadline.
 */
import dayjs from 'dayjs'
import { sortBy } from 'es-toolkit'
import { Hono } from 'hono'
import { equityPacks } from '../../world/memberOffers'
import { visitorUnlocks } from '../../world/visits'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What unlocks cost for whoever needs a few. */
export const unlockPacks = new Hono<ApiEnv>()

unlockPacks.get('/open/member/search_unlock/v2/sku_page', c => {
  // Sorting by count gives a new array, so the shared equityPacks keep their order. Only the pack
  // of 30 carries a label.
  const goods = sortBy(equityPacks.search_unlock, ['cnt']).map(({ cnt, title, cost }) => ({
    equity_type: 'search_unlock',
    equity_cnt: cnt,
    title,
    cost,
    promo_subscript: cnt === 30 ? '最划算' : '',
  }))
  const left = visitorUnlocks(c.var.world).get(c.var.member.id)?.equity_left ?? 0
  return ok(c, { price_text: '低至 5.6 元/次', left, goods })
})

// The deadline is 50 hours after the start of the world, not after the request, so reloading does
// not push it back.
unlockPacks.get('/web/bizmember/vip_center/api/get_equity_hero', c =>
  ok(c, {
    show: 1,
    equity_type: 'search_unlock',
    texts: [{ text: '人脉解锁限时 5.6 元/次' }, { text: '被锁定的人脉，想看就看', color: '#AD6500' }],
    btn_text: '立即抢购',
    expire_time: dayjs(c.var.world.start).add(50, 'hour').format('YYYY-MM-DD HH:mm:ss'),
  }),
)
