/*
 * Splits the people into rows and lets each row glide to the left without end. A row measures its
 * own width, then runs a native animation from 0 to 1 that is mapped to a shift by that width. The
 * motion runs only while the row is shown. With no cards nothing is drawn, not even the box.
 */
import { chunk } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useIsShown } from '@/components/carousel/useIsShown'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { type ChipCard, ContactChip } from '@/page/member/piece/ContactChip'

/**
 * The negative margin pulls the box 88 up, over the end of what stands before it.
 */
const { Box, Window, Strip, Row } = makeParts((_tokens, isDark) => ({
  Box: view({
    marginTop: -scaleSize(88),
    marginBottom: scaleSize(48),
    paddingTop: scaleSize(48),
    paddingBottom: scaleSize(38),
    borderTopLeftRadius: scaleSize(32),
    borderTopRightRadius: scaleSize(32),
    backgroundColor: isDark ? '#3D362B' : '#fde9ca',
  }),
  Window: view({ overflow: 'hidden' }),
  Strip: animatedView({ flexDirection: 'row', alignSelf: 'flex-start' }),
  Row: view({ flexDirection: 'row', paddingTop: scaleSize(20) }),
}))

/** Seconds for each chip, row by row. The rows move at different paces. */
const paces = [10, 7, 11]
/**
 * The time grows with the number of chips, so a short row moves no faster than a full one. Six
 * chips take 60, 42 and 66 seconds in the first three rows; rows after those use 10 for each chip.
 */
export const durationOf = (row: readonly unknown[], place: number) => (paces[place] ?? 10) * row.length

interface StripProps {
  cards: readonly ChipCard[]
  /** In seconds. */
  duration: number
}

/** Its content stands there twice, so that it can begin anew unseen. */
function MovingStrip({ cards, duration }: StripProps) {
  const { view, isShown } = useIsShown()
  const [width, setWidth] = useState(0)
  const moved = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // Waits for the first layout: with a width of 0 the strip would have no way to go.
    if (!isShown || width === 0) return
    const motion = Animated.loop(
      Animated.timing(moved, { toValue: 1, duration: duration * 1000, easing: Easing.linear, useNativeDriver: true }),
    )
    motion.start()
    return () => motion.stop()
  }, [isShown, width, duration, moved])

  // The shift is exactly one copy. At a width of 900 the strip ends at -900, where the second copy
  // stands just where the first began, so the jump back to 0 can't be seen. That is why only the
  // first copy is measured.
  const translateX = moved.interpolate({ inputRange: [0, 1], outputRange: [0, -width] })
  return (
    <Window {...view}>
      <Strip style={{ transform: [{ translateX }] }}>
        {[false, true].map(isCopy => (
          <Row
            key={String(isCopy)}
            aria-hidden={isCopy}
            onLayout={isCopy ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          >
            {cards.map((card, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells them apart
              <ContactChip key={place} card={card} />
            ))}
          </Row>
        ))}
      </Strip>
    </Window>
  )
}

/** People who pass by, six in a row. */
export function ContactChipMarquee({ card_list = [] }: { card_list?: readonly ChipCard[] }) {
  // Fourteen people give rows of 6, 6 and 2.
  const rows = chunk([...card_list], 6)
  if (rows.length === 0) return null
  return (
    <Box>
      {rows.map((cards, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows have no name
        <MovingStrip key={place} cards={cards} duration={durationOf(cards, place)} />
      ))}
    </Box>
  )
}
