import LottieView, { type AnimationObject } from 'lottie-react-native'
import { type Ref, use, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { type StyleProp, UIManager, View, type ViewStyle } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

export interface AnimationHandle {
  /** Plays from the start. */
  play: () => void
  pause: () => void
}

interface Props {
  /** A file of `@/resource/kit/animation`. */
  source: AnimationObject
  ref?: Ref<AnimationHandle>
  autoPlay?: boolean
  loop?: boolean
  /** Only what does not loop has an end. */
  onEnd?: () => void
  /** Needs a size. */
  style: StyleProp<ViewStyle>
}

/** Plays an animation file. One that loops by itself rests while its page or its tab does. */
export const AnimationPlayer = (props: Props) =>
  UIManager.hasViewManagerConfig('LottieAnimationView') ? <Player {...props} /> : <Missing {...props} />

function Player({ source, ref, autoPlay = false, loop = false, onEnd, style }: Props) {
  const view = useRef<LottieView>(null)
  useImperativeHandle(ref, () => view.current as AnimationHandle, [])

  const goesOn = autoPlay && loop
  const isInFront = use(PageStateContext).appState === 'running'
  // The device takes no orders for a view that is gone.
  useLayoutEffect(() => {
    if (!goesOn || !isInFront) return
    const player = view.current
    player?.play()
    return () => player?.pause()
  }, [goesOn, isInFront])

  return (
    <LottieView
      ref={view}
      source={source}
      autoPlay={autoPlay && !loop}
      loop={loop}
      onAnimationFinish={isCancelled => isCancelled || onEnd?.()}
      style={style}
    />
  )
}

/** A host without the player leaves the place empty. What waits for the end still goes on. */
function Missing({ ref, autoPlay, loop, onEnd, style }: Props) {
  const end = useEffectEvent(() => loop || onEnd?.())
  useEffect(() => {
    if (autoPlay) end()
  }, [autoPlay])
  useImperativeHandle(ref, () => ({ play: () => void (loop || onEnd?.()), pause() {} }), [loop, onEnd])
  return <View style={style} />
}
