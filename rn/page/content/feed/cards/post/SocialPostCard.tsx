import { useAddFriendPostAB, useJobFeedAB, useNetworkFeedCardAB } from '@/page/content/feed/cards/post/cardExperiments'
import { SocialPostCardView, type SocialPostProps } from '@/page/content/feed/cards/post/SocialPostCardView'

/** A post among what friends do, in the layout that the server has chosen. */
export const SocialPostCard = (card: SocialPostProps) => (
  <SocialPostCardView
    {...card}
    jobFeedConfig={useJobFeedAB()}
    networkFeedCardConfig={useNetworkFeedCardAB()}
    addFriendPostConfig={useAddFriendPostAB()}
  />
)

export default SocialPostCard
