import { Animated } from 'react-native-web'

// An animation that stops looks there for the browser's frames.
Object.assign(globalThis, { global: globalThis })

/** Here the script moves everything. Asked for the native driver, the web version would complain. */
const byScript = <Start extends (target: never, config: never) => unknown>(start: Start) =>
  ((target: never, config: object) => start(target, { ...config, useNativeDriver: false } as never)) as unknown as Start

export const scriptAnimations = {
  timing: byScript(Animated.timing),
  spring: byScript(Animated.spring),
  decay: byScript(Animated.decay),
  event: byScript(Animated.event),
}
