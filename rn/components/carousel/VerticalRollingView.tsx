import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import {
  Alert,
  Animated,
  Dimensions,
  type ImageStyle,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { RollingItem } from '@/components/carousel/RollingItem'
import { useIsShown } from '@/components/carousel/useIsShown'
import { useInterval } from '@/components/hook/useInterval'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'

export interface RollingRecord {
  uri?: string
  img_style?: StyleProp<ImageStyle>
  content?: string
  content_style?: StyleProp<TextStyle>
}

export interface RollingHandle {
  /** Begins to roll, if there is more than one item by now. */
  startTimer: () => void
}

interface Props<Item> {
  ref?: Ref<RollingHandle>
  data?: readonly Item[]
  /** Milliseconds of a roll, and between two. */
  duration?: number
  stayTime?: number
  fontSize?: number
  viewHeight?: number
  /** Centres the content. */
  contentPosition?: boolean
  renderLine?: (item: Item) => ReactNode
  startNow?: boolean
  onClick?: (item: Item) => void
  /** Told which item is in view: the first, and each that rolls in. */
  onRoll?: (index: number) => void
  style?: StyleProp<ViewStyle>
}

const { width } = Dimensions.get('window')

const { Frame, Box, Row } = makeParts(() => ({
  Frame: view({ alignItems: 'center', justifyContent: 'center' }),
  Box: view({ width: '100%', height: '100%', overflow: 'hidden' }),
  Row: animatedView({ width: '100%' }),
}))

const askForHandler = () => Alert.alert('提示', '请传入onClick方法')

/** Short items, one at a time, that roll upwards. */
export function VerticalRollingView<Item extends RollingRecord>({
  ref,
  data = [],
  duration = 500,
  stayTime = 5000,
  fontSize = 0.036 * width,
  viewHeight: usualHeight = 0.2 * width,
  contentPosition = false,
  renderLine,
  startNow = false,
  onClick = askForHandler,
  onRoll,
  style,
}: Props<Item>) {
  const { view, isShown } = useIsShown()
  // The member may have chosen larger letters.
  const viewHeight = usualHeight * Math.max(1, PixelRatio.getFontScale())
  const [isStarted, setStarted] = useState(startNow && data.length > 1)
  useImperativeHandle(ref, () => ({ startTimer: () => data.length > 1 && setStarted(true) }), [data.length])

  // Of two rows one is in view; the other waits below it with the next item. A row's place: 0 in view, 1 below, -1 above.
  const [{ reached, inFront }, setTurn] = useState({ reached: 0, inFront: 0 })
  const [tops] = useState(() => [new Animated.Value(0), new Animated.Value(1)] as const)
  // The one in view may be gone from a new list.
  const current = reached < data.length ? reached : 0
  const next = current + 1 < data.length ? current + 1 : 0
  // Not when a roll ends: the one that this view's own end cuts short brings nothing into view.
  const tellRoll = useEffectEvent((index: number) => void onRoll?.(index))
  useEffect(() => tellRoll(current), [current])

  const motion = useRef<Animated.CompositeAnimation>(undefined)
  const roll = () => {
    const [leaving, coming] = inFront === 0 ? tops : [tops[1], tops[0]]
    const move = (top: Animated.Value, toValue: number) =>
      Animated.timing(top, { toValue, duration, useNativeDriver: true, isInteraction: false })
    motion.current = Animated.parallel([move(leaving, -1), move(coming, 0)])
    motion.current.start(() => {
      coming.setValue(0)
      leaving.setValue(1)
      setTurn({ reached: next, inFront: 1 - inFront })
    })
  }
  useInterval(roll, isStarted && isShown && data.length > 1 ? stayTime : 0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a roll ends at once when nobody can see it
  useEffect(() => () => motion.current?.stop(), [isShown])

  const rows = tops.map((top, row) => {
    const item = data[row === inFront ? current : next]
    const translateY = top.interpolate({ inputRange: [-1, 1], outputRange: [-viewHeight, viewHeight] })
    return item && (row === inFront || data.length > 1) ? (
      <Row
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay, their items change
        key={row}
        aria-hidden={row !== inFront}
        style={[row === 1 && styles.above, { height: viewHeight, transform: [{ translateY }] }]}
      >
        {renderLine ? (
          renderLine(item)
        ) : (
          <RollingItem item={item} fontSize={fontSize} centred={contentPosition} onPress={() => onClick(item)} />
        )}
      </Row>
    ) : null
  })
  return (
    <Frame ref={view} style={[style, { height: viewHeight }]}>
      {data.length > 0 ? <Box>{rows}</Box> : null}
    </Frame>
  )
}

const styles = StyleSheet.create({ above: { position: 'absolute', top: 0 } })
