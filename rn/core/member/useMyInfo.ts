import { useEffect, useState } from 'react'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'

/** The member's own record; an empty one until the host has given it. */
export function useMyInfo(tag = 'useMyInfo') {
  const [info, setInfo] = useState<UserV3>({})
  // biome-ignore lint/correctness/useExhaustiveDependencies: the host is asked once
  useEffect(() => {
    getMyInfoPromise(tag).then(record => record && setInfo(record))
  }, [])
  return info
}
