/*
 * Reads the first page of the viewed member's posts for one tab. The request waits for the basic
 * profile, which tells whether there are posts to ask for, and the reply is then flattened from an
 * envelope into a plain list. What the envelope says about paging moves onto the posts themselves.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { uniqueId } from '@/core/util/uniqueId'
import { appendParams } from '@/core/util/urls'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { type FeedEnvelope, feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export const PROFILE_FEED_TAB_ALL = 'all'

/**
 * Each post carries the envelope's before_id, since the envelope is dropped here: feeds [{ id: 7
 * }] with before_id 6 give one post with before_id 6. A post without a uuid gets a fresh one at
 * each reading, so that uuid does not last over a refresh.
 */
const postsOf = ({ feeds = [], before_id }: Partial<FeedEnvelope>) =>
  feeds.map((feed): FeedItem => ({ ...feed, uuid: feed.uuid || uniqueId(), before_id }) as FeedItem)

/**
 * An unreadable reply counts as an empty envelope and gives an empty list.
 */
const posts = (reply: unknown) => postsOf(feedEnvelope(reply) ?? {})

/** Stands for the answer once the request has failed for good: there may be some. */
export const unreadPosts: FeedItem[] = []

/** The member's latest posts; an encyclopedia page has none. */
export function useFetchFeedList(tab: string = PROFILE_FEED_TAB_ALL) {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const { data: basic } = useFetchBasic()
  // 'all' sends profile_feed_improve, another name goes out as profile_feed_tab, and an empty tab
  // adds neither. The tab is thus part of the path, and each has its own cached answer.
  const path = appendParams('feed/v5/user', {
    u2: dstu,
    only_realname_status: 1,
    no_interact_feed: 1,
    page: 0,
    before_id: 0,
    profile_feed_social_style: 1,
    ...(tab === PROFILE_FEED_TAB_ALL ? { profile_feed_improve: '1' } : tab && { profile_feed_tab: tab }),
  })
  return useProfileRequest(basic && !isWikiUser(basic) && path, posts, {
    host: AppConfig.online_url,
    fallback: unreadPosts,
  })
}
