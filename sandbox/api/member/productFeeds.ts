/*
 * Lists a member's own product posts and keeps track of which posts are such, and of their
 * visitors. A post shows up in the list only after add_feed_cb has put its id into productPosts.
 * Its mark for new visits lasts until visitors_seen clears the visitors.
 */
import { Hono } from 'hono'
import { everyPost } from '../../world/posts/posts'
import { postVisitors, productPosts } from '../../world/productPosts'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { feedItem } from '../content/feedItem'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

/** The posts with which sales members advertise, and who has seen them. */
export const productFeeds = new Hono<ApiEnv>().basePath('/web/sdk/member/sale_member')

productFeeds.get('/get_feed_list', c => {
  const { world, member } = c.var
  // Being the author is not enough: the id must be in productPosts too. The newest posts come
  // first.
  const own = everyPost(world)
    .filter(({ id, author }) => author === member.id && productPosts(world).has(id))
    .sort((one, other) => other.at - one.at)
  const { items, remain } = pageOf(c, own)
  const feeds = items.map(post => ({
    ...feedItem(post, world, member),
    has_new_visit: (postVisitors(world).get(post.id)?.size ?? 0) > 0,
  }))
  const { name, avatar } = contactCard(member, world, member.id)
  // The total counts all of the member's product posts, not just those on this page.
  return ok(c, { feeds, remain, total: own.length, my_info: { name, avatar } })
})

productFeeds.get('/add_feed_cb', c => {
  productPosts(c.var.world).add(Number(c.var.params.feed_id))
  return ok(c, { ret: 1 })
})

productFeeds.get('/enterprise_consultation', c => ok(c, { ret: 1, msg: '已收到咨询，顾问会在一个工作日内联系你' }))

productFeeds.get('/visitors_seen', c => {
  // The whole entry goes, so has_new_visit is false until somebody is recorded again.
  postVisitors(c.var.world).delete(Number(c.var.params.feed_id))
  return ok(c)
})
