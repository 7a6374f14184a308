import { isSameId } from '@/core/util/isSameId'
import {
  type ArticleDetailReply,
  type ArticleFeed,
  type ArticleLabel,
  type ArticleOpinion,
  noChoice,
} from '@/page/content/article/ArticleFeed'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedChange } from '@/page/record/feed/FeedChange'

// Each answers a new reply, or the same one when there is nothing to change: blocks that show the rest are not drawn again.

type Reply = ArticleDetailReply
type Feeds = NonNullable<ArticleFeed['feeds']>

const inFeed = (reply: Reply, change: (feed: ArticleFeed) => Partial<ArticleFeed> | undefined): Reply => {
  const changed = reply.feed && change(reply.feed)
  return reply.feed && changed ? { ...reply, feed: { ...reply.feed, ...changed } } : reply
}

const inOpinions = (reply: Reply, change: (feeds: Feeds) => Partial<Feeds> | undefined) =>
  inFeed(reply, ({ feeds = {} }) => {
    const changed = change(feeds)
    return changed && { feeds: { ...feeds, ...changed } }
  })

/** The member likes the article, or no longer. */
export const setLike = (reply: Reply, { like }: { like: number }) =>
  inFeed(reply, ({ likes: { n = 0, me = 0 } = {} }) =>
    me === like ? undefined : { likes: { n: Math.max(0, n + (like ? 1 : -1)), me: like } },
  )

export const addSpreads = (reply: Reply, count: number) =>
  inFeed(reply, ({ spreads }) => ({ spreads: { n: (spreads?.n ?? 0) + count } }))

/** Another page tells new counts. Of the shares it knows the sum alone. */
export function takeCounts(reply: Reply, { praise_count, is_praised, spread_count, comment_count }: FeedChange) {
  const changed = inFeed(reply, ({ likes, spreads, feeds }) => ({
    likes: { n: praise_count ?? likes?.n, me: is_praised ?? likes?.me },
    spreads: spread_count === undefined ? spreads : { n: Math.max(0, spread_count - (feeds?.spreads ?? 0)) },
  }))
  return comment_count === undefined ? changed : { ...changed, comments: { ...reply.comments, n: comment_count } }
}

export const setCued = (reply: Reply, { followed }: { followed: number }) =>
  inFeed(reply, () => ({ cue_status: followed, follow_status: followed }))

export interface Recommended {
  /** The choice before and after: 1 recommended, 0 not recommended, 2 none. */
  status: { lastRec: number; rec: number }
}

export function recommend(reply: Reply, { status: { lastRec, rec } }: Recommended) {
  if (lastRec === rec) return reply
  const step = (choice: number) => Number(rec === choice) - Number(lastRec === choice)
  const counted = inOpinions(reply, ({ rec: yes = 0, unrec: no = 0 }) => ({ rec: yes + step(1), unrec: no + step(0) }))
  return inFeed(counted, () => ({ recommend_result: rec }))
}

export const addOpinion = (reply: Reply, { feed }: { feed: ArticleOpinion }) =>
  inOpinions(reply, ({ feeds = [], total = 0 }) =>
    feeds.some(({ fid }) => isSameId(fid, feed.id))
      ? undefined
      : { feeds: [{ fid: feed.id, feed, isOwn: true }, ...feeds], total: total + 1 },
  )

export const deleteOpinion = (reply: Reply, { fid }: { fid?: number | string }) =>
  inOpinions(reply, ({ feeds = [], total = 0 }) => {
    const left = feeds.filter(opinion => !isSameId(opinion.fid, fid))
    return left.length === feeds.length ? undefined : { feeds: left, total: Math.max(0, total - 1) }
  })

/** The member gives it a label that may be there already. */
export const addLabel = (reply: Reply, given: ArticleLabel) =>
  inFeed(reply, ({ labels = [] }) => {
    const known = labels.find(({ label }) => label === given.label)
    if (!known) return { labels: [given, ...labels] }
    return known.me ? undefined : replaceLabel(labels, { ...known, num: (known.num ?? 0) + 1, me: true })
  })

export const updateLabel = (reply: Reply, given: ArticleLabel) =>
  inFeed(reply, ({ labels = [] }) =>
    labels.some(({ label }) => label === given.label) ? replaceLabel(labels, given) : { labels: [...labels, given] },
  )

/** The server has them a moment later. It counts one that does not stand among the first. */
function keepOwnOpinions(reply: Reply, { feeds: listed = [], total: known = 0 }: Feeds = {}) {
  const { total = 0 } = reply.feed?.feeds ?? {}
  const kept = listed.filter(({ isOwn }) => isOwn).reduceRight(addOpinion, reply)
  return kept === reply ? reply : inOpinions(kept, () => ({ total: Math.max(total, known) }))
}

/**
 * The article as the server has it by now. Neither a choice nor a label can be taken back: an answer that lacks the
 * member's own was asked for before. The same holds for what they have said about it.
 */
export function reload({ feed }: Reply, reply: Reply) {
  const { recommend_result: rec = noChoice, labels = [] } = feed ?? {}
  const { recommend_result: lastRec = noChoice, labels: listed = [] } = reply.feed ?? {}
  const whole = keepOwnOpinions(reply, feed?.feeds)
  const chosen = lastRec === noChoice ? recommend(whole, { status: { lastRec, rec } }) : whole
  return labels.filter(({ label, me }) => me && listed.some(known => known.label === label)).reduce(addLabel, chosen)
}

const replaceLabel = (labels: ArticleLabel[], given: ArticleLabel) => ({
  labels: labels.map(known => (known.label === given.label ? given : known)),
})

const changeTop = (reply: Reply, cid: CommentRecord['id'], change: (comment: CommentRecord) => object): Reply => {
  const { lst = [] } = reply.comments ?? {}
  if (!lst.some(({ id }) => isSameId(id, cid))) return reply
  const changed = lst.map(comment => (isSameId(comment.id, cid) ? { ...comment, ...change(comment) } : comment))
  return { ...reply, comments: { ...reply.comments, lst: changed } }
}

interface TopCommentLike {
  cid: CommentRecord['id']
  mylike: number
}

/** The member likes one of the top comments, or no longer. */
export const likeTopComment = (reply: Reply, { cid, mylike }: TopCommentLike) =>
  changeTop(reply, cid, ({ likes = 0 }) => ({ mylike, likes: Math.max(0, likes + (mylike ? 1 : -1)) }))

/** Another page tells how it stands. */
export const showTopComment = (reply: Reply, { cid, ...news }: Partial<TopCommentLike> & { likes?: number }) =>
  changeTop(reply, cid ?? '', ({ likes, mylike }) => ({ likes: news.likes ?? likes, mylike: news.mylike ?? mylike }))

/** It counts also where it is none of those on top. */
export function deleteTopComment(reply: Reply, { cid }: { cid: CommentRecord['id'] }): Reply {
  const { lst = [], n = 0 } = reply.comments ?? {}
  if (lst.length === 0) return reply
  const left = lst.filter(({ id }) => !isSameId(id, cid))
  return { ...reply, comments: { lst: left.length < lst.length ? left : lst, n: Math.max(0, n - 1) } }
}
