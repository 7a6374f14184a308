/*
 * Serves the comments of posts: pages of first-level, folded and second-level ones, and the routes
 * that like, disfavour, add and delete them. The reading routes choose comments with the rules
 * from `commentRecord` and send them through `pageOfComments`. The writing routes change the
 * comment or its post in the world itself, so the next read shows the result. Lists and new
 * comments start from a post's `fid`, the other routes from a comment id that is looked up across
 * the posts.
 */
import { type Context, Hono } from 'hono'
import { commentAds } from '../../world/posts/cards/adCards'
import type { Comment, Post } from '../../world/posts/Post'
import { polls } from '../../world/posts/polls'
import { postExtras } from '../../world/posts/postExtras'
import { everyPost } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { answersTo, canDelete, commentRecord, firstLevel } from './commentRecord'
import { easterEgg } from './easterEgg'
import { findPost } from './findPost'
import { linkMentions } from './linkMentions'
import { mark } from './mark'
import { maskOf } from './maskOf'
import { votedFor } from './votedFor'

/** The comments of real-name posts. */
export const comments = new Hono<ApiEnv>().basePath('/open/feed')

function pageOfComments(c: Context<ApiEnv>, post: Post, list: Comment[]) {
  const { world, member, params } = c.var
  const { items, remain, page } = pageOf(c, list)
  // Whoever comes from a notice sees its comment first.
  const noticed = list.filter(({ id }) => String(id) === params.cid)
  // The Set drops the noticed comment from its usual place if this page holds it too, as both
  // lists share the same objects. If it belongs to another page, this one gets one entry more than
  // its size.
  const lst = [...new Set([...noticed, ...items])].map(comment => ({
    ...commentRecord(comment, post, world, member.id),
    easter_egg_config: comment.hasEgg ? easterEgg(c) : undefined,
  }))
  return { lst, page, more: remain > 0 ? 1 : 0 }
}

/** What the post's author thinks little of comes last. */
const isSunk = ({ author }: Post, { unwilled }: Comment) => Number(unwilled?.has(author) ?? false)

comments.get('/v6/feed_detail_comment', c => {
  const post = findPost(c.var.world, c.var.params.fid)
  // The sort keeps the order of equals, so both the sunk comments and those above them stay newest
  // first. Sorting in place is fine because `firstLevel` returns a fresh array.
  const list = firstLevel(post).sort((one, other) => isSunk(post, one) - isSunk(post, other))
  // `lst` is split off so that an ad can be put in while `page` and `more` pass through. The ad
  // becomes the fourth entry, or the last if there are fewer than three comments, and the page
  // number chooses which ad it is.
  const { lst, ...page } = pageOfComments(c, post, list)
  return ok(c, {
    ...page,
    // Where many talk, an ad stands among them.
    lst: page.more ? lst.toSpliced(3, 0, commentAds[page.page % commentAds.length] as never) : lst,
    n: post.comments.length,
    ambiguity_count: 0,
    folded_cnt: firstLevel(post, true).length,
  })
})

comments.get('/v6/folded_comment', c => {
  const post = findPost(c.var.world, c.var.params.fid)
  return ok(c, pageOfComments(c, post, firstLevel(post, true)))
})

/**
 * Without an `id` nothing matches and the error is thrown. The first match wins, so comment ids
 * have to be unique across posts, not just within one.
 */
function findComment({ var: { world } }: Context<ApiEnv>, id?: string) {
  for (const post of everyPost(world)) {
    const comment = post.comments.find(comment => String(comment.id) === id)
    if (comment) return { post, comment }
  }
  throw new ApiError(30024, '该评论已被删除')
}

comments.get('/v5/get_lv2_cmts', c => {
  const { world, member, params } = c.var
  const { post, comment } = findComment(c, params.comment_id)
  // Answers stay in stored order, oldest first, unlike the first level.
  const answers = answersTo(post, comment)
  return ok(c, {
    comments: {
      ...pageOfComments(c, post, answers),
      n: answers.length,
      ambiguity_count: 0,
      src_comment: commentRecord(comment, post, world, member.id),
      is_general_circle_glanced: 0,
      feed_type: 'feed',
    },
  })
})

comments.get('/v5/likecmt', c => {
  const { member, params } = c.var
  const { comment } = findComment(c, params.cid)
  // The result is assigned back because a comment that nobody has liked may have no set yet.
  comment.likers = mark(comment.likers, member.id, params.like === '1')
  return ok(c)
})

comments.get('/v5/unwill_cmt', c => {
  const { member, params } = c.var
  const { post, comment } = findComment(c, params.cid)
  // The sense is turned round compared with likes: the mark is set unless `cancel` is '1', while a
  // like needs `like` to be '1'.
  comment.unwilled = mark(comment.unwilled, member.id, params.cancel !== '1')
  return ok(c, { data: { is_landlord: post.author === member.id ? 1 : 0 } })
})

comments.post('/v5/addcmt', c => {
  const { world, member, params } = c.var
  const { fid, text = '', reply_to, pic_ids, username_type } = params
  const post = findPost(world, fid)
  // A blank text is accepted only together with pictures.
  if (!text.trim() && !pic_ids) throw new ApiError(30407, '说点什么吧')
  const mask = maskOf(member.id, Number(username_type))
  if (mask && postExtras[post.id]?.config?.comment_support_type) throw new ApiError(30408, '作者只接受实名评论')

  const answered = reply_to ? findComment(c, reply_to).comment : undefined
  // A post with id 12 and no comments gives 1251, then 1252. When comment 1251 is answered, the
  // new one gets `under` 1251 and no `to`; when 1252, itself under 1251, is answered, it gets
  // `under` 1251 and `to` 1252. Threads therefore never grow deeper than two levels.
  const comment: Comment = {
    id: Math.max(post.id * 100 + 50, ...post.comments.map(({ id }) => id)) + 1,
    author: member.id,
    at: Date.now(),
    text,
    marked: linkMentions(text, params.at_user_info),
    mask,
    vote: votedFor(polls(world).get(post.id), params.vote_info),
    pictures: pic_ids ? 1 : 0,
    under: answered && (answered.under ?? answered.id),
    // Who answers the comment itself stands right below it.
    to: answered?.under === undefined ? undefined : answered.id,
  }
  // New comments must go to the end: `firstLevel` reverses this order, and `is_first` takes the
  // entry at index 0 as the earliest.
  post.comments.push(comment)
  return ok(c, { comment: commentRecord(comment, post, world, member.id) })
})

comments.get('/v5/delcmts', c => {
  const { member, params } = c.var
  const { post, comment } = findComment(c, params.cids)
  if (!canDelete(comment, post, member.id)) throw new ApiError(30403, '只能删除自己的评论')
  // A first-level comment takes its answers with it. Deleting an answer removes that one alone, as
  // no other has its id as `under`.
  post.comments = post.comments.filter(({ id, under }) => id !== comment.id && under !== comment.id)
  return ok(c)
})
