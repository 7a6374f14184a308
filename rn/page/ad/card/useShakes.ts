import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useAppState } from '@/core/page/useAppState'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { joinShakes } from '@/page/ad/card/joinShakes'
import type { Shake } from '@/page/ad/card/shakeEvents'
import type { AdRecord } from '@/page/record/ad/AdRecord'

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
  const onShake = useEffectEvent((shake?: Shake) => {
    setShaken(true)
    if (shake) onShakeCallback(shake)
  })
  useEffect(() => {
    if (listens) return joinShakes({ react_id, ad, tellsResult }, { onChange: setStartShake, onShake })
  }, [listens, react_id, ad, tellsResult])

  return {
    isStartShake,
    /** Nothing else is drawn by whether it is in view. */
    setInView: useEffectEvent((value: boolean) => canBeShaken && setInView(value)),
  }
}
