/*
 * Lists the orders for pushing a job and carries out the steps a member takes on them. For the
 * list, each stored deal is joined with its job, its helper and the helper's career. The steps are
 * a table of functions, and the loop at the end makes a route of each. They change the deal in
 * place, so the next list shows the result through wordsFor and the flags.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { jobMarket } from '../../world/jobMarket'
import { jobPushDeals, type PushDeal } from '../../world/jobPushDeals'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { jobRecord } from '../job/jobRecord'
import { personCard } from '../network/personCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

export const pushDeals = new Hono<ApiEnv>().basePath('/open/member/job_push_deal')

/** In the order's own words, where its state alone does not say it. */
function wordsFor({ refund, isChanging, isLowMatch, isSuspended, staff, expert, status }: PushDeal) {
  // The order of the checks is their rank: a refund goes before a change of helper, and both count
  // whatever the status is. A suspended deal in status 2 gets no words, unless one of these two
  // applies.
  if (refund) return refund === 'done' ? '已退款' : '退款审核中'
  if (isChanging) return '更换审核中'
  if (status !== 2 || isSuspended) return undefined
  if (isLowMatch) return '等你确认'
  return staff || expert ? '内推进行中' : '正在匹配内推人'
}

function dealRecord(c: Context<ApiEnv>, deal: PushDeal) {
  const { world } = c.var
  // The job and the helper may both be missing from the world. Then job_info, ejid or user stay
  // undefined, and the two lists of the career fall back to empty ones.
  const job = jobMarket(world).find(({ id }) => id === deal.job)
  // The member of staff goes before the expert when a deal names both.
  const helper = people(world).get(deal.staff || deal.expert)
  const { work_exp = [], education = [] } = careers(world).get(helper?.id ?? 0) ?? {}
  const job_info = job && jobRecord(c, job)
  return {
    id: deal.id,
    user: helper && personCard(c, helper),
    edu_exp_list: education,
    work_exp_list: work_exp,
    job_info,
    ejid: job_info?.ejid,
    uid2: deal.staff,
    expert_uid: deal.expert,
    status: deal.status,
    status_text: wordsFor(deal),
    is_suspended: Number(Boolean(deal.isSuspended)),
    is_low_match: Number(Boolean(deal.isLowMatch)),
  }
}

pushDeals.get('/get_u1_job_push_deal_list_page_info', c => {
  const { size = 10, tab_type = -1 } = c.var.params
  const tab = Number(tab_type)
  // A tab of -1, which is also the default, lets every status through.
  const deals = jobPushDeals(c.var.world).filter(({ status }) => tab === -1 || status === tab)
  const { items } = pageOf(c, deals, Number(size))
  // The tip depends on all deals of the tab, not just on those of this page.
  return ok(c, {
    deal_list: items.map(deal => dealRecord(c, deal)),
    tip_text: deals.some(({ status }) => status === 2) ? '内推员工会在 3 个工作日内联系你，请保持电话畅通' : '',
  })
})

/** What a step changes, or why the server refuses it. */
const steps: Record<string, (deal: PushDeal) => string | undefined> = {
  job_push_deal_apply_refund(deal) {
    if (deal.refund) return '这个订单已经申请过退款'
    // With a helper at work the refund is only asked for and the status stays 2. Without one it is
    // done at once and the status becomes 4, so the check for status 2 in the loop lets no further
    // step through.
    Object.assign(deal, deal.staff || deal.expert ? { refund: 'asked' } : { refund: 'done', status: 4 })
    return undefined
  },
  // This only asks whether a change is possible and alters nothing; the next step makes the
  // change.
  job_push_deal_pre_change_u2: deal => (deal.isChanging ? '正在为你更换内推人，请耐心等待' : undefined),
  // Object.assign returns the deal, which would count as a refusal; void turns it into undefined.
  // The steps below need it for the same reason.
  job_push_deal_change_u2: deal => void Object.assign(deal, { isChanging: true }),
  restart_job_push_deal: deal => void Object.assign(deal, { isSuspended: false }),
  suspend_job_push_order: deal => void Object.assign(deal, { isSuspended: true }),
  job_push_deal_success: deal => void Object.assign(deal, { status: 3 }),
  low_match_check_push: deal => void Object.assign(deal, { isLowMatch: false }),
}

// Each key is the last part of a path, so a new entry in the table is enough for a new route.
for (const [path, take] of Object.entries(steps)) {
  pushDeals.get(`/${path}`, c => {
    const deal = jobPushDeals(c.var.world).find(({ id }) => id === Number(c.var.params.deal_id))
    // An id that finds no deal gets the same words as an order in another status than 2, and the
    // step is not run in either case.
    const err_msg = deal?.status === 2 ? take(deal) : '这个订单已经结束'
    return ok(c, err_msg ? { ret: -1, err_msg } : { ret: 0 })
  })
}
