/*
 * Asks for the member's own record once after mounting; level and status are 0 until it comes, and
 * remain so if it fails.
 */
import { useEffect, useState } from 'react'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { number } from '@/core/record/values'

/** The member's level, as the host knows it. */
export function useMyVipLevel() {
  const [vip, setVip] = useState({ level: 0, status: 0 })
  useEffect(() => {
    getMyInfoPromise('useMyVipLevel').then(
      own => own && setVip({ level: number(own.vip_level) ?? 0, status: number(own.vip_status) ?? 0 }),
      () => {},
    )
  }, [])
  return vip
}
