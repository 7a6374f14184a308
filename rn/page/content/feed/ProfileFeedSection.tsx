/*
 * Keeps a profile's posts in a store of its own, so that broadcasts can change them between two
 * values of the `feeds` prop. The posts and the publishing queue go through `useFeedData`, which
 * decides between the empty state, one preview and a short list of jobs. The owner also gets the
 * queue and the entry for a new post.
 */
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { OwnPosts } from '@/page/content/feed/pages/profession/OwnPosts'
import { EmptyFeedState } from '@/page/content/feed/pages/profile/EmptyFeedState'
import { PostPreview } from '@/page/content/feed/pages/profile/PostPreview'
import { ProfileFeedPublishStore } from '@/page/content/feed/pages/profile/ProfileFeedPublishStore'
import { PublishEntry } from '@/page/content/feed/pages/profile/PublishEntry'
import { useFeedData } from '@/page/content/feed/pages/profile/useFeedData'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  /** What the member has posted, the newest first. */
  feeds: readonly FeedItem[]
  /** The owner looks at the profile. */
  isMe?: boolean
  userName?: string
  /** The room for a post. */
  contentWidth?: number
}

/** So many of the jobs that a member has posted. */
const mostJobs = 3

const { Jobs } = makeParts(() => ({ Jobs: view({ gap: 8 }) }))

/**
 * MobX wants observable state written inside an action, even on a store just made.
 */
function listOf(feeds: Props['feeds']) {
  const posts = new FeedListBase()
  runInAction(() => (posts.list = feeds))
  return posts
}

/** What a profile shows of its member's posts: the latest, or that there is none. */
export const ProfileFeedSection = observer(function ProfileFeedSection({ feeds, isMe, userName, contentWidth }: Props) {
  // The initializer runs once per mounted section; later values of `feeds` reach the store through
  // the layout effect below.
  const [posts] = useState(() => listOf(feeds))
  const [publishing] = useState(() => new ProfileFeedPublishStore())
  useShareAnswers()
  // Runs before the screen is painted, so old posts do not flash. It compares `feeds` by identity:
  // a new array replaces the store's list, along with whatever broadcasts changed in it.
  useLayoutEffect(() => {
    runInAction(() => (posts.list = feeds))
  }, [posts, feeds])
  // What `hearAll` returns is the effect's cleanup. Both stores live as long as the section, so it
  // subscribes once.
  useEffect(
    () => hearAll(posts.listen(), publishing.listen(), imagePreviewChanged.hear(posts.actionToImgPreviewChange)),
    [posts, publishing],
  )

  const publishingFeeds = publishing.publish_task_list.map(({ data }) => data)
  const { displayFeed, showMultipleJobFeed } = useFeedData({ feeds: posts.list, publishingFeeds, isMe })
  const card = { isMe, from: 'profile_detail', contentWidth }
  const renderPosts = () => {
    if (!displayFeed) return <EmptyFeedState isMe={isMe} userName={userName} />
    // A changed key mounts a new preview, so state of one post is not carried over to the next.
    if (!showMultipleJobFeed)
      return <PostPreview key={displayFeed.hash ?? displayFeed.uuid} {...card} feedData={displayFeed} />
    // These come from the store's list, not from `displayFeed`: of five posts the first three are
    // drawn, at positions 0 to 2.
    return (
      <Jobs>
        {posts.list.slice(0, mostJobs).map((feed, index) => (
          <PostPreview key={feed.uuid} {...card} feedData={feed} position={index} onlyChangeJobFeed />
        ))}
      </Jobs>
    )
  }
  return (
    <>
      {renderPosts()}
      {isMe ? (
        <>
          <OwnPosts store={publishing} />
          <PublishEntry />
        </>
      ) : null}
    </>
  )
})
