import { type Context, Hono } from 'hono'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { answersTo, commentRecord } from './commentRecord'
import { findPost } from './findPost'

/** The comments of real-name posts. */
export const comments = new Hono<ApiEnv>().basePath('/open/feed')

comments.get('/v6/feed_detail_comment', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  const { items, remain, page } = pageOf(c, post.comments.filter(({ under }) => under === undefined).reverse())
  return ok(c, {
    lst: items.map(comment => commentRecord(comment, post, world, member.id)),
    page,
    more: remain > 0 ? 1 : 0,
    n: post.comments.length,
    ambiguity_count: 0,
    folded_cnt: 0,
  })
})

function findComment({ var: { world } }: Context<ApiEnv>, id?: string) {
  for (const post of posts(world)) {
    const comment = post.comments.find(comment => String(comment.id) === id)
    if (comment) return { post, comment }
  }
  throw new ApiError(30024, '该评论已被删除')
}

comments.get('/v5/get_lv2_cmts', c => {
  const { world, member, params } = c.var
  const { post, comment } = findComment(c, params.comment_id)
  const answers = answersTo(post, comment)
  const { items, remain, page } = pageOf(c, answers)
  const show = (shown: typeof comment) => commentRecord(shown, post, world, member.id)
  return ok(c, {
    comments: {
      lst: items.map(show),
      page,
      more: remain > 0 ? 1 : 0,
      n: answers.length,
      ambiguity_count: 0,
      src_comment: show(comment),
      is_general_circle_glanced: 0,
      feed_type: 'feed',
    },
  })
})

comments.get('/v5/likecmt', c => {
  const { member, params } = c.var
  const { comment } = findComment(c, params.cid)
  comment.likers ??= new Set()
  if (params.like === '1') comment.likers.add(member.id)
  else comment.likers.delete(member.id)
  return ok(c)
})

comments.post('/v5/addcmt', c => {
  const { world, member, params } = c.var
  const { fid, text = '', reply_to, pic_ids } = params
  const post = findPost(world, fid)
  if (!text.trim() && !pic_ids) throw new ApiError(30407, '说点什么吧')

  const answered = reply_to ? findComment(c, reply_to).comment : undefined
  const comment = {
    id: Math.max(post.id * 100 + 50, ...post.comments.map(({ id }) => id)) + 1,
    author: member.id,
    at: Date.now(),
    text,
    under: answered && (answered.under ?? answered.id),
    to: answered?.author,
  }
  post.comments.push(comment)
  return ok(c, { comment: commentRecord(comment, post, world, member.id) })
})

comments.get('/v5/delcmts', c => {
  const { member, params } = c.var
  const { post, comment } = findComment(c, params.cids)
  if (![comment.author, post.author].includes(member.id)) throw new ApiError(30403, '只能删除自己的评论')
  post.comments = post.comments.filter(({ id, under }) => id !== comment.id && under !== comment.id)
  return ok(c)
})
