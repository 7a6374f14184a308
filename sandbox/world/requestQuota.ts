import { worldPart } from './worldPart'

export type Member = number

interface RequestQuota {
  /** Of the membership, and for how many days that has been over. */
  member: number
  expiredDays: number
  reward: number
}

const usual: RequestQuota = { member: 0, expiredDays: 0, reward: 2 }

/** How many people a member may still ask, beside the free requests of the month. */
const quotas = worldPart(
  () =>
    new Map<Member, RequestQuota>([
      [1002, { ...usual, member: 5, expiredDays: 31 }],
      [1003, { ...usual, member: 200 }],
      [1004, { ...usual, member: 60 }],
      [1018, { ...usual, member: 5, expiredDays: 30 }],
    ]),
)

export const freeRequests = 30

type World = Parameters<typeof quotas>[0]

export const quotaOf = (world: World, member: Member) => quotas(world).get(member) ?? usual

export interface QuotaTask {
  act_type: string
  title: string
  desc: string
  /** How many requests it earns. */
  award: number
  /** 0 to be done, 1 done, 2 received. */
  status: 0 | 1 | 2
}

export const quotaTasks = worldPart(
  (): Record<'basicTasks' | 'rewardTasks', QuotaTask[]> => ({
    basicTasks: [
      { act_type: 'complete_card', title: '完善名片', desc: '资料完整的人更容易被通过', award: 5, status: 1 },
      { act_type: 'verify_position', title: '完成职业认证', desc: '认证后每月多5个额度', award: 5, status: 0 },
    ],
    rewardTasks: [
      { act_type: 'publish_feed', title: '发布一条动态', desc: '说说最近在忙什么', award: 2, status: 1 },
      { act_type: 'accept_friends', title: '处理3个好友请求', desc: '通过或忽略都算', award: 3, status: 0 },
      { act_type: 'sign_in', title: '连续登录7天', desc: '', award: 1, status: 2 },
    ],
  }),
)

/** More requests, earned or paid for. */
export function topUp(world: World, member: Member, count: number, part: 'reward' | 'member' = 'member') {
  const quota = quotaOf(world, member)
  quotas(world).set(member, { ...quota, [part]: quota[part] + count })
}

/** Gives what a task has earned. False when there is nothing to receive. */
export function receiveAward(world: World, member: Member, act_type?: string) {
  const tasks = Object.values(quotaTasks(world)).flat()
  const task = tasks.find(task => task.act_type === act_type && task.status === 1)
  if (!task) return false
  task.status = 2
  topUp(world, member, task.award, 'reward')
  return true
}
