/*
 * Adapts the shared comment store of a detail page to real-name posts by giving it the requests,
 * route keys and refusal codes that belong to them. Once started, listen passes on news whose fid
 * matches the given post, so a change to another post leaves this list alone. Its caller has to
 * keep the returned function, since that is how listening ends.
 */
import { readRoute } from '@/core/config/routeFields'
import { broadcastHandlers } from '@/core/events/broadcastHandlers'
import type { PageContextValue } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import { fetchFeedCommentsApi } from '@/page/content/comment/api/detailCommentApi'
import { commentRoute } from '@/page/content/comment/commentRoute'
import { feedCommentLiked } from '@/page/content/comment/store/commentLikes'
import { feedCommentNews } from '@/page/content/comment/store/commentListNews'
import { DetailCommentStore, type ShownComment } from '@/page/content/comment/store/DetailCommentStore'
import { delCmtApi, likeCmtApi } from '@/page/post/actions/commentApi'
import { deletedCode } from '@/page/record/feed/refusalCodes'

/** Comments of a real-name post. */
export class FeedDetailCommentStore extends DetailCommentStore {
  override readonly likes = feedCommentLiked
  override readonly hasTotal = true
  protected override readonly noticeKey = 'cid'
  protected override readonly orderKey = 'orderby_mode'
  protected override readonly silentCodes = [deletedCode]
  protected override readonly ask = fetchFeedCommentsApi
  protected override readonly askLike = likeCmtApi
  /**
   * Picks cids out of the argument, so anything else the caller passes, such as the id of the
   * post, stays out of the request.
   */
  protected override readonly askDelete: typeof delCmtApi = ({ cids }) => delCmtApi({ cids })

  /** Follows what other pages do to the comments of the post. Answers how to stop. */
  listen(fid: number | string) {
    // The ids are compared with isSameId because one side may be a number and the other its text.
    return broadcastHandlers(...feedCommentNews(this, news => isSameId(news.fid, fid))).listen()
  }

  protected override recordShow({ item, index: position }: ShownComment, { react_id, req }: PageContextValue) {
    const query = readRoute(req, commentRoute)
    const comment = { cmtid: item.id, likenum: item.likes, position }
    // A route can name the post by fid or by id; an empty fid gives way to id.
    logV2(react_id, 'feed_feeddetails_comments_show', { fid: query.fid || query.id, ...comment, rn: 1 })
  }
}
