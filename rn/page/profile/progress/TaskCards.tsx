/*
 * Lays out a card for each item, with words and a button, and hands the tapped item to `onPress`.
 * A single card is returned bare and takes the width it is given; two or more get a fixed width
 * and stand in a row that scrolls sideways and snaps from card to card.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { ProfileCompletionItem } from '@/page/person/completionTasks'
import {
  MultiTaskCardStride,
  MultiTaskCardWidth,
  TaskCardBorderRadius,
  TaskCardGap,
  TaskCardHeight,
  TaskCardHorizontalMargin,
} from '@/page/profile/progress/progressMeasures'

interface Props {
  items: readonly ProfileCompletionItem[]
  onPress: (item: ProfileCompletionItem) => void
}

/**
 * `single`, `inRow` and `followed` switch on the card's extra styles. In a row of three, the first
 * two carry the gap of 8 and the last has none, as the row's own right padding of 12 ends it. A
 * single card has no such row around it, so it brings that margin of 12 itself.
 */
const { Cards, Card, Words, Suggestion, Further } = makeParts(tokens => ({
  Cards: scrollView({ paddingRight: TaskCardHorizontalMargin }),
  Card: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      height: TaskCardHeight,
      paddingHorizontal: 12,
      borderRadius: TaskCardBorderRadius,
      overflow: 'hidden',
    },
    {
      single: { marginRight: TaskCardHorizontalMargin },
      inRow: { width: MultiTaskCardWidth },
      followed: { marginRight: TaskCardGap },
    },
  ),
  Words: view({ flex: 1, gap: 2 }),
  Suggestion: text({ fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-primary'] }),
  Further: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const ground = {
  light: ['rgba(247, 248, 252, 1)', 'rgba(240, 243, 255, 1)'],
  dark: ['rgba(37, 39, 47, 1)', 'rgba(33, 38, 56, 1)'],
}

/** What a profile lacks, side by side. A tap opens what adds it. */
export const TaskCards = memo(function TaskCards({ items, onPress }: Props) {
  const { isDark } = useTheme()
  // One handler serves the whole list, so taps on different cards go through the same
  // `useTapOnce`.
  const press = useTapOnce(onPress)
  if (items.length === 0) return null
  const isSingle = items.length === 1
  // The place is part of the key, so two items of one kind do not clash. When the first of three
  // goes, the other two get new keys and are mounted anew.
  const cards = items.map((item, index) => {
    // Card and button share this handler, so a tap on either does the same.
    const open = () => press(item)
    return (
      <Card
        // biome-ignore lint/suspicious/noArrayIndexKey: two tasks may be of one kind
        key={`${item.key} ${index}`}
        accessibilityRole="none"
        activeOpacity={0.8}
        single={isSingle}
        inRow={!isSingle}
        followed={index < items.length - 1}
        onPress={open}
      >
        <AngleGradient colors={ground[isDark ? 'dark' : 'light']} degree={90} style={StyleSheet.absoluteFill} />
        <Words>
          <Suggestion numberOfLines={1}>{item.suggestion}</Suggestion>
          {item.suggestionTitle ? <Further numberOfLines={1}>{item.suggestionTitle}</Further> : null}
        </Words>
        <Button type="button_xs_fixed_blue_round" onClick={open}>
          {item.txt || '完善'}
        </Button>
      </Card>
    )
  })
  if (isSingle) return cards
  // The stride is card plus gap, 284 + 8 = 292, so the row rests at 0, 292 and 584 with a card's
  // left edge at the start. Snapping by the card's width alone would drift by 8 more with each
  // card. `disableIntervalMomentum` keeps a hard fling from running past the next card.
  return (
    <Cards
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      snapToInterval={MultiTaskCardStride}
      snapToAlignment="start"
      decelerationRate="fast"
      disableIntervalMomentum
    >
      {cards}
    </Cards>
  )
})
