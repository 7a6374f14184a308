/*
 * Pages through the posts shown on one member's profile, or only the articles among them, and
 * reshapes each list item for that screen. The owner comes from params.u2, while the items are
 * built for the member who is asking.
 */
import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Post } from '../../world/posts/Post'
import { articlePosts, everyPost } from '../../world/posts/posts'
import { shownOnProfile } from '../../world/posts/shownOnProfile'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { commentRecord } from './commentRecord'
import { listItem } from './feedItem'

/** What one member has posted. */
export const profileFeeds = new Hono<ApiEnv>().basePath('/open/feed/v5')

profileFeeds.get('/user', c => {
  const { world, member, params } = c.var
  const posts = params.only_article === '1' ? articlePosts(world) : everyPost(world)
  const { items, ...rest } = pageOf(c, shownOnProfile(Number(params.u2), posts))

  const itemOf = (post: Post): FeedItem => {
    // style1 and common are taken out because both go back in altered, style1 possibly under
    // another key.
    const { style1, common, ...item } = listItem(post, world, member)
    const { comments } = post
    // The preview is the first comment that answers no other one, whereas n counts the replies
    // too: one comment with two replies gives n as 3.
    const first = comments.find(({ under }) => under === undefined)
    const lst = first ? [commentRecord(first, post, world, member.id)] : []
    return {
      ...item,
      common: { ...common, comments: { lst, n: comments.length } },
      [params.profile_feed_social_style === '1' ? 'style46' : 'style1']: { ...style1, like_list: undefined },
    }
  }
  const feeds = items.map(itemOf)
  // The last item's id is the mark for the next page, and an empty page gives 0.
  return ok<FeedEnvelope>(c, { feeds, before_id: feeds.at(-1)?.id ?? 0, request_id: crypto.randomUUID(), ...rest })
})
