import { type RefObject, useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  text?: string
  isRefreshing: boolean
  listHeight: RefObject<number>
}

const { Edge, Pill, Words } = makeParts(tokens => ({
  Edge: view({ height: 0, zIndex: 1, alignItems: 'center' }),
  Pill: animatedView({
    position: 'absolute',
    maxWidth: '80%',
    height: 32,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

/**
 * Tells for a moment what a refresh has brought, at the upper edge of the list. It comes after that: whoever measures what
 * stands here finds the list first.
 */
export function RefreshTip({ text, isRefreshing, listHeight }: Props) {
  const [shown, setShown] = useState('')
  // A list that is drawn anew finds the text of a refresh long past.
  const isOld = useRef(true)

  useEffect(() => {
    setShown((!isOld.current && !isRefreshing && text) || '')
    isOld.current = false
  }, [text, isRefreshing])

  return shown ? <PassingTip text={shown} top={12 - listHeight.current} onPassed={() => setShown('')} /> : null
}

function PassingTip({ text, top, onPassed }: { text: string; top: number; onPassed: () => void }) {
  const [opacity] = useState(() => new Animated.Value(0))
  const passed = useEffectEvent(onPassed)

  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: true })
    fadeTo(1).start()
    // Not an animation's delay: members may have switched animations off.
    const timer = setTimeout(() => fadeTo(0).start(passed), 1800)
    return () => clearTimeout(timer)
  }, [opacity])

  return (
    <Edge>
      <Pill style={{ top, opacity }}>
        <Words numberOfLines={1} accessibilityLiveRegion="polite">
          {text}
        </Words>
      </Pill>
    </Edge>
  )
}
