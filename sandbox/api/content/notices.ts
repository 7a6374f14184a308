/*
 * Serves the notice hub and the lists behind it: comments, likes, new followers and posts by
 * followed people. The unread counts live in one record for each member, keyed by notice type, and
 * handlers change it in place. The hub only reads the counts, while opening a received list sets
 * its own to 0. Comments and likes come from the member's stored notices; the other kinds are
 * written in advance and pass through ofMain.
 */
import { type Context, Hono } from 'hono'
import { noticesOf, unreadNotices } from '../../world/notices/notices'
import { followedPosts, invitations, newFollowers } from '../../world/notices/writtenNotices'
import { people } from '../../world/people'
import { cued } from '../../world/posts/cued'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { timeAgo } from '../timeAgo'
import { noticeRecord, personRecord, postFields } from './noticeRecord'

/**
 * These numbers serve both as notice_type in replies and as keys of the unread counts, so the two
 * must stay the same.
 */
const kinds = { comment: 1, like: 2 } as const

/** Comments and likes, received and sent. */
export const interactionNotices = new Hono<ApiEnv>().basePath('/open/gossip/v3')

/**
 * Builds the handler for one list and tab, so the four routes share their paging and differ only
 * in source.
 */
const listOf = (list: 'comment' | 'like', tab: 'received' | 'send') => (c: Context<ApiEnv>) => {
  const { world, member, params } = c.var
  const notices = noticesOf(world, member.id, list, tab)
  // The page starts after the last notice the phone has: found at index 4, it starts at 5. An
  // absent or unknown last_id gives -1 + 1 = 0, the start of the list.
  const shown = notices.findIndex(({ id }) => String(id) === params.last_id) + 1
  const { items, remain } = pageOf(c, notices.slice(shown))
  // Only a received list clears its count; looking at what one has sent leaves it alone.
  if (tab === 'received') unreadNotices(world, member.id)[kinds[list]] = 0
  return ok(c, { msgs: items.map(notice => noticeRecord(notice, kinds[list], world)), more: remain > 0 ? 1 : 0 })
}

interactionNotices.get('/get_merged_badge_cmts_received', listOf('comment', 'received'))
interactionNotices.get('/get_merged_badge_cmts_sent', listOf('comment', 'send'))
interactionNotices.get('/get_merged_badge_likes_received', listOf('like', 'received'))
interactionNotices.get('/get_merged_badge_likes_sent', listOf('like', 'send'))

/** The hub, and the lists of its other kinds. */
export const communityNotices = new Hono<ApiEnv>().basePath('/open/go_obrel/external/v2')

/** Other accounts have followed nothing yet, and nobody follows them. */
const ofMain = <Entry>({ var: { member } }: Context<ApiEnv>, entries: Entry[]) => (member.id === 1001 ? entries : [])

/**
 * The ages are in minutes and count back from the start of the world, not from now: 90 means an
 * hour and a half before it.
 */
const followedNotices = (c: Context<ApiEnv>) =>
  ofMain(c, followedPosts).map(({ post, by, comments, ago }) => ({
    id: post,
    notice_type: 17,
    users: by.map(member => personRecord(c.var.world, member)),
    new_cmts: comments,
    time_str: timeAgo(c.var.world.start - ago * 60_000),
    ...postFields(c.var.world, post),
  }))

const inviteNotices = (c: Context<ApiEnv>) =>
  ofMain(c, invitations).map(({ by, question, ago }) => ({
    notice_type: -1,
    target_uid: by,
    users: [personRecord(c.var.world, by)],
    cmt: { text: question },
    time_str: timeAgo(c.var.world.start - ago * 60_000),
    target: 'vornkelto://rct?component=CommunityNoticeInvite&fr=community_notice',
  }))

communityNotices.get('/get_community_notice', c => {
  const { world, member } = c.var
  const unread = unreadNotices(world, member.id)
  // The hub previews at most two notices of a kind, whatever the unread count says.
  const latest = (list: 'comment' | 'like') =>
    noticesOf(world, member.id, list, 'received')
      .slice(0, 2)
      .map(notice => noticeRecord(notice, kinds[list], world))
  const entries = [
    { notice_type: 1, new_cnt: unread[1], items: latest('comment') },
    { notice_type: 2, new_cnt: unread[2], items: latest('like') },
    { notice_type: 16, new_cnt: unread[16], items: [] },
    { notice_type: 17, new_cnt: unread[17], items: followedNotices(c).slice(0, 1) },
    { notice_type: -1, new_cnt: unread['-1'], items: inviteNotices(c) },
  ]
  return ok(c, { list: pageOf(c, entries).items })
})

communityNotices.post('/remove_all_badge', c => {
  const { world, member } = c.var
  // The counts are overwritten inside the record that unreadNotices returns, since a new object
  // would not reach the later requests that read it.
  Object.assign(unreadNotices(world, member.id), { 1: 0, 2: 0, 16: 0, 17: 0, '-1': 0 })
  return ok(c)
})

communityNotices.get('/get_follow_received_read', c => {
  const { world, member } = c.var
  unreadNotices(world, member.id)[16] = 0
  const followed = cued(world, member.id)
  const { items, remain } = pageOf(c, ofMain(c, newFollowers))
  return ok(c, {
    list: items.flatMap(([id, ago]) => {
      // A follower without a person is skipped, so the list may be shorter than the page that was
      // cut.
      const person = people(world).get(id)
      if (!person) return []
      const { target } = personRecord(world, id)
      const time_str = timeAgo(world.start - ago * 60_000)
      // The target stands after the card's fields and so overrides a target that the card may
      // bring along.
      return [{ ...contactCard(person, world, member.id), time_str, followed: followed.has(id) ? 1 : 0, target }]
    }),
    remain,
  })
})

communityNotices.get('/get_focus_content_received_read', c => {
  // The count is cleared even when the page turns out empty.
  unreadNotices(c.var.world, c.var.member.id)[17] = 0
  const { items, remain } = pageOf(c, followedNotices(c))
  return ok(c, { list: items, remain })
})
