import { useEffect, useEffectEvent, useState } from 'react'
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

  useEffect(() => {
    setShown((!isRefreshing && text) || '')
  }, [text, isRefreshing])

  return shown ? <PassingTip text={shown} onPassed={() => setShown('')} /> : null
}

function PassingTip({ text, onPassed }: { text: string; onPassed: () => void }) {
  const [opacity] = useState(() => new Animated.Value(0))
  const passed = useEffectEvent(onPassed)

  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: true })
    const passing = Animated.sequence([fadeTo(1), Animated.delay(1500), fadeTo(0)])
    passing.start(({ finished }) => finished && passed())
    return () => passing.stop()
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
