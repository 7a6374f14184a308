import { use, useEffect, useRef, useState } from 'react'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { PageStateContext } from '@/core/page/PageStateContext'
import { Timers } from '@/core/util/Timers'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { isMemberCentre } from '@/page/growth/intent/isMemberCentre'

/** The page that opens covers the question before that is masked. */
const opening = 500
/** The host may tell of the way back before this page has heard that it is in front. */
const returning = 300

/** Hides the question while the member looks at the gift. `onBack` hears that he has come back from there. */
export function useGiftVisit(onBack: () => void) {
  const { appState } = use(PageStateContext)
  const [showMask, setMask] = useState(false)
  const [{ later, clear }] = useState(() => new Timers())
  const isAway = useRef(false)
  useEffect(() => clear, [clear])

  const lookWhoIsInFront = useEffectEvent(() => {
    if (appState !== 'running' || !isAway.current) return
    isAway.current = false
    setMask(false)
    onBack()
  })
  usePageSwitch(left => {
    if (isAway.current && isMemberCentre(left)) later(returning, lookWhoIsInFront)
  })
  return {
    // Whoever has come back by another way, or never left, has the question before him.
    showMask: showMask && appState !== 'running',
    leave() {
      isAway.current = true
      later(opening, () => setMask(true))
    },
  }
}
