/*
 * Serves the list of people who liked a post, the last first, with a contact card and a few marks
 * for each. The ids come from the post's likers, filled up with the sample people when the count
 * is large, then are paged and turned into records.
 */
import { Hono } from 'hono'
import { friends } from '../../world/friends'
import { people, samplePeople } from '../../world/people'
import { countLikes } from '../../world/posts/likes'
import { showcaseLine } from '../../world/showcases'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { findPost } from './findPost'

export const feedLikers = new Hono<ApiEnv>().basePath('/open/social_feed/feed/v6')

/** From so many likes on, everybody of the sample is among them. */
const everybody = 5000

feedLikers.get('/like_list', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  const known = people(world)
  const named = [...post.likers.keys()].reverse()
  // With 4999 likes only the named likers are listed; with 5000 the sample people follow them. The
  // Set keeps the first place of an id that is in both.
  const ids = countLikes(post) < everybody ? named : [...new Set([...named, ...samplePeople.map(({ id }) => id)])]
  const { items, ...rest } = pageOf(c, ids)
  return ok(c, {
    list: items.flatMap(id => {
      const person = known.get(id)
      // Dropped after paging, so a page can be shorter than its size.
      if (!person) return []
      const isFriend = friends(world).get(member.id)?.has(id)
      const isSchoolmate = id !== member.id && person.school === member.school
      // The marks follow from the id, so they stay the same between calls: 1004 divides by 4 and
      // is shown as active, 1001 divides by 7 and gets a light.
      return [
        {
          id,
          card: contactCard(person, world, member.id),
          tags: [isFriend && { label: '好友' }, isSchoolmate && { label: '校友' }].filter(Boolean),
          active_text: id % 4 === 0 ? '刚刚活跃' : undefined,
          lightdata: id % 7 === 0 ? [{ lightid: 48 }] : [],
          showcase: showcaseLine(world, id),
        },
      ]
    }),
    ...rest,
  })
})
