/*
 * Asks for the config on mount and again at each refresh signal, and dispatches it to the shared
 * circle state. Only the loading status and the error text stay local, so it has to run below the
 * provider of the dispatch.
 */
import { useEffect, useRef, useState } from 'react'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getConfig } from '@/page/content/circle/alumni/alumniApi'
import { useObserverRefresh } from '@/page/content/circle/alumni/alumniRefresh'
import { useDispatch } from '@/page/content/circle/alumni/alumniState'

/** Loads the member's schools. The status is the empty text once they are here. */
export function useAlumniCircleConfig() {
  const dispatch = useDispatch()
  const [loadingStatus, setStatus] = useState<Exclude<LoadStatus, 'success'> | ''>('')
  const [errMsg, setErrMsg] = useState('')
  const hasLoaded = useRef(false)
  const [requests] = useState(() => new ListRequests())

  const reload = useEffectEvent(async (showsLoading = true) => {
    if (showsLoading) setStatus('loading')
    try {
      const config = await requests.first(getConfig)
      // Without a config, the status and the shared state stay as they are.
      if (!config) return
      hasLoaded.current = true
      // Either list being empty counts as empty, yet the config is still dispatched, so old
      // schools and tabs do not linger.
      setStatus(config.entrance_list?.length && config.tab_list?.length ? '' : 'empty')
      dispatch({ type: 'config', payload: config })
    } catch (error) {
      // It may have taken the place of a request that showed the loader.
      setStatus(shown => (showsLoading || shown === 'loading' ? 'error' : shown))
      setErrMsg(err_to_msg(error))
    }
  })
  useEffect(() => {
    reload()
    return () => requests.drop()
  }, [requests])
  // After a first success a refresh shows no loader, and if it fails the content on screen stays
  // instead of turning into an error.
  useObserverRefresh(() => reload(!hasLoaded.current))
  return { reload, loadingStatus, errMsg }
}
