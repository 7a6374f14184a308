import type { AuthInfo } from '@/core/page/AuthInfo'
import { accounts } from './accounts'
import { worldPart } from './worldPart'

/** What a member has paid for. Without a membership all is 0. */
export interface Membership {
  mem_id: number
  /** 1 while it lasts, 2 once it has ended. */
  mem_st: number
  vip_level: number
  vip_score: number
  vip_status: number
}

export const noMembership: Membership = { mem_id: 0, mem_st: 0, vip_level: 0, vip_score: 0, vip_status: 0 }

const others: AuthInfo[] = [
  { u: '1112', mem_info: { mem_id: 1, mem_st: 1 } },
  { u: '1005', mem_info: { mem_id: 3, mem_st: 1 } },
]

/** Others are of the third level. */
const scores: Record<string, Partial<Membership>> = {
  1034: { vip_level: 2, vip_score: 150 },
  1036: { vip_level: 7, vip_score: 320_000 },
  1023: { vip_level: 6, vip_score: 1_200_000 },
}

/** By member: those who can be signed in have one, and a few more. */
export const memberships = worldPart(
  () =>
    new Map(
      [...(Object.values(accounts) as AuthInfo[]), ...others].map(({ u, mem_info }): [number, Membership] => {
        const levels = mem_info?.mem_st === 1 ? { vip_level: 3, vip_score: 820, vip_status: 1 } : {}
        return [Number(u), { ...noMembership, ...mem_info, ...levels, ...scores[u] }]
      }),
    ),
)
