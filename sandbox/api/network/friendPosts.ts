/*
 * Builds a page of the feed from friends' posts, or from those of the circle alone. The entries
 * are put in order before `feedPage` cuts out the page, while the card about new jobs goes in
 * afterwards and so does not shift the paging.
 */
import type { Context } from 'hono'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { friendCircle } from '../../world/friendCircles'
import { friendEntries } from '../../world/posts/friendEntries'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { feedPage } from '../content/feedEntries'
import { signUrl } from '../pictures/urls'
import { friendsOf } from './friendsOf'
import { personCard } from './personCard'

/** One page of what a member's friends post, or those in the circle. The post that was tapped stands first. */
export function friendPosts(c: Context<ApiEnv>) {
  const { world, member, params } = c.var
  const { tab, maxfid } = params
  const { chosen } = friendCircle(world, member.id)
  const near = posts(world).filter(({ author }) => chosen.has(author))
  const entries = tab === 'acquaint_friend' ? near.map(({ id }) => ({ post: id })) : friendEntries(world, member.id)
  // Without `maxfid` this is NaN: it counts as false below, so nothing is put in front, and it
  // equals no post, so nothing is taken out.
  const tapped = Number(maxfid)
  // The tapped post leaves its old place, or it would appear twice. Entries that are not posts
  // stay.
  const others = entries.filter(entry => !('post' in entry && entry.post === tapped))
  const { feeds, ...page } = feedPage(c, tapped ? [{ post: tapped }, ...others] : others)
  // Goes in as the third item, on page 0 only. If that page has fewer than two items, `splice`
  // puts the card at the end.
  if (tab !== 'acquaint_friend' && page.page === 0) feeds.splice(2, 0, newJobs(c))
  return { feeds, ...page }
}

function newJobs(c: Context<ApiEnv>): FeedItem {
  // The title, the ids and the cards all come from this one list, so they agree even when there
  // are fewer than five friends.
  const people = friendsOf(c).slice(0, 5)
  return {
    id: 'friends_new_jobs',
    style87: {
      card_type: 'new_job',
      title: `${people.length}位好友有了新职位`,
      logo: signUrl('people'),
      button: { schema: 'vornkelto://rct?component=FriendsPage', text: '全部好友' },
      uids: people.map(({ id }) => id),
      cards: Object.fromEntries(people.map(person => [person.id, personCard(c, person)])),
    },
  }
}
