import { schools } from './alumni'
import { worldPart } from './worldPart'

/** The kinds of a request that is not between two people who want to be friends. */
export const taskKind = { friend: 1, level: 8, groupJoin: 10, group: 12, profile: 10_000, alumni: 10_010 } as const

export interface OtherTask {
  id: number
  type: number
  /** Who is asked. */
  to: number
  /** Who asks; a group or the system else. */
  from?: number
  title?: string
  text: string
  note?: string
  /** What another administrator of the group has done meanwhile. */
  settled?: string
  /** Alumni: how many steps are done. */
  step?: number
  sid?: string
}

/** What else than friendship members are asked for. */
export const otherTasks = worldPart((): OtherTask[] => [
  {
    id: 7301,
    type: taskKind.groupJoin,
    to: 1001,
    from: 1107,
    text: '申请加入「杭州产品人夜聊」',
    note: '朋友推荐来的',
  },
  {
    id: 7302,
    type: taskKind.groupJoin,
    to: 1001,
    from: 1110,
    text: '申请加入「杭州产品人夜聊」',
    settled: '其他管理员已通过',
  },
  { id: 7303, type: taskKind.group, to: 1001, from: 1116, text: '邀请你加入「绍兴人在外地」' },
  {
    id: 7304,
    type: taskKind.alumni,
    to: 1001,
    title: '临江理工大学校友圈',
    text: `${schools[0]?.count}在等你`,
    sid: '11',
    step: 0,
  },
  { id: 7305, type: taskKind.profile, to: 1001, title: '完善名片', text: '资料完整的人更容易被通过' },
])

export interface Influence {
  rank_get: number
  rank_to_get: number
}

const accepted = worldPart(() => new Map<number, number>())

/** What answering one more request earns. After four in a month nothing more. */
export function earnInfluence(world: Parameters<typeof accepted>[0], member: number): Influence {
  const count = (accepted(world).get(member) ?? 0) + 1
  accepted(world).set(member, count)
  return count > 4 ? { rank_get: 0, rank_to_get: 0 } : { rank_get: 0.1, rank_to_get: 0.2 }
}
