/*
 * Builds the tracking records of a post's page and sends them through trackEvent. Taps share the
 * fields from getPingArgs, while the author's picture has a record of its own.
 */
import { trackEvent } from '@/core/tracking/trackEvent'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { EVENT_NAMES } from '@/page/record/feed/feedEvents'
import type { PostTopic } from '@/page/record/feed/PostBlock'

type Store = Pick<FeedDetailStore, 'headerData' | 'feed' | 'authorId'>

const globalTopic = 9

/**
 * Id 5 with circle_type 9 gives global_topic_id 5, with another type topic_id 5. Without a topic
 * the default gives topic_id undefined, so the key is still there.
 */
const topicField = ({ id, circle_type }: PostTopic = {}) =>
  circle_type === globalTopic ? { global_topic_id: id } : { topic_id: id }

/** The record of a tap on a part of the post. */
export const getPingArgs = ({ headerData, feed }: Store, area: number, more?: object) => ({
  feed_id: feed.id,
  action: 'click',
  feed_type: headerData.feed_type,
  tab: 'feeddetail',
  area,
  ...topicField(feed.style1?.topics?.[0]),
  ...more,
})

export const feedClickPing = (store: Store, area: number, more?: object) =>
  trackEvent(EVENT_NAMES.FEED_CLICK, getPingArgs(store, area, more))

/** The author's picture is in sight. */
export const showAvatarPing = ({ feed, authorId: u2 }: Store) =>
  trackEvent('profile_exposure', { action: 'show', feed_id: feed.id, exposure_channel: 'feed_feeddetail', u2 })
