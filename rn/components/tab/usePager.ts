import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native'

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

interface Options {
  initialPage: number
  /** Of a page. */
  width: number
  count: number
  onChangeTab?: (change: { i: number }) => void
}

/** How long a scroll view that was sent to a page may stand still on its way. */
const patience = 200

/** Pages side by side in a scroll view. Swiping draws nothing until another page is reached. */
export function usePager({ initialPage, width, count, onChangeTab }: Options) {
  const list = useRef<ScrollView>(null)
  const [current, setCurrent] = useState(initialPage)
  const activeTab = Math.max(0, Math.min(current, count - 1))
  // A page is drawn when something of it first comes into sight.
  const [seen, setSeen] = useState<readonly number[]>([activeTab])
  /** The page that a tab has sent the scroll view to. */
  const goal = useRef<number>(undefined)
  const standstill = useRef<ReturnType<typeof setTimeout>>(undefined)

  const see = (...pages: number[]) => {
    if (pages.some(page => !seen.includes(page))) setSeen([...new Set([...seen, ...pages])])
  }
  const arrive = (page: number) => {
    goal.current = undefined
    see(page)
    if (page === activeTab) return
    setCurrent(page)
    onChangeTab?.({ i: page })
  }

  const follow = (x: number, hasStopped = false) => {
    const place = Math.max(0, Math.min(x / width, count - 1))
    const page = Math.round(place)
    const isAtPage = hasStopped || Math.abs(place - page) < 0.01
    clearTimeout(standstill.current)
    if (goal.current !== undefined && !(isAtPage && page === goal.current)) {
      // A finger may have stopped it elsewhere.
      standstill.current = setTimeout(() => arrive(page), patience)
    } else if (isAtPage) {
      arrive(page)
    } else {
      see(Math.floor(place), Math.ceil(place))
    }
  }
  const latest = useRef(follow)
  latest.current = follow
  useEffect(() => () => clearTimeout(standstill.current), [])

  const [scrollX] = useState(() => new Animated.Value(activeTab * width))
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: true,
      listener: ({ nativeEvent }: ScrollEvent) => latest.current(nativeEvent.contentOffset.x),
    }),
  )
  const scrollValue = useMemo(() => Animated.divide(scrollX, width || 1), [scrollX, width])

  // Where it stands when it is first drawn, and whenever its width changes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: later on, only the scroll view moves itself
  const contentOffset = useMemo(() => ({ x: activeTab * width, y: 0 }), [width])
  useLayoutEffect(() => {
    scrollX.setValue(contentOffset.x)
    list.current?.scrollTo({ ...contentOffset, animated: false })
  }, [scrollX, contentOffset])

  const goToPage = (page: number, animated = true) => {
    if (page === activeTab || page < 0 || page >= count) return
    arrive(page)
    goal.current = page
    list.current?.scrollTo({ x: page * width, animated })
  }
  const scrollProps = {
    ref: list,
    contentOffset,
    onScroll,
    // The last scroll event may come short of the page, and so may the scroll view itself.
    onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => follow(nativeEvent.contentOffset.x, true),
  }
  return { scrollProps, scrollValue, activeTab, seen, goToPage }
}
