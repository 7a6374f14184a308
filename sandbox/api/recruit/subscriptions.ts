/*
 * Keeps a recruiter's saved searches and finds talents for them. The handlers share the array from
 * `subscriptionsOf` and change it in place, so an import, a save, a rename or a deletion shows in
 * the next list. Finding does not evaluate the search words: the subscription's id or the
 * position's index picks a window of the talents, and the filters of the request then narrow it.
 */
import { Hono } from 'hono'
import { writtenTo } from '../../world/acquaintances'
import { ownPositions } from '../../world/recruit/ownPositions'
import { recruiterOf } from '../../world/recruit/recruiters'
import { subscriptionsOf } from '../../world/recruit/subscriptions'
import { talents } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { talentRecords } from './talentRecord'
import { needSeat } from './workbench'

const most = 10

/** What recruiters look for, and whom that finds. */
export const subscriptions = new Hono<ApiEnv>().basePath('/web/sdk/jobs/talent_subscribe')

subscriptions.get('/list', c => {
  // The result is not used, so a refusal can only arrive as an exception that ends the handler
  // here.
  needSeat(c)
  const { world, member } = c.var
  const list = subscriptionsOf(world, member.id)
  // Who has the older face works with positions too.
  const can_show = Number(list.length > 0 && recruiterOf(world, member.id).version === 4)
  return ok(c, {
    data: { list, can_show, subscribe_max_count: most, subscribe_current_count: list.length },
  })
})

subscriptions.get('/import', c => {
  const own = subscriptionsOf(c.var.world, c.var.member.id)
  const statistics_total = { all_cnt: 45, view_cnt: 0, has_dynamic_cnt: 11 }
  const text = { title: '导入的订阅', positions: '', query: '', companys: '' }
  // Goes to the end of the list, whereas saving a new subscription puts it in front.
  own.push({ id: 71900 + own.length, ...text, statistics_total, statistics_new_add: { has_dynamic_cnt: 0 } })
  return ok(c)
})

/** By a subscription (`tsid`) or a position (`ejid`); with `list_type` 1 those with moves. */
subscriptions.get('/talents', c => {
  needSeat(c)
  const { world, member, params } = c.var
  const own = subscriptionsOf(world, member.id)
  // A missing `tsid` becomes NaN, which equals no id, so the search falls through to the position.
  const subscription = own.find(({ id }) => id === Number(params.tsid))
  const job = ownPositions(world, member.id).findIndex(position => ejidOf(position) === params.ejid)
  // The subscription has precedence over the position, which counts as 45. With neither, the count
  // is 0 and the window below is empty.
  const count = subscription?.statistics_total.all_cnt ?? (job < 0 ? 0 : 45)
  // The remainder spreads the windows over starts from 15 to 105. Subscription 71500 leaves 2 and
  // starts at 45; the position at index 0 starts at 15. If nothing was found, `job` is -1 and the
  // start is 0.
  const first = (((subscription?.id ?? job) % 7) + 1) * 15
  const onlyMoving = params.list_type === '1' || params.is_has_dynamic === '1'
  // The window is cut before the filters run, so a filter shortens the result and does not draw in
  // further talents. The filter for those already written to looks up member and talent id joined
  // by a space. The one for seen talents keeps odd ids, and the one for company friends keeps
  // multiples of five.
  const found = [...talents(world).values()]
    .slice(first, first + Math.min(count, 45))
    .filter(({ signal }) => !onlyMoving || signal)
    .filter(({ id }) => params.is_exclude_touched !== '1' || !writtenTo(world).has(`${member.id} ${id}`))
    .filter(({ id }) => params.is_exclude_search_seen !== '1' || id % 2)
    .filter(({ id }) => params.is_corp_friend !== '1' || id % 5 === 0)
  // Paging works on ids alone, so full records are built just for the talents of the requested
  // page.
  const { items, remain } = pageOf(
    c,
    found.map(({ id }) => id),
    Number(params.size ?? 20),
  )
  // Whoever pays for more sees the other end of the moves.
  const dynamic_limit = member.id === 1012 ? 1 : 2
  return ok(c, { data: { list: talentRecords(c, items), total: found.length, remain, dynamic_limit } })
})

/** The recruiter has looked at the new moves. */
export const seenMoves = new Hono<ApiEnv>().basePath('/web/sdk/jobs/dynamic_clear_badge')
seenMoves.get('/', c => {
  const own = subscriptionsOf(c.var.world, c.var.member.id)
  const subscription = own.find(({ id }) => id === Number(c.var.params.id))
  // Clears only the count of new moves; the totals stay. An unknown id changes nothing and gets
  // the same reply.
  if (subscription) subscription.statistics_new_add.has_dynamic_cnt = 0
  return ok(c, { data: { code: 0 } })
})

/** Adds one as the web page would. */
export const newSubscription = new Hono<ApiEnv>().basePath('/web/jobs/b/job_talent_subscribe_add')
newSubscription.get('/save', c => {
  const own = subscriptionsOf(c.var.world, c.var.member.id)
  const statistics_total = { all_cnt: 45, view_cnt: 0, has_dynamic_cnt: 11 }
  const text = { title: '高潜产品经理', positions: '产品经理', query: '', companys: '' }
  own.unshift({ id: 71500 + own.length, ...text, statistics_total, statistics_new_add: { has_dynamic_cnt: 2 } })
  return ok(c)
})

export const editedSubscription = new Hono<ApiEnv>().basePath('/web/jobs/b/job_talent_subscribe_edit')
editedSubscription.get('/save', c => {
  const subscription = subscriptionsOf(c.var.world, c.var.member.id).find(({ id }) => id === Number(c.var.params.id))
  // An untitled subscription takes its wanted positions as the base, so 产品经理 becomes 产品经理（新）.
  // Saving again adds the suffix once more.
  if (subscription) subscription.title = `${subscription.title || subscription.positions}（新）`
  return ok(c)
})
editedSubscription.get('/delete', c => {
  const own = subscriptionsOf(c.var.world, c.var.member.id)
  const at = own.findIndex(({ id }) => id === Number(c.var.params.id))
  // The test is needed because `splice(-1, 1)` would remove the last subscription when the id is
  // unknown.
  if (at >= 0) own.splice(at, 1)
  return ok(c)
})
