import { broadcastHandlers } from '@/core/events/broadcastHandlers'
import { isSameId } from '@/core/util/isSameId'
import { delCmtApi, likeCmtApi } from '@/page/content/comment/api/commentApi'
import { fetchFeedCommentsApi, fetchFoldedFeedCommentsApi } from '@/page/content/comment/api/detailCommentApi'
import { feedCommentNews } from '@/page/content/comment/store/commentListNews'
import { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import { FoldedCommentStore } from '@/page/content/comment/store/FoldedCommentStore'

/** Comments of a real-name post. */
export class FeedDetailCommentStore extends DetailCommentStore {
  protected override readonly noticeKey = 'cid'
  protected override readonly orderKey = 'orderby_mode'
  protected override readonly silentCodes = [30023]
  protected override readonly hasTotal = true
  protected override readonly ask = fetchFeedCommentsApi
  protected override readonly askLike = likeCmtApi
  protected override readonly askDelete: typeof delCmtApi = ({ cids }) => delCmtApi({ cids })

  constructor() {
    super(new FoldedCommentStore(fetchFoldedFeedCommentsApi))
  }

  /** Follows what other pages do to the comments of the post. Answers how to stop. */
  listen(fid: number | string) {
    return broadcastHandlers(...feedCommentNews(this, news => isSameId(news.fid, fid))).listen()
  }
}
