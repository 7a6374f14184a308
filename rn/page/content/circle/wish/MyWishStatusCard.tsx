/*
 * Draws a card with the member's rank, a sentence about it and one button. What it says and where
 * the button leads both come from getWishStatus, so this component holds no ranking rules of its
 * own. A press first runs the short animation of useBounce and only then calls openWish or
 * openShare.
 */
import { useRef, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { OwnRank, RankEntry } from '@/page/content/circle/wish/wishRecords'
import { getWishStatus } from '@/page/content/circle/wish/wishStatus'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  myRank?: OwnRank
  /**
   * The entries of the ranking, handed on to getWishStatus together with myRank.
   */
  rankData: readonly RankEntry[]
  openWish: () => void
  /**
   * Gets the card of the member's top wish, or undefined when myRank carries none.
   */
  openShare: (card?: Gossip) => void
}

const { Card, Texts, Rank, Description, Highlight, Button, ButtonText } = makeParts(tokens => ({
  Card: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Texts: view({ flex: 1, gap: 4 }),
  Rank: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Description: text({ fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
  Highlight: text({ fontSize: 13, lineHeight: 19, fontWeight: 'bold', color: tokens['common-red'] }),
  Button: touchable({
    justifyContent: 'center',
    height: 34,
    paddingHorizontal: 16,
    borderRadius: 17,
    backgroundColor: tokens['common-main'],
  }),
  ButtonText: text({ fontSize: 14, fontWeight: '600', color: tokens['common-text-white'] }),
}))

/** How the member's own wish does, and what would help it. */
export function MyWishStatusCard({ myRank, rankData, openWish, openShare }: Props) {
  const { rank, description, buttonText, leadsTo } = getWishStatus(myRank, rankData)
  const { scale, bounce } = useBounce()
  // Whatever is not 'wish' counts as sharing, so a further value of leadsTo would land in
  // openShare unless it gets a branch here.
  const press = () => bounce(() => (leadsTo === 'wish' ? openWish() : openShare(myRank?.user_top_wish?.card)))
  // The sentence comes in three pieces so that only the middle one is set in red; an empty middle
  // piece draws no Highlight, and the outer two then read on as one text.
  const [before, number, after] = description
  return (
    <Card>
      <Texts>
        {rank ? <Rank>{rank}</Rank> : null}
        <Description>
          {before}
          {number ? <Highlight>{number}</Highlight> : null}
          {after}
        </Description>
      </Texts>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Button activeOpacity={1} onPress={press}>
          <ButtonText>{buttonText}</ButtonText>
        </Button>
      </Animated.View>
    </Card>
  )
}

/** Presses count again when the button has come to rest. */
function useBounce() {
  // The initialiser function makes the Animated.Value once, so a render in the middle of the
  // animation does not start again from 1.
  const [scale] = useState(() => new Animated.Value(1))
  // A ref changes at once and without a render, so a second tap is turned away even before React
  // has drawn anything.
  const isBouncing = useRef(false)

  const bounce = (done: () => void) => {
    if (isBouncing.current) return
    isBouncing.current = true
    // Three steps of 100 ms each: the button grows to 1.1, dips to 0.95 and ends at 1, so done
    // runs about 300 ms after the press. The last value must stay 1, or the button keeps another
    // size.
    const steps = [1.1, 0.95, 1].map(toValue =>
      Animated.timing(scale, { toValue, duration: 100, useNativeDriver: true }),
    )
    Animated.sequence(steps).start(({ finished }) => {
      // The lock opens even when the animation was cut short, otherwise the button would stay
      // dead; done runs only after a full run.
      isBouncing.current = false
      if (finished) done()
    })
  }
  return { scale, bounce }
}
