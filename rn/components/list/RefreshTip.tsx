import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, view } from '@/components/parts/Part'

interface Props {
  text?: string
  isRefreshing: boolean
}

const { Edge, Pill, Words } = makeParts(tokens => ({
  Edge: view({ height: 0, zIndex: 1, alignItems: 'center' }),
  Pill: animatedView({
    position: 'absolute',
    top: 12,
    maxWidth: '80%',
    height: 32,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

/** Stands at the upper edge of the list that follows it, and tells for a moment what a refresh has brought. */
export function RefreshTip({ text, isRefreshing }: Props) {
  const [shown, setShown] = useState('')
  // A list that is drawn anew finds the text of a refresh long past.
  const isOld = useRef(true)

  useEffect(() => {
    setShown((!isOld.current && !isRefreshing && text) || '')
    isOld.current = false
  }, [text, isRefreshing])

  return shown ? <PassingTip text={shown} onPassed={() => setShown('')} /> : null
}

function PassingTip({ text, onPassed }: { text: string; onPassed: () => void }) {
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
      <Pill style={{ opacity }}>
        <Words numberOfLines={1} accessibilityLiveRegion="polite">
          {text}
        </Words>
      </Pill>
    </Edge>
  )
}
