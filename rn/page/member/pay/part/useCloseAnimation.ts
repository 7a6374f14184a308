import { useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, type View, type ViewStyle } from 'react-native'
import { measureLayout } from '@/components/layout/measure'
import { withTimeout } from '@/page/member/pay/model/withTimeout'

/** A place in the window. */
interface Place {
  x: number
  y: number
  width: number
  height: number
}

export interface CloseTarget {
  getLayout: () => Place | undefined | Promise<Place | undefined>
}

const lasts = 320
const patience = 1000

const placeOf = async (view: View | null): Promise<Place | undefined> => {
  const place = view ? await withTimeout(measureLayout(view), undefined, patience) : undefined
  return place && { x: place.pageX, y: place.pageY, width: place.width, height: place.height }
}

const hasSize = (place?: Place): place is Place => Boolean(place && place.width > 0 && place.height > 0)

const centreOf = ({ x, y, width, height }: Place) => ({ x: x + width / 2, y: y + height / 2 })

/** The content shrinks to a point on its way to the target, while what lies behind it clears up. */
function flightOf(progress: Animated.Value, from: Place, to: Place) {
  const dx = centreOf(to).x - centreOf(from).x
  const dy = centreOf(to).y - centreOf(from).y
  const along = (inputRange: number[], outputRange: number[]) => progress.interpolate({ inputRange, outputRange })
  const back = (distance: number) => along([0, 0.12, 1], [-distance, -0.95 * distance, 0])
  const panel = {
    opacity: along([0, 0.65, 1], [1, 0.82, 0.12]),
    transform: [
      { translateX: dx },
      { translateY: dy },
      { scale: along([0, 0.18, 1], [1, 0.96, 0.01]) },
      { translateX: back(dx) },
      { translateY: back(dy) },
    ],
  }
  // The layers that take them are animated ones.
  return { panel, backdrop: { opacity: along([0, 1], [1, 0]) } } as unknown as Record<
    'panel' | 'backdrop',
    StyleProp<ViewStyle>
  >
}

/** Lets a sheet fly into an element of its page when it closes. */
export function useCloseAnimation() {
  const [flight, setFlight] = useState<ReturnType<typeof flightOf>>()
  const [progress] = useState(() => new Animated.Value(0))
  const isRunning = useRef(false)

  async function runCloseAnimation(target: CloseTarget | undefined, content: View | null, close: () => void) {
    if (!target) return close()
    if (isRunning.current) return
    isRunning.current = true
    const end = (isClosing: boolean) => {
      isRunning.current = false
      if (isClosing) close()
      else setFlight(undefined)
    }
    try {
      progress.setValue(0)
      const [from, to] = await Promise.all([placeOf(content), withTimeout(target.getLayout(), undefined)])
      if (!hasSize(from) || !hasSize(to)) return end(true)
      setFlight(flightOf(progress, from, to))
      requestAnimationFrame(() =>
        Animated.timing(progress, {
          toValue: 1,
          duration: lasts,
          easing: Easing.out(Easing.cubic),
          useNativeDriver: true,
        }).start(({ finished }) => end(finished)),
      )
    } catch {
      setFlight(undefined)
      end(true)
    }
  }

  return {
    flight,
    runCloseAnimation,
    /** It is where it was: for a sheet that has gone, and may open again. */
    reset: () => setFlight(undefined),
  }
}
