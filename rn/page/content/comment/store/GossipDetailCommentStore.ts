/*
 * Adapts the shared comment store of a detail page to anonymous posts, with their own requests,
 * route keys and refusal codes. News heard through listen is filtered by gid and ends up in
 * methods such as updateCommentLv2. That one is overridden to fit the text of an arriving answer
 * before the inherited method adds it to the list.
 */
import { readRoute } from '@/core/config/routeFields'
import { broadcastHandlers } from '@/core/events/broadcastHandlers'
import type { PageContextValue } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import { delGossipCmtApi, fetchGossipCommentsApi, likeGossipCmtApi } from '@/page/content/comment/api/detailCommentApi'
import { commentRoute } from '@/page/content/comment/commentRoute'
import type { ReplyChange } from '@/page/content/comment/rules/commentChanges'
import { gossipCommentLiked } from '@/page/content/comment/store/commentLikes'
import { gossipCommentNews } from '@/page/content/comment/store/commentListNews'
import { DetailCommentStore, type ShownComment } from '@/page/content/comment/store/DetailCommentStore'
import { arrivedAnswerText } from '@/page/content/comment/text/gossipCommentRuns'
import { circleCode, deletedCode } from '@/page/record/feed/refusalCodes'

/** Comments of an anonymous post. */
export class GossipDetailCommentStore extends DetailCommentStore {
  override readonly likes = gossipCommentLiked
  override readonly hasTotal = false
  protected override readonly noticeKey = 'from_notice'
  protected override readonly orderKey = 'tab'
  protected override readonly silentCodes = [deletedCode, circleCode]
  protected override readonly ask = fetchGossipCommentsApi
  protected override readonly askLike = likeGossipCmtApi
  /**
   * The request takes the gid of the post as well as cids. Both are typed loosely in this
   * signature, and the cast fits them to the request without changing the values.
   */
  protected override readonly askDelete = ({ cids, gid }: { cids: unknown; gid?: unknown }) =>
    delGossipCmtApi({ cids, gid } as Parameters<typeof delGossipCmtApi>[0])

  /** Follows what other pages do to the comments of the post. Answers how to stop. */
  listen(gid: number | string) {
    return broadcastHandlers(...gossipCommentNews(this, news => isSameId(news.gid, gid))).listen()
  }

  /** An answer that names nobody tells its author in its text. */
  override updateCommentLv2(change: ReplyChange) {
    const { comment } = change
    // Works on a copy, so the record that came with the news keeps its own rt. A change without a
    // comment, as when an answer was deleted, passes through with comment undefined.
    const taken = comment && { ...comment, rt: arrivedAnswerText(comment) }
    super.updateCommentLv2({ ...change, comment: taken })
  }

  protected override recordShow({ item, index: position }: ShownComment, { react_id, req }: PageContextValue) {
    // The route can name the post as gid or as id; the record below takes id when gid is empty.
    const query = readRoute(req, commentRoute)
    logV2(react_id, 'gossip_detail_comment_show', {
      rn: 1,
      gid: query.gid || query.id,
      comment_id: item.id,
      likenum: item.likes,
      position,
      comment_level: 1,
      page_belong: 'gossip_detail_page',
    })
  }
}
