import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { kt_get } from '@/core/request/kt_get'

interface Joined {
  data?: object
  /** Whether the request has come back, failed or not. */
  init: boolean
}

/** Who is new among a member's people. It is asked once. */
export function useNewJoinList(u2: number | string = '') {
  const [joined, setJoined] = useState<Joined>({ data: {}, init: false })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the member of the first drawing
  useEffect(() => {
    kt_get<{ data?: object }>('sdk/network/get_cmf_new_join_list', { u2 }, AppConfig.node)
      .catch(() => undefined)
      .then(reply => setJoined({ data: reply?.data, init: true }))
  }, [])
  return joined
}
