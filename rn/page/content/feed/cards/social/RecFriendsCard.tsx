/*
 * Turns the style73 block of a feed item into a set of suggested friends inside the older card
 * frame. When the block names nobody, the props go on unchanged to PlainBlockCard.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { OlderCardFrame } from '@/page/content/feed/cards/content/OlderCardFrame'
import { PlainBlockCard } from '@/page/content/feed/cards/content/PlainBlockCard'
import { RecFriendsBlock } from '@/page/network/people/RecFriendsBlock'
import { recFriendsBlock } from '@/page/network/people/recFriends'
import type { FeedCardProps } from '@/page/post/FeedCard'

const { Room } = makeParts(() => ({ Room: view({ paddingVertical: 12 }) }))

/** People whom the reader may know. Older servers only say who they are. */
export function RecFriendsCard(props: FeedCardProps) {
  const { feedData, position } = props
  // A missing block and a block without a list both come out as an empty array, so the length test
  // below covers them together.
  const { rec_friend = [] } = recFriendsBlock(feedData.style73) ?? {}
  if (rec_friend.length === 0) return <PlainBlockCard {...props} />
  const renderFriends = () => (
    <Room>
      <RecFriendsBlock friends={rec_friend} from="feed_rec_friend" />
    </Room>
  )
  return <OlderCardFrame data={feedData} idx={position} renderContentWithoutTouchable={renderFriends} />
}
