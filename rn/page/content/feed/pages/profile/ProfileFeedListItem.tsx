import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'

interface Props {
  feed: FeedCardStore
  index: number
}

export const profileScene = 'profile_feed_list'

/** One of all posts of a member. */
export const ProfileFeedListItem = ({ feed, index }: Props) => (
  <FeedCardHost dataStore={feed} idx={index} scene={profileScene} isSocial isV6 isInUnwillAb />
)
