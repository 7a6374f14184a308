import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { broadcastOf } from '@/core/events/broadcastOf'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { readRecord } from '@/core/events/formatData'
import { ListRequests } from '@/core/list/ListRequests'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { publishedOpinion } from '@/page/content/article/ArticleFeed'
import { articleStore } from '@/page/content/article/store/articleStore'
import type { CommentActions } from '@/page/content/article/store/commentActions'
import { type extraInfoOf, reloadDetail } from '@/page/content/article/store/loadArticle'
import { begunOpinions } from '@/page/content/article/store/showCommentPublish'
import { feedCommentNews } from '@/page/content/comment/store/commentListNews'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { feedActionChanged, feedCollected, feedDeleted } from '@/page/post/actions/feedBroadcasts'

/** The member has paid on a web page. */
const paid = broadcastOf({ action: 'broadcast_web_pay_suc' })

/** Something was published, even where what the host tells of it cannot be read. */
const published = broadcastOf({ action: 'native_publish_success' })

const begun = record({ hash: id, join_article: id, fr: text })
const ownPages = ['ArticleDetail', 'HeadLineDetail']

/** Follows what other pages and the host do to the article. Answers how to stop. */
export function actionToWebview(
  context: PageContextValue,
  comments: CommentActions,
  fetchExtraInfo: ReturnType<typeof extraInfoOf>,
) {
  const { get, dispatch } = articleStore(context)
  const isMine = ({ fid }: { fid?: number | string }) => isSameId(fid, get('data')?.feed?.id)

  const reloads = new ListRequests()

  /** A count that came with the news of a comment knows of it already, whichever is heard first. */
  let toldCount: number | undefined
  const keepTold = () => {
    const fid = get('data')?.feed?.id
    if (toldCount !== undefined) dispatch('headline_detail_action_changed', { fid, comment_count: toldCount })
  }
  const thenCount =
    <News>(take: (news: News) => void) =>
    (news: News) => {
      take(news)
      keepTold()
    }

  return broadcastHandlers(
    ...feedCommentNews(
      {
        addMyComment: thenCount(comments.addMine),
        updateCommentLv1: thenCount(comments.updateCommentLv1),
        updateCommentLv2: thenCount(comments.updateCommentLv2),
        showLike: comments.showLike,
      },
      isMine,
    ),
    on(feedActionChanged, change => {
      if (!isMine(change)) return
      toldCount = change.comment_count
      setTimeout(() => (toldCount = undefined))
      dispatch('headline_detail_action_changed', change)
    }),
    on(feedCollected, news => isMine(news) && dispatch('headline_collect_stauts', Boolean(news.is_collected))),
    on(feedDeleted, ({ fid }) => dispatch('headline_detail_del_cmt', { fid })),
    on(cueFollowChanged, ({ cue_id, followed = 0 }) => {
      if (isSameId(cue_id, get('data')?.feed?.main?.u?.id)) dispatch('headline_detail_cue_status', { followed })
    }),
    on(paid, () => {
      const { feed } = get('data') ?? {}
      if (feed) fetchExtraInfo(feed)
    }),
    on(publishSucceeded, ({ extra_infomation, publish_return_data: { result, feed } = {} }) => {
      const { join_article, fr = '', hash } = begun(readRecord(extra_infomation)) ?? {}
      const isOwn = ownPages.includes(fr) || begunOpinions().has(String(hash))
      if (!isMine({ fid: join_article }) || result !== 'ok' || !isOwn) return
      toast('发布成功')
      const opinion = publishedOpinion(feed)
      if (opinion) dispatch('headline_detail_cmt', { feed: opinion })
    }),
    on(published, () => reloadDetail(context, reloads)),
  ).listen()
}
