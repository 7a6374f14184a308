/*
 * Draws one person on a card of fixed size, with the header standing still above a scrolling body
 * and a fade over the lower edge. The frame and its measures are exported separately, so something
 * else can take exactly the same space in the deck.
 */
import type { PropsWithChildren } from 'react'
import { Dimensions } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { SwipeUser } from '@/page/network/card/SwipeUser'
import {
  CommentsSection,
  DescSection,
  FeedsSection,
  InterestSection,
  TagsSection,
  UserHeader,
} from '@/page/network/card/swipeUserSections'

/**
 * Measured once when the module loads, so a later change of the window is not followed. A window
 * 375 wide gives a card of 303.
 */
export const CARD_WIDTH = Dimensions.get('window').width - 72
export const CARD_HEIGHT = 572

/**
 * Fade lies over the end of Body and takes no touches, so what is under it can still be scrolled
 * and tapped.
 */
const { Row, Card, Body, Fade } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', justifyContent: 'center' }),
  Card: view({
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  Body: scrollView({ flex: 1, paddingHorizontal: 16, paddingBottom: 24 }),
  Fade: part(AngleGradient, { position: 'absolute', right: 0, bottom: 0, left: 0, height: 20, pointerEvents: 'none' }),
}))

/** A card as large, for what stands in its place. */
export const SwipeCardFrame = ({ children }: PropsWithChildren) => (
  <Row>
    <Card>{children}</Card>
  </Row>
)

/** The large card of one person in a deck. */
export function SwipeUserCard({ data = {} }: { data?: SwipeUser }) {
  // Whatever is not named here goes to the header as person.
  const { tags = [], interest_tags = [], desc, friend_comments = [], feeds = [], ...person } = data
  // The fade appends 00 as alpha to this colour, which needs a six-digit hex token: #ffffff
  // becomes #ffffff00.
  const ground = useTheme().tokens['bg-card']
  return (
    <SwipeCardFrame>
      <UserHeader person={person} />
      <Body nestedScrollEnabled showsVerticalScrollIndicator={false}>
        <TagsSection tags={tags} />
        <DescSection desc={desc} />
        <InterestSection tags={interest_tags} />
        <FeedsSection feeds={feeds} />
        <CommentsSection comments={friend_comments.slice(0, interest_tags.length > 0 ? 1 : 2)} />
      </Body>
      <Fade colors={[`${ground}00`, ground]} />
    </SwipeCardFrame>
  )
}
