import { useEffect, useRef } from 'react'
import type { AnimationHandle } from '@/components/motion/AnimationPlayer'

/** A player that surely runs while its owner is shown, and no longer. */
export function usePlayer() {
  const ref = useRef<AnimationHandle>(null)
  useEffect(() => {
    const player = ref.current
    player?.play()
    return () => player?.pause()
  }, [])
  return ref
}
