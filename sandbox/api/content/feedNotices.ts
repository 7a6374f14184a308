/*
 * Serves the notices about a member's posts and the dot that announces them. Both routes read
 * unreadFeedNotices: opening the first page deletes the member's entry, and the dot shows as long
 * as there is one. feedNoticeRecord shapes each notice, calling itself for those folded into it.
 */
import { Hono } from 'hono'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import type { World } from '../../world/createWorld'
import { veil } from '../../world/gossip/veil'
import { feedNoticesOf, unreadFeedNotices, type WorldFeedNotice } from '../../world/notices/feedNotices'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'
import { timeAgo } from '../timeAgo'
import { noticePage } from './noticePage'
import { postFields } from './noticeRecord'

/**
 * Keyed by the notice's type.
 */
const texts = { 1: '评论了你的动态', 2: '赞了你的动态', 3: '在评论中提到了你', 10: '回复了你的评论' }

function feedNoticeRecord(notice: WorldFeedNotice, world: World): FeedNotice {
  const { type, by, nickname, comment, cid, post, at, folded } = notice
  // Undefined when by is empty. The avatar then comes from veil with the nickname, and the two
  // fields built from the sender stay undefined.
  const [sender] = by
  // Two names at most are spelled out, and the total follows only if there are more: five senders
  // read as two names and 等5人, two senders as the names alone. A nickname replaces all of this.
  const names = by.slice(0, 2).map(member => people(world).get(member)?.name)
  return {
    notice_type: type,
    notice_tag: `feed_${type}`,
    crtime: at,
    time_str: timeAgo(at),
    send_uid_list: by,
    ktid: sender && `kt-${sender}`,
    trackable_token: sender ? `track-${sender}` : undefined,
    is_anony: nickname ? 1 : 0,
    avatar: sender ? avatarUrl(sender) : veil(nickname ?? '').avatar,
    notice_extra_info: { avatars: by.map(member => avatarUrl(member)) },
    name: nickname ?? names.join('、') + (by.length > names.length ? `等${by.length}人` : ''),
    text: texts[type],
    comment,
    ...postFields(world, post, cid),
    sub_notis: folded.map(notice => feedNoticeRecord(notice, world)),
    sub_notis_text: folded.length > 0 ? `还有${folded.length}条评论` : '',
  }
}

export const feedNotices = new Hono<ApiEnv>().basePath('/open/feed/v6')

feedNotices.get('/feed_notices', c => {
  const { world, member, params } = c.var
  // Read before the entry is deleted, so that noticePage still learns what was unread. Later pages
  // carry before_id and delete nothing.
  const unread = unreadFeedNotices(world).get(member.id) ?? []
  if (params.before_id === undefined) unreadFeedNotices(world).delete(member.id)
  const { items, ...rest } = noticePage(c, feedNoticesOf(world, member.id), unread)
  return ok(c, { messages: items.map(notice => feedNoticeRecord(notice, world)), ...rest })
})

export const globalDot = new Hono<ApiEnv>().basePath('/web/n/platform/api')

// The entry's presence decides, not its length.
globalDot.get('/global-dot', c => ok(c, { data: { feed_notice: unreadFeedNotices(c.var.world).has(c.var.member.id) } }))
