/*
 * Shows the birthday posts of a member's friends as a page of the feed, with their number in the
 * title.
 */
import { Hono } from 'hono'
import { friends } from '../../world/friends'
import { birthdayPosts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { feedPage } from '../content/feedEntries'
import { ok } from '../reply'

export const friendDays = new Hono<ApiEnv>().basePath('/open/contact/feed/v5')

friendDays.get('/list_d1_birthday', c => {
  const { world, member } = c.var
  const known = friends(world).get(member.id)
  // Without an entry for friends no post passes, and the title counts 0.
  const found = birthdayPosts(world).filter(({ author }) => known?.has(author))
  return ok(c, {
    header: { title: `${found.length} 位好友过生日` },
    ...feedPage(
      c,
      found.map(({ id }) => ({ post: id })),
    ),
  })
})
