import type { AuthInfo } from '@/core/page/AuthInfo'
import { accounts } from './accounts'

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

/** Only those who can be signed in have one. */
export const makeMemberships = () =>
  new Map(
    (Object.values(accounts) as AuthInfo[]).map(({ u, mem_info }): [number, Membership] => {
      const levels = mem_info?.mem_st === 1 ? { vip_level: 3, vip_score: 1260, vip_status: 1 } : {}
      return [Number(u), { ...noMembership, ...mem_info, ...levels }]
    }),
  )
