import { isEqual } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { askWithNews } from '@/core/events/askWithNews'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { kel_get } from '@/core/request/kel_get'
import { setCacheData } from '@/core/storage/hostStorage'
import { loadCompletion, loadMine } from '@/page/profile/me/loadMine'
import { localdefaultMyInfo } from '@/page/profile/me/localdefaultMyInfo'
import { type MineRecord, mineRecord } from '@/page/profile/me/MineRecord'

/** Where the host keeps the tab as it was. */
export const mineCacheKey = ({ u }: Pick<AuthInfo, 'u'>) => `rn_me_tab_cache_${u}`

/** The own record of the server, which the host has at once. One that is saved meanwhile is newer. */
async function fetchOwnRecord() {
  const { user } = await askWithNews(
    () => kel_get<{ user?: unknown }>('user/v3/get'),
    news => userInfoChanged.hear(saved => news(reply => Object.assign(reply, { user: saved }))),
  )
  const own = readUserV3(user)
  if (own) KeltoNative.updateMyInfo?.(own, true)
  return own
}

/**
 * What the me tab shows, and how to load it anew. Until the server has answered, that is the record of an earlier run,
 * which may come late; a failed load leaves all as it is.
 */
export function useFetchMine(auth_info: AuthInfo, initial?: MineRecord | null) {
  const [loaded, setLoaded] = useState<MineRecord>()
  const [own, setOwn] = useState<UserV3>()
  const [hasFailed, setFailed] = useState(false)
  const latest = useRef(0)
  const fetched = useRef<UserV3>(undefined)
  const changes = useRef(0)

  /** What was saved may have been missing: the tab may be in front, as when the picture is changed there. */
  const askCompletion = async () => {
    changes.current += 1
    const change = changes.current
    const profile_completion_data = await loadCompletion().catch(() => undefined)
    if (!profile_completion_data || change !== changes.current) return
    setLoaded(now => now && mineRecord({ ...now, profile_completion_data }))
  }

  const [refresh] = useState(() => async () => {
    latest.current += 1
    const turn = latest.current
    const change = changes.current
    const ownRecord = fetchOwnRecord().catch(() => getMyInfoPromise('useFetchMine'))
    ownRecord.then(info => {
      fetched.current = info
      if (info) setOwn(info)
    })
    const [info, mine] = await Promise.all([ownRecord, loadMine(auth_info)])
    if (turn !== latest.current) return
    setFailed(!mine)
    if (!mine) return
    setCacheData(mineCacheKey(auth_info), { ...mine, info })
    setLoaded(mine)
    if (change !== changes.current) void askCompletion()
  })

  useBroadcast(userInfoChanged, info => {
    setOwn(info)
    // The host also tells what the tab itself has just fetched.
    if (!isEqual(info, fetched.current)) void askCompletion()
  })
  useEffect(() => {
    getMyInfoPromise('useFetchMine').then(info => info && setOwn(newer => newer ?? info))
    refresh()
  }, [refresh])

  const shown = loaded ?? (initial?.info ? initial : own && localdefaultMyInfo)
  const mine: MineRecord = { ...shown, info: own ?? initial?.info }
  // What an earlier run has left is as good as new.
  const isKnown = loaded || initial?.info
  const status: LoadStatus = isKnown ? 'success' : hasFailed ? 'error' : 'loading'
  return [mine, refresh, status] as const
}
