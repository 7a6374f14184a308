import { type ComponentProps, useEffect, useState } from 'react'
import { TipBubble } from '@/components/overlay/TipBubble'
import type { TipGuideManager } from '@/page/content/topic/piece/TipGuideManager'

interface Props extends ComponentProps<typeof TipBubble> {
  manager: TipGuideManager
}

/** A hint that its manager lets show once a day. */
export function TipGuide({ manager, ...bubble }: Props) {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    let isHere = true
    // A page that was left meanwhile has shown nothing.
    manager.canGuide().then(can => {
      if (!can || !isHere) return
      manager.saveLastGuideTime()
      setDue(true)
    })
    return () => {
      isHere = false
    }
  }, [manager])
  return isDue ? <TipBubble {...bubble} /> : null
}
