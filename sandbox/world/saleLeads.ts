import type { World } from './createWorld'
import { worldPart } from './worldPart'

/** Who has claimed whom, by the lead. */
export const leadClaims = worldPart(
  () =>
    new Map<number, Set<number>>([
      [1101, new Set([1033])],
      [1102, new Set([1018])],
      [1103, new Set([1018, 1004])],
    ]),
)

/** Whether a member has claimed somebody, and how many others have. */
export function claimOf(world: World, member: number, id: number) {
  const claims = leadClaims(world).get(id)
  const is_follow = claims?.has(member) ?? false
  return { is_follow, total_other_followers: (claims?.size ?? 0) - Number(is_follow) }
}

/** How far phone invitations have come, by the lead. To the others an invitation can be sent. */
export const phoneInvitations = worldPart(
  () =>
    new Map<number, number>([
      [1101, 5],
      [1104, 2],
      [1105, 3],
      [1106, 4],
    ]),
)

/** These need no card before an invitation, or refuse it. */
export const invitationAnswers: Partial<Record<number, 'toast' | 'refused'>> = { 1102: 'toast', 1107: 'refused' }

/** What stands on the cards of some leads. */
export const leadFacts: Partial<Record<number, object>> = {
  1101: { dynamic_msg: '3天前更新了在找的供应商', abstract: '负责年度采购预算' },
  1103: { dynamic_msg: '昨天看过你的产品动态' },
  1104: { name: '匿名职场人', is_anony: 1, avatar: '' },
}

interface TeamRecord {
  name: string
  action: string
  time: string
  status?: string
}

const call = { name: '顾明朗', action: '电话沟通', time: '昨天 16:20' }

/** What colleagues have done about a lead, two of them the same. About all others nothing is known. */
export const teamRecords: Partial<Record<number, TeamRecord[]>> = {
  1101: [
    { name: '顾明朗', action: '发起电话邀约', time: '今天 10:05', status: '待确认' },
    call,
    call,
    ...Array.from({ length: 9 }, (_, index) => ({
      name: ['贺知遥', '冯既白', '夏知秋'][index % 3] as string,
      action: ['查看资料', '发送消息', '领取线索'][index % 3] as string,
      time: `${index + 2}天前`,
      status: index % 4 === 0 ? '已回复' : undefined,
    })),
  ],
  1102: [call],
}
