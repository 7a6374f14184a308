import { type ReactNode, useState } from 'react'
import { Pane } from '@/components/tab/Pane'
import { useReadNext } from '@/core/page/useReadNext'

interface Props {
  isActive: boolean
  /** Another one whenever what was tapped has given way to this: who has the page read aloud goes on here. */
  arrival?: object
  /** Drops what it holds while another pane is shown. Else that stays as it is. */
  destroyInactiveTabPane?: boolean
  children: ReactNode
}

/** One of several panes in the same place. What it holds is first drawn when it is first shown. */
export function TabPane({ isActive, arrival, destroyInactiveTabPane = false, children }: Props) {
  const pane = useReadNext(isActive && arrival)
  const [wasDrawn, setDrawn] = useState(isActive)
  const isDrawn = isActive || (wasDrawn && !destroyInactiveTabPane)
  if (isDrawn !== wasDrawn) setDrawn(isDrawn)
  if (!isDrawn) return null
  return (
    <Pane ref={pane} isActive={isActive}>
      {children}
    </Pane>
  )
}
