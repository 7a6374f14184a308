import { type ComponentProps, useEffect, useState } from 'react'
import { TipBubble } from '@/components/overlay/TipBubble'
import { useHintTurn } from '@/core/page/useHintTurn'
import type { TipGuideManager } from '@/page/content/topic/piece/TipGuideManager'

interface Props extends ComponentProps<typeof TipBubble> {
  manager: TipGuideManager
}

/** A hint that its manager lets show once a day. */
export function TipGuide({ manager, ...bubble }: Props) {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    let isHere = true
    manager.canGuide().then(can => isHere && setDue(can))
    return () => {
      isHere = false
    }
  }, [manager])
  // One that was left, or waits for another, has shown nothing.
  const isShown = useHintTurn(isDue)
  useEffect(() => {
    if (isShown) manager.saveLastGuideTime()
  }, [isShown, manager])
  return isShown ? <TipBubble {...bubble} onClose={() => setDue(false)} /> : null
}
