/*
 * Shows a seller's marketing page, lets members follow it and lists the seller's product posts.
 * The first two routes meet in followedMarkets, where a follow is one text made of the member's
 * id, a space and the seller's id. The feed takes only posts that are also in productPosts, newest
 * first.
 */
import { Hono } from 'hono'
import { people } from '../../world/people'
import { everyPost } from '../../world/posts/posts'
import { followedMarkets, productPosts } from '../../world/productPosts'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { feedItem } from '../content/feedItem'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'

/** Where sales members present what they sell. */
export const marketHome = new Hono<ApiEnv>().basePath('/web/sdk/member')

marketHome.get('/market_home/base_info', c => {
  const { world, member, params } = c.var
  const seller = people(world).get(Number(params.uid))
  if (!seller) throw new ApiError(404, '找不到这个营销主页')
  const { name, company, avatar } = contactCard(seller, world, member.id)
  return ok(c, {
    baseInfo: {
      logo: avatar,
      market_name: `${name}的营销主页`,
      recommend: [company, seller.motto].filter(Boolean).join('｜'),
    },
    follow_status: Number(followedMarkets(world).has(`${member.id} ${seller.id}`)),
  })
})

marketHome.get('/market_home/change_follow_status', c => {
  const { world, member, params } = c.var
  if (Number(params.uid) === member.id) return ok(c, { ret: 0, error_msg: '不能关注自己' })
  // Number brings the uid to the form that base_info looks up, so "01002" and "1002" make the same
  // pair.
  const pair = `${member.id} ${Number(params.uid)}`
  // A missing is_follow becomes NaN and counts as unfollowing, just as "0" does.
  if (Number(params.is_follow)) followedMarkets(world).add(pair)
  else followedMarkets(world).delete(pair)
  return ok(c, { ret: 1 })
})

marketHome.get('/market_feed/get', c => {
  const { world, member, params } = c.var
  // The filter makes a new array, so sorting it leaves the order of the world's posts alone.
  const own = everyPost(world)
    .filter(({ id, author }) => author === Number(params.uid) && productPosts(world).has(id))
    .sort((one, other) => other.at - one.at)
  // The paging values may come as JSON within data. They are laid over the plain params before
  // pageOf is called, since pageOf is given nothing but the context and the list.
  c.set('params', { ...params, ...JSON.parse(params.data ?? '{}') })
  const { items, remain, page } = pageOf(c, own)
  return ok(c, { feeds: items.map(post => feedItem(post, world, member)), remain, page })
})
