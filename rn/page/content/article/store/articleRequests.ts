import { AppConfig } from '@/core/config/AppConfig'
import { askWithNews } from '@/core/events/askWithNews'
import { hearAll } from '@/core/events/broadcastOf'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import {
  type ArticleDetailReply,
  type ArticleFeed,
  articleDetailReply,
  extraInfo,
  givenLabel,
} from '@/page/content/article/ArticleFeed'
import { articlePaths } from '@/page/content/article/articlePaths'
import { deleteOpinion, deleteTopComment, setCued, takeCounts } from '@/page/content/article/store/articleChanges'
import { applyLike } from '@/page/content/comment/rules/commentChanges'
import { feedCommentLiked, likesSince } from '@/page/content/comment/store/commentLikes'
import { feedActionChanged, feedCollected, feedCommentChanged, feedDeleted } from '@/page/post/actions/feedBroadcasts'
import { likesOnTheirWay } from '@/page/post/actions/likeSync'

// Each fails with a `RequestError`, which its caller shows.

type Query = Record<string, unknown>
type Fid = ArticleFeed['id']

/** The article that a route names. What happens to it meanwhile is newer than the answer. */
export async function fetchArticle(query: Query): Promise<ArticleDetailReply> {
  const asked = Date.now()
  const earlierLike = likesOnTheirWay().find(({ fid }) => isSameId(fid, query?.fid))
  const ask = async () => ({
    reply: await kel_get('sdk/content/article/detail', { ...query, jsononly: 1 }, AppConfig.node).then(
      readAs(articleDetailReply),
    ),
  })
  const { reply } = await askWithNews<{ reply: ArticleDetailReply }>(ask, news => {
    const take = (change: (reply: ArticleDetailReply) => ArticleDetailReply) =>
      news(answer => (answer.reply = change(answer.reply)))
    return hearAll(
      cueFollowChanged.hear(({ cue_id, followed = 0 }) =>
        take(reply => (isSameId(reply.feed?.main?.u?.id, cue_id) ? setCued(reply, { followed }) : reply)),
      ),
      feedDeleted.hear(({ fid }) => take(reply => deleteOpinion(reply, { fid }))),
      feedCommentChanged.hear(
        ({ type, cid }) => type === 2 && cid !== undefined && take(reply => withoutTop(reply, cid)),
      ),
    )
  })

  const { feed, comments } = reply
  if (!feed) return reply
  for (const { cid, like } of likesSince(asked, feedCommentLiked, comments?.lst))
    applyLike(comments?.lst ?? [], cid, like)
  const counts = feedActionChanged.newsOf(feed.id, asked) ?? earlierLike
  const collected = feedCollected.newsOf(feed.id, asked)?.is_collected ?? reply.collected
  return { ...(counts ? takeCounts(reply, counts) : reply), collected }
}

/** The server may have left it out by itself. */
const withoutTop = (reply: ArticleDetailReply, cid: Fid) =>
  reply.comments?.lst?.some(({ id }) => isSameId(id, cid)) ? deleteTopComment(reply, { cid }) : reply

/** What the reader is to the author. */
export const askExtraInfo = (query: Query, { main }: ArticleFeed) =>
  kel_get('sdk/article/extra_info', { ...query, fuid: main?.u?.ktid, jsononly: 1 }, AppConfig.node).then(
    readAs(extraInfo),
  )

interface Liked {
  uid?: string
  fid: Fid
  efid?: string
  /** The new state, under both names. */
  like: number
  likesSubmitted: number
}

export const likeArticle = (liked: Liked) => kel_get('feed/v6/headline/like_article', liked)

export const collectArticle = ({ id, ftype, efid }: ArticleFeed, collects: boolean) =>
  kel_get(`sdk/collection/${collects ? 'add' : 'remove'}`, { target: id, type: 'feed', ftype, efid }, AppConfig.node)

/** 1 recommends it, 0 does the opposite. */
export const recommendArticle = (fid: Fid, choice: number) =>
  kel_get(articlePaths.recommend, { fid, recommend: choice })

export const addArticleLabel = (fid: Fid, label: string) =>
  kel_get(articlePaths.addLabel, { fid, label }).then(readAs(givenLabel))

export const deleteArticle = (fid?: string) => kel_get('feed/v5/del', { fid }, undefined, { outlivesPage: true })
