/*
 * Counts and lists the gifts that a member has sent or received, and tells whether the member's
 * gift wall is open. Summary and history filter the same world-wide records, by giver for sent
 * gifts and by receiver for the others. `memberBlock` then decides how the other side of a gift
 * may appear.
 */
import dayjs from 'dayjs'
import { Hono } from 'hono'
import type { World } from '../../world/createWorld'
import { giftRecords } from '../../world/giftRecords'
import { giftWalls } from '../../world/giftWalls'
import { identities } from '../../world/gossip/identities'
import { identityOf } from '../../world/gossip/identityOf'
import { people } from '../../world/people'
import { shownName } from '../../world/shownName'
import type { ApiEnv } from '../ApiEnv'
import { pageBefore } from '../pageBefore'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'

export const giftHistory = new Hono<ApiEnv>().basePath('/web/n/platform/api/my-wallet')

giftHistory.get('/kel-gift-summary', c => {
  const { world, member } = c.var
  const records = giftRecords(world)
  return ok(c, {
    received_count: records.filter(({ to }) => to === member.id).length,
    sent_count: records.filter(({ from }) => from === member.id).length,
  })
})

/** Somebody as the viewer may know them. */
function memberBlock(world: World, viewer: number, id: number, isAnonymous = false) {
  // The anonymous block carries a `guid` and no `uid`, name or portrait of the account. Adding any
  // of these would reveal the giver.
  if (isAnonymous) {
    const { guid, name, avatar } = identityOf(world, identities(world).get(id)?.nickname ?? '匿名用户', id)
    return { guid, realname: name, avatar }
  }
  const realname = shownName(world, viewer, { id, name: people(world).get(id)?.name ?? '' })
  return { uid: id, realname, avatar: avatarUrl(id), trackable_token: `track-${id}` }
}

const anonymousOnly = '2'

giftHistory.get('/kel-gift-history', c => {
  const { world, member, params } = c.var
  const { category, username_type } = params
  // Any category but `sent` means received. Without `username_type` all records stay; `2` keeps
  // the anonymous ones and other values the named ones. A record without the flag counts as named.
  const own = giftRecords(world)
    .filter(({ from, to }) => (category === 'sent' ? from : to) === member.id)
    .filter(({ isAnonymous = false }) => !username_type || isAnonymous === (username_type === anonymousOnly))
  // What `pageBefore` returns beside `data` goes into the reply unchanged.
  const { data, ...next } = pageBefore(c, own)
  return ok(c, {
    ...next,
    data: data.map(({ id, gift_id, from, to, at, isAnonymous, description }) => ({
      id,
      gift_id,
      description,
      crtime: dayjs(at).format('YYYY-MM-DD HH:mm:ss'),
      ...(category === 'sent'
        ? { uinfo2: memberBlock(world, member.id, to) }
        : { uinfo: memberBlock(world, member.id, from, isAnonymous) }),
    })),
  })
})

export const publicGifts = new Hono<ApiEnv>().basePath('/web/n/platform/api/public/gift')

// The flag goes out as 1 or 0, and a member without a wall counts as having it closed.
publicGifts.get('/get-gift-wall', c =>
  ok(c, { show_gift_wall: Number(giftWalls(c.var.world).get(c.var.member.id)?.isOpen ?? false) }),
)
