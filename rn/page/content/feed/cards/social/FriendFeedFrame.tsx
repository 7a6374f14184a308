/*
 * Gives a friend card its pressable ground and its tracking. Whoever holds the ref calls
 * onWillShowCard, and the answer of the track function decides whether the card's own onFirstShow
 * runs. A press passes through useTapOnce, is tracked, and then reaches the card's handler.
 */
import { type ReactNode, useImperativeHandle } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import {
  FRIEND_FEED_CARD_PADDING_BOTTOM_V6,
  FRIEND_FEED_CARD_PADDING_LEFT_V6,
  FRIEND_FEED_CARD_PADDING_RIGHT_V6,
  FRIEND_FEED_CARD_PADDING_TOP_V6,
} from '@/page/content/feed/cards/social/friendFeed'
import { useFriendFeedTrack } from '@/page/content/feed/cards/social/useFriendFeedTrack'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { cardInset } from '@/page/post/cardInset'
import type { StoreCardProps } from '@/page/post/FeedCard'

interface Props extends Pick<StoreCardProps<FeedCardStore>, 'ref' | 'dataStore' | 'isSocial'> {
  onPress: () => void
  onLongPress?: () => void
  /** The card is in view for the first time. */
  onFirstShow?: () => void
  children: ReactNode
}

const { Card } = makeParts(tokens => ({
  Card: touchable(
    {
      paddingLeft: cardInset,
      paddingRight: cardInset,
      paddingTop: cardInset,
      paddingBottom: FRIEND_FEED_CARD_PADDING_BOTTOM_V6,
      backgroundColor: tokens['bg-card'],
    },
    {
      isSocial: {
        paddingLeft: FRIEND_FEED_CARD_PADDING_LEFT_V6,
        paddingRight: FRIEND_FEED_CARD_PADDING_RIGHT_V6,
        paddingTop: FRIEND_FEED_CARD_PADDING_TOP_V6,
      },
    },
  ),
}))

/** The ground of a card among what friends do. It can be pressed, and tells the server that it was seen and opened. */
export function FriendFeedFrame({ ref, dataStore, isSocial, onPress, onLongPress, onFirstShow, children }: Props) {
  const track = useFriendFeedTrack(dataStore)
  // The ref yields this one method and not the native view. There is no dependency list, so the
  // handle is made anew after each render and calls the current track and onFirstShow.
  useImperativeHandle(ref, () => ({
    onWillShowCard() {
      if (track('show_feed')) onFirstShow?.()
    },
  }))
  // The click is tracked before onPress runs, so it is already handed over when the card's handler
  // leaves the page or throws. A long press goes straight to its handler, without tracking.
  const _onPressCard = useTapOnce(() => {
    track('click_feed')
    onPress()
  })
  return (
    <Card
      isSocial={isSocial}
      activeOpacity={1}
      accessibilityRole="none"
      onPress={_onPressCard}
      onLongPress={onLongPress}
    >
      {children}
    </Card>
  )
}
