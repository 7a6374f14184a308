import type { ReactNode } from 'react'
import { useMovedRows } from '@/components/list/useMovedRows'
import { GroundContext } from '@/components/touch/Ground'

interface Props {
  /** What a tap can take away. */
  items: readonly unknown[]
  /** They, and all that moves when one of them goes. */
  children: ReactNode
}

/**
 * For chosen words and the like, outside of a `KTFlatList`: what moves up under the finger when one has gone takes no tap
 * until the finger has paused. The second half of a double tap would take away the next one.
 */
export const Removable = ({ items, children }: Props) => (
  <GroundContext value={useMovedRows({ data: items })}>{children}</GroundContext>
)
