/*
 * Fetches the quota balance and the tasks that earn more, and claims the award of a task. The
 * replies to the two fetches are read by records and laid over empty defaults, so that a missing
 * field becomes 0 or an empty list. The two hooks cache under their own keys, and claiming
 * refreshes neither: the caller has to do that.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { useCachedFetch } from '@/core/storage/useCachedFetch'

const path = '/n/platform/api/member/'

const balance = record({
  day_quota_valid: number,
  month_quota_valid: number,
  month_quota_base_remain: number,
  month_quota_base: number,
  reward_quota_remain: number,
  reward_quota: number,
  mem_quota_remain: number,
  mem_st: number,
  /** How long the membership has been over. */
  mem_expire_days: number,
})

/** How many people the member may still ask to be friends. */
export type AddFriendQuotaBalance = Required<Shaped<typeof balance>>

/**
 * Makes the Required type above true for replies that leave fields out, and is also handed to the
 * hook as its fallback value.
 */
const nothing: AddFriendQuotaBalance = {
  day_quota_valid: 0,
  month_quota_valid: 0,
  month_quota_base_remain: 0,
  month_quota_base: 0,
  reward_quota_remain: 0,
  reward_quota: 0,
  mem_quota_remain: 0,
  mem_st: 0,
  mem_expire_days: 0,
}

/**
 * The reply is spread last, so that its values win over the zeros.
 */
const fetchBalance = async () => ({
  ...nothing,
  ...(await kel_get(`${path}req_balance`, null, AppConfig.node).then(readAs(balance))),
})

/**
 * Takes the cache level 'page', which the task list below does not ask for.
 */
export const useReqBalance = () => useCachedFetch('user/req_balance', fetchBalance, nothing, { cacheLevel: 'page' })

const quotaTask = record(
  {
    act_type: text,
    title: text,
    desc: text,
    /** How many requests it earns. */
    award: number,
    /** 1 when it is done, 2 once the award was received. */
    status: number,
  },
  'act_type',
)

export interface QuotaTask extends Shaped<typeof quotaTask> {}

const taskList = record({ basicTasks: listOf(quotaTask), rewardTasks: listOf(quotaTask) })

/**
 * The popup spreads both lists without a check, so both must be arrays. The casts keep TypeScript
 * from taking them for lists that can hold nothing.
 */
const noTasks = { basicTasks: [] as QuotaTask[], rewardTasks: [] as QuotaTask[] }

const fetchTasks = async () => ({
  ...noTasks,
  ...(await kel_get(`${path}get_quota_tasks`, null, AppConfig.node).then(readAs(taskList))),
})

/** What earns further requests. */
export const useTaskList = () => useCachedFetch('user/network_equity/tasks', fetchTasks, noTasks)

/**
 * Takes the act_type of the task. The reply is passed on as it comes, without a record.
 */
export const receiveBenefit = (act_type: string) => kel_get(`${path}receive_quota_award`, { act_type }, AppConfig.node)
