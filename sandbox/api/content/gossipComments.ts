/*
 * Lists, adds, likes, hides and deletes the comments below anonymous posts. Routes that get a
 * comment id go through findComment, which works back from the comment to its post and thread; the
 * others start from the post. Stored comments leave through recordOf, and crowd.comments on the
 * post is set anew whenever a route here lengthens or shortens the thread.
 */
import { type Context, Hono } from 'hono'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { gossipThread, nextCommentId, postOfComment } from '../../world/gossip/gossipComments'
import { identities, newIdentity } from '../../world/gossip/identities'
import { hasNickname } from '../../world/gossip/memberGossip'
import type { Comment, Thread } from '../../world/posts/Post'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { gossipPictureUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { circleGlance } from './circleGlance'
import { answersTo, canDelete, commentRecord, firstLevel, realName } from './commentRecord'
import { findGossip } from './findGossip'
import { linkMentions } from './linkMentions'
import { mark } from './mark'
import { maskOf } from './maskOf'
import { votedFor } from './votedFor'

/** The comments of anonymous posts. */
export const gossipComments = new Hono<ApiEnv>().basePath('/open/gossip/v3')

/** A cup of coffee stands for whatever a comment shows. */
const shown = gossipPictureUrl(71001, 1)

/** Here the server always says whom an answer names, if only an empty text, and what may be copied. */
function asAnonymous({ u, ru, imgs, cmt, ...comment }: CommentRecord): CommentRecord {
  // ru is taken out of the record and comes back only as reply_to_name. Nested answers in cmt pass
  // through this same function, so each level has the same shape.
  const pictures = imgs?.map(() => ({ url: shown, turl: shown }))
  return {
    ...comment,
    u: { ...u, encode_ktid: u?.ktid },
    copy_text: comment.t,
    reply_to_name: ru?.name ?? '',
    imgs: pictures,
    pics: pictures,
    cmt: cmt?.map(asAnonymous),
  }
}

const recordOf = ({ var: { world, member } }: Context<ApiEnv>, comment: Comment, thread: Thread) =>
  asAnonymous(commentRecord(comment, thread, world, member.id))

function pageOfComments(c: Context<ApiEnv>, thread: Thread, list: Comment[]) {
  const { items, remain, page } = pageOf(c, list)
  return { lst: items.map(comment => recordOf(c, comment, thread)), page, more: remain > 0 ? 1 : 0 }
}

gossipComments.get('/detail_comment', c => {
  const thread = gossipThread(c.var.world, findGossip(c))
  // n counts the whole thread, answers included, while lst holds one page of first-level comments.
  return ok(c, {
    comments: {
      ...pageOfComments(c, thread, firstLevel(thread)),
      n: thread.comments.length,
      ambiguity_count: 0,
      folded_cnt: firstLevel(thread, true).length,
    },
  })
})

gossipComments.get('/folded_comment', c => {
  const thread = gossipThread(c.var.world, findGossip(c))
  return ok(c, pageOfComments(c, thread, firstLevel(thread, true)))
})

function findComment(c: Context<ApiEnv>, id?: string) {
  // The post's id is worked out from the comment's number. If there is no such post, findGossip
  // throws 30023; if the post is there but the comment is gone, the check below throws 30024.
  const post = findGossip(c, String(postOfComment(Number(id))))
  const thread = gossipThread(c.var.world, post)
  const comment = thread.comments.find(comment => String(comment.id) === id)
  if (!comment) throw new ApiError(30024, '该评论已被删除')
  return { post, thread, comment }
}

gossipComments.get('/get_lv2_cmts', c => {
  const { post, thread, comment } = findComment(c, c.var.params.cid)
  const answers = answersTo(thread, comment)
  return ok(c, {
    comments: {
      ...pageOfComments(c, thread, answers),
      n: answers.length,
      ambiguity_count: 0,
      src_comment: recordOf(c, comment, thread),
      ...circleGlance(post, c.var.member),
    },
  })
})

gossipComments.get('/likecmt', c => {
  const { member, params } = c.var
  const { comment } = findComment(c, params.cid)
  comment.likers = mark(comment.likers, member.id, params.like === '1')
  return ok(c, { show_update_uniqname_guide: params.like === '1' && !hasNickname(c.var.world, member.id) ? 1 : 0 })
})

gossipComments.get('/unwill_cmt', c => {
  const { member, params } = c.var
  const { post, comment } = findComment(c, params.cid)
  // Hiding is the default: only cancel set to 1 takes the mark back, whereas likecmt needs like
  // set to 1 to add one.
  comment.unwilled = mark(comment.unwilled, member.id, params.cancel !== '1')
  return ok(c, { data: { is_landlord: post.author === member.id ? 1 : 0 } })
})

/** Whoever has not chosen a nickname is given one. */
const givenName = '爱发呆的山雀'

gossipComments.post('/addcmt', c => {
  const { world, member, params } = c.var
  const { text = '', reply_to, pic_ids, name, avatar } = params
  const post = findGossip(c)
  const kind = Number(params.username_type)
  const isReal = kind === realName
  if (!text.trim() && !pic_ids) throw new ApiError(30410, '说点什么吧')
  if (post.state.is_freeze && !isReal) throw new ApiError(30411, '仅限实名讨论')

  const own = identities(world).get(member.id)?.nickname
  // The mask comes from the name sent with the request, else from maskOf, else from the stored
  // nickname. If none of them gives one and the comment is not under the real name, known stays
  // undefined, givenName is used and a new identity is stored.
  const known = name ? { name, avatar } : (maskOf(member.id, kind) ?? (own ? { name: own } : undefined))
  if (!isReal && !known) identities(world).set(member.id, newIdentity(givenName))
  const thread = gossipThread(world, post)
  const answered = reply_to ? findComment(c, reply_to).comment : undefined
  // Threads are two levels deep: under holds the first-level comment, to the answer that is
  // replied to. A reply to comment 7 gets under 7 and no to; a reply to answer 9, which stands
  // under 7, gets under 7 and to 9. A score is kept only for posts with a theme, and 0 or an
  // unreadable number counts as none.
  const comment: Comment = {
    id: nextCommentId(thread),
    author: member.id,
    at: Date.now(),
    text,
    marked: linkMentions(text, params.at_user_info),
    mask: isReal ? undefined : (known ?? { name: givenName }),
    vote: votedFor(post.poll, params.vote_info),
    pictures: pic_ids ? 1 : 0,
    score: post.theme === undefined ? undefined : Number(params.score) || undefined,
    under: answered && (answered.under ?? answered.id),
    // Who answers the comment itself stands right below it.
    to: answered?.under === undefined ? undefined : answered.id,
  }
  thread.comments.push(comment)
  // gossipRecord shows this number and the circle feed sorts by it, so it has to follow each
  // change of the thread.
  post.crowd.comments = thread.comments.length
  return ok(c, { comment: recordOf(c, comment, thread), make_rand_nickname: isReal || known ? 0 : 1 })
})

gossipComments.get('/delcmts', c => {
  const { member, params } = c.var
  const { post, thread, comment } = findComment(c, params.cids)
  if (!canDelete(comment, thread, member.id)) throw new ApiError(30403, '只能删除自己的评论')
  // Deleting a first-level comment takes its answers along, since they carry its id in under. An
  // answer goes alone, because addcmt never puts an answer's id there.
  thread.comments = thread.comments.filter(({ id, under }) => id !== comment.id && under !== comment.id)
  post.crowd.comments = thread.comments.length
  return ok(c)
})
