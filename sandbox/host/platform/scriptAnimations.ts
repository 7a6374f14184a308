import { Animated, Platform } from 'react-native-web'

// An animation that stops looks there for the browser's frames.
Object.assign(globalThis, { global: globalThis })

/** Here the script moves everything. Asked for the native driver, the web version would complain. */
const byScript = <Start extends (target: never, config: never) => unknown>(start: Start) =>
  ((target: never, config: object) => start(target, { ...config, useNativeDriver: false } as never)) as unknown as Start

const motions = {
  timing: byScript(Animated.timing),
  spring: byScript(Animated.spring),
  decay: byScript(Animated.decay),
  event: byScript(Animated.event),
}

/**
 * In tests the web version jumps to the end and tells it within `start`: who then starts the next motion would never
 * come to an end. Here it is told in a later task, as on the device.
 */
const endingLater = <Make extends (...given: never[]) => Animated.CompositeAnimation>(make: Make) =>
  ((...given) => {
    const animation = make(...given)
    let end: (finished: boolean) => void = () => {}
    return {
      ...animation,
      start(tell) {
        animation.start()
        const timer = setTimeout(() => end(true))
        end = finished => {
          clearTimeout(timer)
          end = () => {}
          tell?.({ finished })
        }
      },
      stop: () => end(false),
    }
  }) as Make

export const scriptAnimations = Platform.isTesting
  ? {
      ...motions,
      timing: endingLater(motions.timing),
      spring: endingLater(motions.spring),
      sequence: endingLater(Animated.sequence),
      parallel: endingLater(Animated.parallel),
      stagger: endingLater(Animated.stagger),
      delay: endingLater(Animated.delay),
    }
  : motions
