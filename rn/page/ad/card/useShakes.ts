import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useAppState } from '@/core/page/useAppState'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AdRecord } from '@/page/ad/AdRecord'
import { ShakeListener } from '@/page/ad/card/ShakeListener'
import { phoneShaken, type Shake, shakesEnded } from '@/page/ad/card/shakeEvents'

interface Options {
  ad: AdRecord
  tellsResult?: boolean
  onShakeCallback: (shake: Shake) => void
}

/** While an ad that can be shaken is in view, and its page in front, the host listens for that. */
export function useShakes({ ad, tellsResult, onShakeCallback }: Options) {
  const { react_id } = usePageContext()
  const [isStartShake, setStartShake] = useState(false)
  const [isInView, setInView] = useState(false)
  const [isInFront, setInFront] = useState(true)
  /** Once is enough, until the member is back from the ad's page: the phone still moves while that opens. */
  const [isShaken, setShaken] = useState(false)
  useAppState({
    onAppStateChange(state) {
      setInFront(state === 'running')
      setShaken(false)
    },
  })

  const canBeShaken = Boolean(ad.extra?.click_area)
  const listens = isInView && isInFront && !isShaken && canBeShaken && !ad.isClosed
  useEffect(() => {
    if (!listens) return
    const listener = new ShakeListener({ react_id, ad, tellsResult, onChange: setStartShake })
    listener.handleChangeShakeListener(1)
    return () => {
      setStartShake(false)
      listener.handleChangeShakeListener(0)
    }
  }, [listens, react_id, ad, tellsResult])

  const takeShake = useEffectEvent(onShakeCallback)
  useEffect(() => {
    if (!listens) return
    let isDone = false
    const isOurs = (event: Shake) => isSameId(event.react_id, react_id) && isSameId(event.adId, ad.id)
    const ends = [
      phoneShaken.hear(event => {
        if (isDone || !isOurs(event)) return
        isDone = true
        setShaken(true)
        takeShake(event)
      }),
      shakesEnded.hear(({ adId }) => isSameId(adId, ad.id) && setStartShake(false)),
    ]
    return () => {
      for (const end of ends) end()
    }
  }, [listens, react_id, ad])

  return {
    isStartShake,
    /** Nothing else is drawn by whether it is in view. */
    setInView: useEffectEvent((value: boolean) => canBeShaken && setInView(value)),
  }
}
