/*
 * Gives gifts to pieces of content and lists who gave them. Givers are kept per content in the
 * world's `gifts` map; for posts that can be found the gift also enters the gift records, which
 * hold what each member has received.
 */
import { Hono } from 'hono'
import { recordGift, takeGift } from '../../world/giftRecords'
import { gifts } from '../../world/gifts'
import { people } from '../../world/people'
import { everyPost } from '../../world/posts/posts'
import { shownName } from '../../world/shownName'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

export const giftsApi = new Hono<ApiEnv>().basePath('/open/gift')

/**
 * Type and id form the key together, as ids of different types may be equal. Reading and giving
 * must build it alike.
 */
const keyOf = ({ content_type, content_id }: Partial<Record<string, string>>) => `${content_type} ${content_id}`

giftsApi.get('/content_record', c => {
  const { world, member, params } = c.var
  const given = gifts(world).get(keyOf(params)) ?? []
  // Somebody who gave twice is listed once but counts twice.
  return ok(c, {
    data: {
      list: [...new Set(given)].map(id => {
        const { name = '' } = people(world).get(id) ?? {}
        return { id, name: shownName(world, member.id, { id, name }), avatar: avatarUrl(id) }
      }),
      received_gift_count: given.length,
    },
  })
})

// The host's own request, once a gift has been chosen and paid for.
giftsApi.get('/give', c => {
  const { world, member, params } = c.var
  if (!takeGift(world, member.id, Number(params.gift_id))) throw new ApiError(30100, '栖点余额不足')
  const key = keyOf(params)
  // New givers go to the front, so the list starts with the latest.
  gifts(world).set(key, [member.id, ...(gifts(world).get(key) ?? [])])
  // Nobody learns who has written an anonymous post.
  const post = params.content_type === '1' && everyPost(world).find(({ id }) => id === Number(params.content_id))
  if (post) recordGift(world, member.id, post.author, Number(params.gift_id))
  return ok(c)
})
