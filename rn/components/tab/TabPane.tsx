import { type ReactNode, useState } from 'react'
import { Pane } from '@/components/tab/Pane'

interface Props {
  isActive: boolean
  /** Drops what it holds while another pane is shown. Else that stays as it is. */
  destroyInactiveTabPane?: boolean
  children: ReactNode
}

/** One of several panes in the same place. What it holds is first drawn when it is first shown. */
export function TabPane({ isActive, destroyInactiveTabPane = false, children }: Props) {
  const [wasDrawn, setDrawn] = useState(isActive)
  const isDrawn = isActive || (wasDrawn && !destroyInactiveTabPane)
  if (isDrawn !== wasDrawn) setDrawn(isDrawn)
  return isDrawn ? <Pane isActive={isActive}>{children}</Pane> : null
}
