import { sharePanelRoute } from '@/page/post/actions/sharePanelRoute'
import { actionBarOf } from '@/page/post/actions/shownLike'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** What the host's picture viewer shows below a post's pictures. The post's own page gives no route to itself. */
export function getImageActionBarData(feed: FeedItem, detailRoute = '') {
  const { like_cnt = 0, liked = 0, share_cnt = 0, comment_cnt = 0 } = actionBarOf(feed)
  return {
    type: 1,
    id: Number(feed.id),
    data: feed,
    spread_schema: sharePanelRoute({ from: 'img_browser', type: 'feed' }),
    comment_schema: detailRoute && `${detailRoute}&comment_if_need=1`,
    slide_schema: detailRoute,
    praise_count: like_cnt,
    is_praised: liked,
    praise_api_url: `feed/v5/like?fid=${feed.id}&like=_LIKE_`,
    spread_count: share_cnt,
    comment_count: comment_cnt,
    is_from_detail: detailRoute ? 0 : 1,
  }
}
