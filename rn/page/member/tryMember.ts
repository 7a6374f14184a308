import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

export const tryMember = record({
  /** 1 when the member may try a membership. */
  match: number,
  /** In yuan. */
  cost: number,
  days: number,
})
/** A membership on trial. */
export interface TryMember extends Shaped<typeof tryMember> {}

export const getMemberMatchTryMember = (params?: object) =>
  kel_get('/member/match_try_member', params, AppConfig.online_url).then(readAs(tryMember))

/** The same with whether the member may. It never fails. */
export async function getTryMember(params?: object): Promise<TryMember & { try_st?: boolean }> {
  const offer = await getMemberMatchTryMember(params).catch(() => undefined)
  return offer ? { ...offer, try_st: Boolean(offer.match) } : {}
}

export function useMatchTryMember() {
  const [isMatch, setMatch] = useState(false)
  useEffect(() => {
    getTryMember().then(({ try_st = false }) => setMatch(try_st))
  }, [])
  return isMatch
}
