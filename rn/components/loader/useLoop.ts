import { use, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'

/** A value from 0 that runs through the same animation again and again, while its page is in front. */
export function useLoop(makeTurn: (value: Animated.Value) => Animated.CompositeAnimation) {
  const [value] = useState(() => new Animated.Value(0))
  const { appState } = use(PageStateContext)

  useEffect(() => {
    if (appState === 'paused') return
    value.setValue(0)
    const loop = Animated.loop(makeTurn(value))
    loop.start()
    return () => loop.stop()
  }, [appState, makeTurn, value])

  return value
}
