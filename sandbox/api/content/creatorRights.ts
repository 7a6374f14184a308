/*
 * Shows the rights that creators can open at their level, opens them, and lists tickets and
 * earnings. `findRight` picks the right by `right_id` and `creatorOf` the creator; both throw when
 * there is none. Opened rights are kept as ids in the creator's record, where the creator center
 * reads them too. Tickets and incomes are built once on loading and are the same for all creators.
 */
import { type Context, Hono } from 'hono'
import { creatorRights as rights } from '../../world/creatorRights'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { creatorOf } from './creatorOf'

/** What creators may do at their level. */
export const creatorRights = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/creator_center')

function findRight({ var: { params } }: Context<ApiEnv>) {
  const right = rights.find(({ id }) => String(id) === params.right_id)
  if (!right) throw new ApiError(30411, '该权益已下线')
  return right
}

creatorRights.get('/right_info', c => {
  const { id, name, desc, rules } = findRight(c)
  return ok(c, { data: { id, name, desc, rules } })
})

creatorRights.get('/right/condition', c => {
  const { level, condition } = findRight(c)
  // `level` is turned into a number on each comparison, here and on opening, while the text shows
  // it as it stands.
  const list = [{ name: `达到 LV${level}`, is_done: creatorOf(c).level >= Number(level) ? 1 : 0 }]
  // A further condition is listed as done, so `can_open` depends on the level alone.
  if (condition) list.push({ name: condition, is_done: 1 })
  return ok(c, { data: { can_open: list.every(({ is_done }) => is_done) ? 1 : 0, list } })
})

creatorRights.post('/right/open', c => {
  const { id, level } = findRight(c)
  const creator = creatorOf(c)
  // The level is tested again because this route can be called without asking for the condition
  // first.
  if (creator.level < Number(level)) throw new ApiError(30412, `达到 LV${level} 后可以开通`)
  creator.opened.add(id)
  return ok(c)
})

/**
 * This id shares the `opened` set with the ids that `/right/open` adds, so either route can open
 * the right.
 */
const referral = 12

creatorRights.get('/right/referral', c => {
  const { level, opened } = creatorOf(c)
  return ok(c, { data: { status: opened.has(referral) ? 1 : 0, can_open: level >= 2 ? 1 : 0, delivery_cnt: 6 } })
})

creatorRights.post('/right/referral/open', c => {
  creatorOf(c).opened.add(referral)
  return ok(c)
})

/**
 * The months run backwards: index 0 is 2026-12-01, index 12 is 2025-12-01 and the last, 17, is
 * 2025-07-01. Every fourth entry is a reward with one ticket.
 */
const tickets = Array.from({ length: 18 }, (_, index) => ({
  id: index + 1,
  title: index % 4 === 3 ? '活动奖励' : '等级权益按月发放',
  cnt: index % 4 === 3 ? 1 : 2,
  time: `${2026 - Math.floor(index / 12)}-${String(12 - (index % 12)).padStart(2, '0')}-01`,
}))

creatorRights.get('/right/anon_ticket/recharge_detail', c => {
  const { items, remain } = pageOf(c, tickets, Number(c.var.params.size))
  return ok(c, { data: items, remain })
})

// What a creator has earned.

const incomes = (count: number, titles: string[], least: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    title: titles[index % titles.length],
    amount: (least + ((index * 37) % 90) / 10).toFixed(2),
    time: `2026-${String(12 - (index % 12)).padStart(2, '0')}-${String(28 - index).padStart(2, '0')}`,
  }))

/**
 * Amounts start at the least and vary by less than 9: here 12.00, 15.70, 19.40, then 14.10. The
 * day is 28 minus the index, so a list may have at most 28 entries.
 */
const revenues = incomes(23, ['内容收益分成', '优质内容奖励'], 12)
const redPackets = incomes(4, ['“转行的第一年”活动红包', '新作者首帖红包'], 1.8)

creatorRights.get('/revenue/list', c => {
  // At level 0 the list is empty rather than an error.
  const { items, remain } = pageOf(c, creatorOf(c).level > 0 ? revenues : [])
  return ok(c, { data: items, remain })
})

creatorRights.get('/activity_red_packet_histories', c => {
  const { items, remain } = pageOf(c, creatorOf(c).level > 0 ? redPackets : [], Number(c.var.params.size))
  return ok(c, { data: items, remain })
})
