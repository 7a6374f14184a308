import { Page } from '@/components/page/Page'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { FollowedPosts } from '@/page/content/feed/pages/follow/FollowedPosts'

/** The posts of those whom the member follows, as a page of their own. */
export default function FollowFeedList() {
  return (
    <Page pageTitle="关注">
      <FollowedPosts tab="follow_feed_list" feedCardMap={MainFeedCardMap} isMainScrollView canPull videoAutoPlay />
    </Page>
  )
}
