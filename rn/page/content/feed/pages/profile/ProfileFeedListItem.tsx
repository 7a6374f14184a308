import { withCardStore } from '@/page/content/feed/cards/frame/withCardStore'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  /** A list of card stores hands over the one that it has: both follow the same news. */
  feed: FeedItem | FeedCardStore
  index: number
}

export const profileScene = 'profile_feed_list'

const StoreItem = ({ dataStore, idx }: StoreCardProps<FeedCardStore>) => (
  <FeedCardHost dataStore={dataStore} idx={idx} scene={profileScene} isSocial isV6 isInUnwillAb />
)
const RecordItem = withCardStore(StoreItem)

/** One of all posts of a member. */
export const ProfileFeedListItem = ({ feed, index }: Props) =>
  feed instanceof FeedCardStore ? (
    <StoreItem dataStore={feed} idx={index} />
  ) : (
    <RecordItem feedData={feed} position={index} />
  )
