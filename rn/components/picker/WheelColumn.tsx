/*
 * Draws a column that is turned by scrolling, with the chosen entry in the middle of five rows.
 * Scroll events only restart a timer; when it runs out, the last offset is turned into a place and
 * onTurn is told if it differs from `place`. A tap on a row scrolls there and so ends in the same
 * path. The other way round, a new `place` from the caller scrolls the column, unless the column
 * itself has just settled there.
 */
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useStartAt } from '@/components/picker/useStartAt'

interface Props {
  label?: string
  /**
   * The texts also serve as React keys, so no two may be equal.
   */
  entries: readonly string[]
  /** The entry in the middle. */
  place: number
  onTurn: (place: number) => void
}

const rowHeight = 40
/** A column that has not moved for so long has settled: not every platform tells when it does. */
const silence = 100

const { Column, List, Row, Name, Cover, Band } = makeParts(tokens => ({
  Column: view({ flex: 1, height: 5 * rowHeight }),
  List: scrollView({ flex: 1 }),
  Row: touchable({ alignItems: 'center', justifyContent: 'center', height: rowHeight, paddingHorizontal: 8 }),
  Name: text({ fontSize: 17, color: tokens['common-primary'] }),
  // Lets what is not in the middle pale.
  Cover: view({
    position: 'absolute',
    left: 0,
    right: 0,
    height: 2 * rowHeight,
    opacity: 0.6,
    backgroundColor: tokens['bg-card'],
  }),
  Band: view({
    position: 'absolute',
    top: 2 * rowHeight,
    left: 0,
    right: 0,
    height: rowHeight,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: tokens['common-border'],
  }),
}))

/**
 * Two empty rows before and after let the first and the last entry reach the middle. Place 3 means
 * offset 120: its row begins at 80 + 120 in the content and so appears at 80, where the band lies.
 */
const blanks = [0, 1].map(place => <View key={`blank ${place}`} style={{ height: rowHeight }} />)

export function WheelColumn({ label, entries, place, onTurn }: Props) {
  const start = useStartAt(place * rowHeight)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A timer that outlived the column would still call onTurn.
  useEffect(() => () => clearTimeout(timer.current), [])

  /** Where the finger has left it. A caller may want it elsewhere. */
  const settled = useRef(place)
  const { ref } = start
  useEffect(() => {
    if (place !== settled.current) ref.current?.scrollTo({ y: place * rowHeight, animated: true })
  }, [place, ref])

  const settle = (y: number) => {
    // Offset 41 gives 1. Bouncing past an end is held to the first or last place, and an empty
    // list gives 0.
    const next = Math.max(0, Math.min(Math.round(y / rowHeight), entries.length - 1))
    // Noted before onTurn, so that the effect finds the returning `place` equal and does not
    // scroll again.
    settled.current = next
    if (next !== place) onTurn(next)
  }
  // The timer may have been started in an earlier render; through the ref it meets the current
  // entries, place and onTurn.
  const latest = useRef(settle)
  latest.current = settle
  return (
    <Column>
      <List
        {...start}
        accessibilityRole="radiogroup"
        accessibilityLabel={label}
        nestedScrollEnabled
        pagingEnabled
        snapToInterval={rowHeight}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          clearTimeout(timer.current)
          timer.current = setTimeout(() => latest.current(contentOffset.y), silence)
        }}
      >
        {blanks}
        {entries.map((entry, index) => (
          <Row
            key={entry}
            accessibilityRole="radio"
            aria-checked={index === place}
            activeOpacity={1}
            onPress={() => ref.current?.scrollTo({ y: index * rowHeight, animated: true })}
          >
            <Name numberOfLines={1}>{entry}</Name>
          </Row>
        ))}
        {blanks}
      </List>
      <Cover pointerEvents="none" style={{ top: 0 }} />
      <Cover pointerEvents="none" style={{ bottom: 0 }} />
      <Band pointerEvents="none" />
    </Column>
  )
}
