import { askWithNews } from '@/core/events/askWithNews'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { feedActionChanged } from '@/page/content/feed/actions/feedBroadcasts'
import { applyFeedChange } from '@/page/content/feed/model/FeedChange'
import { feedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import { type FeedItem, feedItem } from '@/page/content/feed/model/FeedItem'

interface FeedPage {
  page_tab: string
  reason: string
  page: number
  count: number
}

export const getFeedListApi = (page: FeedPage) =>
  askWithFeedNews(
    () => kel_get('feed/v6/home_feeds', page).then(readAs(feedEnvelope)),
    ({ feeds = [] }) => feeds,
  )

interface DetailParams {
  fid: string
  frm: string
  fr: string
  tab: string
}

const detailHeader = record({ feed: feedItem, feed_type: text })

export const getDetailHeaderApi = (params: DetailParams) =>
  askWithFeedNews(
    () => kel_get('feed/v6/feed_detail_header', params).then(readAs(detailHeader)),
    ({ feed }) => (feed ? [feed] : []),
  )

/** What the member does to a post meanwhile is newer than the answer. */
const askWithFeedNews = <Reply>(ask: () => Promise<Reply>, feedsOf: (reply: Reply) => readonly FeedItem[]) =>
  askWithNews(ask, news =>
    feedActionChanged.hear(change =>
      news(reply => {
        for (const feed of feedsOf(reply)) if (isSameId(feed.id, change.fid)) applyFeedChange(feed, change)
      }),
    ),
  )
