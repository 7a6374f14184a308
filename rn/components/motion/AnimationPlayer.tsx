import LottieView, { type AnimationObject } from 'lottie-react-native'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react'
import { type StyleProp, UIManager, View, type ViewStyle } from 'react-native'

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

/** Plays an animation file. */
export function AnimationPlayer({ source, ref, autoPlay = false, loop = false, onEnd, style }: Props) {
  if (!UIManager.hasViewManagerConfig('LottieAnimationView')) {
    return <Missing ref={ref} autoPlay={autoPlay} onEnd={loop ? undefined : onEnd} style={style} />
  }
  return (
    <LottieView
      ref={ref as Ref<LottieView>}
      source={source}
      autoPlay={autoPlay}
      loop={loop}
      onAnimationFinish={isCancelled => isCancelled || onEnd?.()}
      style={style}
    />
  )
}

/** A host without the player leaves the place empty. What waits for the end still goes on. */
function Missing({ ref, autoPlay, onEnd, style }: Omit<Props, 'source' | 'loop'>) {
  const play = useEffectEvent(() => onEnd?.())
  useEffect(() => {
    if (autoPlay) play()
  }, [autoPlay])
  useImperativeHandle(ref, () => ({ play: () => onEnd?.(), pause() {} }), [onEnd])
  return <View style={style} />
}
