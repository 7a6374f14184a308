/*
 * Lets other content take the place of the children for a moment, once for each storage key.
 * Playing needs the wish, the guest content, a storage that has been read and a flag not yet set.
 * One animated value then drives both looks, fading the children out and the guest in, and back
 * again. At the finish `end` sets the flag, which ends `isPlaying` and takes the guest away.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { useExpiringStorage } from '@/core/storage/useExpiringStorage'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  /** Under which this phone remembers that it has played. */
  storageKey: string
  shouldAnimate?: boolean
  onAnimationEnd?: () => void
  /** Comes for a moment in the place of the children. */
  animatedChildren?: ReactNode
  children?: ReactNode
}

const { Frame, Usual, Guest } = makeParts(() => ({
  Frame: view({}),
  Usual: animatedView({}),
  Guest: animatedView({ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }),
}))

/** Plays once, and never again on this phone. */
export function OnceAnimation({ storageKey, shouldAnimate, onAnimationEnd, animatedChildren, children }: Props) {
  const [hasPlayed, setPlayed, isReady] = useExpiringStorage(`${storageKey}:-1`, false)
  // Without waiting for `isReady`, the default `false` could pass for the stored answer and play
  // the guest a second time.
  const isPlaying = Boolean(shouldAnimate && animatedChildren) && isReady && !hasPlayed
  const [guest] = useState(() => new Animated.Value(0))
  const [look] = useState(() => lookOf(guest))

  // Kept out of the effect's dependencies, so a new `onAnimationEnd` at a redraw does not restart
  // a visit under way.
  const end = useEffectEvent(() => {
    setPlayed(true)
    onAnimationEnd?.()
  })
  useEffect(() => {
    if (!isPlaying) return
    const visit = Animated.sequence([
      Animated.spring(guest, { toValue: 1, tension: 120, friction: 7, useNativeDriver: true }),
      Animated.timing(guest, { toValue: 0, delay: 1600, duration: 250, useNativeDriver: true }),
    ])
    // A visit that is stopped midway, by unmounting for instance, is not finished: the flag stays
    // unset and it may play another time.
    visit.start(({ finished }) => finished && end())
    return () => visit.stop()
  }, [isPlaying, guest])

  return (
    <Frame>
      <Usual style={isPlaying ? look.usual : null}>{children}</Usual>
      {isPlaying ? (
        <Guest pointerEvents="none" style={look.guest}>
          {animatedChildren}
        </Guest>
      ) : null}
    </Frame>
  )
}

/**
 * The two fades overlap: at 0.3 the children are still at 0.4 opacity when the guest begins, at
 * 0.5 they are gone, and at 0.8 the guest is full. The clamps hold the opacities within 0 and 1
 * when the spring overshoots; the scale may go beyond 1.
 */
const lookOf = (guest: Animated.Value) => ({
  usual: { opacity: guest.interpolate({ inputRange: [0, 0.5], outputRange: [1, 0], extrapolate: 'clamp' }) },
  guest: {
    opacity: guest.interpolate({ inputRange: [0.3, 0.8], outputRange: [0, 1], extrapolate: 'clamp' }),
    transform: [{ scale: guest.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] }) }],
  },
})
