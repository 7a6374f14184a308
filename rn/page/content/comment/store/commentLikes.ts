import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import { record } from '@/core/record/record'
import { id, number } from '@/core/record/values'
import { applyLike } from '@/page/content/comment/rules/commentChanges'
import type { AnswerListEnvelope, CommentRecord } from '@/page/record/comment/CommentRecord'

const liked = record({ cid: id, like: number, sent_at: number }, 'cid', 'like')

/** The server took a like of a comment under a post, or took it back. */
export const feedCommentLiked = inOrder('cid', broadcastOf({ tag: 'feed_comment_liked', data: liked }))

/** The same under an anonymous post. */
export const gossipCommentLiked = inOrder(
  'cid',
  broadcastOf({ action: 'broadcast_to_gossip', tag: 'gossip_comment_liked', data: liked }),
)

/** The same for an answer to a question about a company, or a reply to one. */
export const askingCommentLiked = inOrder('cid', broadcastOf({ tag: 'asking_comment_liked', data: liked }))

export type CommentLikes = typeof feedCommentLiked

export interface Liked {
  cid: CommentRecord['id']
  /** The new state. */
  like: number
}

/** What was liked since a time, of comments that were read before. */
export const likesSince = (time: number, likes: CommentLikes, comments: readonly CommentRecord[] = []): Liked[] =>
  comments.flatMap(({ id, cmt }) => [likes.newsOf(id, time) ?? [], likesSince(time, likes, cmt)].flat())

/** Asks for comments. A like that the server took meanwhile is newer than the answer. */
export async function askWithLikes<Answer extends AnswerListEnvelope>(likes: CommentLikes, ask: () => Promise<Answer>) {
  const asked = Date.now()
  const answer = await ask()
  const { lst = [], src_comment } = answer
  const comments = src_comment ? [src_comment, ...lst] : lst
  for (const { cid, like } of likesSince(asked, likes, comments)) applyLike(comments, cid, like)
  return answer
}
