import { type ReactNode, useLayoutEffect, useState } from 'react'
import { Ground, GroundContext } from '@/components/touch/Ground'

interface Props {
  /** Changes whenever something else has come to lie there. Without it only the beginning counts. */
  after?: unknown
  children: ReactNode
}

/**
 * Holds what comes under the finger by itself: a sheet that nobody asked for, an offer that loads late, the choice that
 * moves up when another has gone. It takes no taps until the member had time to see it, and the finger has paused. Rows
 * of a `KTFlatList` are held so already.
 */
export function Settling({ after, children }: Props) {
  const [ground] = useState(() => new Ground())
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change begins the pause anew
  useLayoutEffect(ground.disturb, [ground, after])
  return <GroundContext value={ground}>{children}</GroundContext>
}
