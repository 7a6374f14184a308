import { useMemo } from 'react'
import type { BurstHandle, PlayStatus } from '@/components/motion/PlayStatus'
import { type FireWorkOptions, useFireWorkAnimation } from '@/components/motion/useFireWorkAnimation'

interface PressAnimation extends BurstHandle {
  /** Drawn by the caller, in the box that is pressed. */
  animatedIcons: ReturnType<typeof useFireWorkAnimation>['animatedIcons']
}

const still: PressAnimation = { animatedIcons: [], play() {}, getPlayStatus: (): PlayStatus => 'idle' }

/** What happens around a button when it is pressed: a "firework", or nothing. */
export function usePressAnimation(type?: string, options?: FireWorkOptions): PressAnimation {
  const isFirework = type === 'firework'
  const { animatedIcons, fireWorkPlay: play, getPlayStatus } = useFireWorkAnimation(isFirework, options)
  return useMemo(
    () => (isFirework ? { animatedIcons, play, getPlayStatus } : still),
    [isFirework, animatedIcons, play, getPlayStatus],
  )
}
