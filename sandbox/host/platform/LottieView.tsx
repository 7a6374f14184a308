import type { LottieViewProps } from 'lottie-react-native'
import type { AnimationItem } from 'lottie-web'
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native-web'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props extends LottieViewProps {
  ref?: Ref<{ play: () => void; pause: () => void }>
}

/** Stands in for the library of the same name: a player that the browser has, loaded once the phone has time. */
export default function LottieView({ source, ref, autoPlay = false, loop = true, onAnimationFinish, style }: Props) {
  const place = useRef<View>(null)
  const animation = useRef<AnimationItem>(null)
  const plays = useRef(autoPlay)
  const finish = useEffectEvent(() => onAnimationFinish?.(false))

  useEffect(() => {
    const container = place.current as unknown as HTMLElement
    // As on the device, nothing moves while it is out of sight.
    const sight = new IntersectionObserver(([entry]) => {
      if (entry?.isIntersecting && plays.current) animation.current?.play()
      else animation.current?.pause()
    })
    let isGone = false
    loadPlayer().then(player => {
      if (isGone || !player) return
      // The player writes into what it is given.
      const item = player.loadAnimation({ container, loop, autoplay: false, animationData: structuredClone(source) })
      item.addEventListener('complete', () => {
        plays.current = false
        finish()
      })
      animation.current = item
      sight.observe(container)
    })
    return () => {
      isGone = true
      sight.disconnect()
      animation.current?.destroy()
      animation.current = null
    }
  }, [source, loop])

  useImperativeHandle(
    ref,
    () => ({
      play() {
        plays.current = true
        animation.current?.goToAndPlay(0)
      },
      pause() {
        plays.current = false
        animation.current?.pause()
      },
    }),
    [],
  )
  return <View ref={place} aria-hidden style={style} />
}

/** The page of the unit tests has no canvas, without which the player does not start. */
const loadPlayer = async () =>
  document.createElement('canvas').getContext('2d') && (await import('lottie-web/build/player/lottie_light')).default

// The device has it from the start: an animation that comes late leaves a hole.
globalThis.requestIdleCallback?.(() => void loadPlayer())
