/*
 * Answers the calls by which a member deletes, collects, shares or turns away a post. The handlers
 * look the post up with findPost and then change either the post or one of the member's own lists,
 * such as the collection or the hidden authors. Sharing is split in two: one call supplies the
 * card and a later one counts the share.
 */
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import { companyQuestions } from '../../world/company/companyQuestions'
import { collectionOf, hiddenAuthorsOf, unwantedOf } from '../../world/posts/ownLists'
import { unshared } from '../../world/posts/postExtras'
import { removePost } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { findPost } from './findPost'

/** What members do to a post, likes apart. */
export const postActs = new Hono<ApiEnv>().basePath('/open/feed')

postActs.get('/v5/del', c => {
  const { world, member, params } = c.var
  // The id may belong to a company question, so those are tried first. Only the asker's own
  // question is deleted here; in other cases the id goes on to the post lookup.
  const question = companyQuestions(world).get(Number(params.fid))
  if (question?.by === member.id) {
    companyQuestions(world).delete(question.id)
    return ok(c)
  }
  const post = findPost(world, params.fid)
  if (post.author !== member.id) throw new ApiError(30403, '只能删除自己的动态')
  removePost(world, post)
  return ok(c)
})

postActs.get('/v6/feed_detail_collect', c => {
  const { world, member, params } = c.var
  // Keeps the found post's own id, a number, where params.fid is text; cancelling deletes by the
  // same number.
  collectionOf(world, member.id).add(findPost(world, params.fid).id)
  return ok(c, { collect: 'success' })
})

postActs.get('/v6/feed_detail_cancel_collect', c => {
  const { world, member, params } = c.var
  collectionOf(world, member.id).delete(findPost(world, params.fid).id)
  return ok(c, { cancel_collect: 'success' })
})

const notThisAuthor = 30

postActs.post('/v5/unwill', c => {
  const { world, member, params } = c.var
  // The post is marked unwanted whatever the reason. Its author is hidden as well only if one of
  // the reasons has the type notThisAuthor.
  unwantedOf(world, member.id).add(Number(params.fid))
  const reasons: UnwillEntry[] = JSON.parse(params.reason ?? '[]')
  if (reasons.some(({ type }) => type === notThisAuthor)) {
    hiddenAuthorsOf(world, member.id).add(findPost(world, params.fid).author)
  }
  return ok(c)
})

const colleagueCircle = '9'
const internCircle = '12'

postActs.get('/v5/get_share_info', c => {
  const { world, member, params } = c.var
  const { share_channel, share_type, fid } = params
  // Must come before the post lookup, since the card of a topic is built from topic_id and needs
  // no fid.
  if (share_type === 'topic')
    return ok(c, { can_share: 1, card_url: `${AppConfig.node}web/topic?id=${params.topic_id}` })

  const { id, title, text } = findPost(world, fid)
  if (unshared[id]) return ok(c, { can_share: 0, tip: unshared[id] })
  // Without a title the card takes the first 30 characters of the text, and the publishing line
  // the first 20 with an ellipsis. The two circle fields appear only for their own channel,
  // because spreading false adds nothing.
  return ok(c, {
    can_share: 1,
    card_url: `${AppConfig.node}web/feed_detail?share_uid=${member.id}`,
    card_title: title ?? text.slice(0, 30),
    share_publish_text: `分享动态：${title ?? `${text.slice(0, 20)}…`}`,
    ...(share_channel === colleagueCircle && { user_webcid: String(member.company ?? '') }),
    ...(share_channel === internCircle && { combo_id: '10000' }),
    fid: id,
  })
})

postActs.get('/v6/share_feed_incr', c => {
  findPost(c.var.world, c.var.params.fid).crowd.shares += 1
  return ok(c)
})

postActs.post('/v6/operate_theme_feed', c => {
  findPost(c.var.world, c.var.params.fid)
  return ok(c)
})

postActs.post('/v6/change_friend_circle_visible', c => ok(c))
