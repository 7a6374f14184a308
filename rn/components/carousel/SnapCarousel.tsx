import { type ReactElement, useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react'
import { type Animated, type FlatList, type StyleProp, View, type ViewStyle } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props<Item> {
  data: readonly Item[]
  renderItem: (item: Item, index: number) => ReactElement | null
  keyExtractor: (item: Item, index: number) => string
  itemWidth: number
  /** Between two cards. */
  gap?: number
  /** Before the first card, and after the last. */
  inset?: number
  /** The card that rests there. Another one moves it. */
  index?: number
  /** Another card has come to rest. */
  onSnapToItem?: (index: number) => void
  /** Follows the finger, for cards that change on their way. */
  scrollOffset?: Animated.Value
  style?: StyleProp<ViewStyle>
}

/** Not every platform tells when it stands still. */
const silence = 100

/** Cards narrower than the screen, which come to rest one by one. Only those near it are drawn, however many there are. */
export function SnapCarousel<Item>({
  data,
  renderItem,
  keyExtractor,
  itemWidth,
  gap = 8,
  inset = 16,
  index = 0,
  onSnapToItem,
  scrollOffset,
  style,
}: Props<Item>) {
  const step = itemWidth + gap
  const list = useRef<FlatList<Item>>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  /** Where the finger has left it. */
  const rested = useRef(index)
  useEffect(() => {
    if (index === rested.current) return
    rested.current = index
    list.current?.scrollToOffset({ offset: index * step, animated: true })
  }, [index, step])

  /** The card that rests there stays when others before it have left. */
  const rows = useRef(data)
  const keepCard = useEffectEvent((before: readonly Item[]) => {
    const card = before[rested.current]
    if (card === undefined) return
    const key = keyExtractor(card, rested.current)
    const place = data.findIndex((item, at) => keyExtractor(item, at) === key)
    if (place < 0 || place === rested.current) return
    rested.current = place
    list.current?.scrollToOffset({ offset: place * step, animated: false })
    onSnapToItem?.(place)
  })
  useLayoutEffect(() => {
    if (rows.current !== data) keepCard(rows.current)
    rows.current = data
  }, [data])

  const settle = (x: number) => {
    const next = Math.max(0, Math.min(Math.round(x / step), data.length - 1))
    if (next === rested.current) return
    rested.current = next
    onSnapToItem?.(next)
  }
  const latest = useRef(settle)
  latest.current = settle

  const renderCard = useCallback(
    ({ item, index }: { item: Item; index: number }) => (
      <View style={{ width: itemWidth, marginRight: gap }}>{renderItem(item, index)}</View>
    ),
    [renderItem, itemWidth, gap],
  )
  const room = useMemo(() => ({ paddingLeft: inset, paddingRight: Math.max(0, inset - gap) }), [inset, gap])

  return (
    <KTFlatList
      ref={list}
      horizontal
      data={data}
      renderItem={renderCard}
      keyExtractor={keyExtractor}
      getItemLayout={(_, place) => ({ length: step, offset: place * step, index: place })}
      initialScrollIndex={data.length > 0 ? Math.min(index, data.length - 1) : undefined}
      initialNumToRender={3}
      windowSize={3}
      pagingEnabled
      snapToInterval={step}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        scrollOffset?.setValue(contentOffset.x)
        clearTimeout(timer.current)
        timer.current = setTimeout(() => latest.current(contentOffset.x), silence)
      }}
      contentContainerStyle={room}
      style={[fixed, style]}
    />
  )
}

// As high as its cards.
const fixed = { flexGrow: 0 }
