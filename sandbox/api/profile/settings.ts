/*
 * Reads and writes the settings of the signed-in member, and lets him see and undo whom he has
 * hidden or blocked. Most writes go through change, which alters the stored object in place, so
 * the reading routes show the new value at the next call. Hidden authors and blocked gossip
 * identities are kept in lists of their own, apart from the settings.
 */
import { Hono } from 'hono'
import { blockedBy, type MemberSettings, memberSettings, unblock } from '../../world/memberSettings'
import { ownUser } from '../../world/ownUser'
import { people } from '../../world/people'
import { hiddenAuthorsOf } from '../../world/posts/ownLists'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { maskUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { judgeWords } from './judgeWords'

/** Privacy and account. */
export const userSettings = new Hono<ApiEnv>().basePath('/open/user')

/**
 * The cast rests on each member having an entry: without one, the routes that take fields from the
 * result would throw.
 */
const settingsOf = ({ var: { world, member } }: { var: ApiEnv['Variables'] }) =>
  memberSettings(world).get(member.id) as MemberSettings

/** Takes over the fields that members have, each in the kind that it has. */
function change(settings: MemberSettings, params: Record<string, string | undefined>) {
  // Names that the settings lack are skipped, so other query parameters cannot add fields.
  // Parameters arrive as strings: where the stored value is a number, "1" becomes 1, and elsewhere
  // it stays "1". An undefined value leaves the field as it was.
  for (const [name, value] of Object.entries(params)) {
    const known = settings[name as keyof MemberSettings]
    if (known !== undefined && value !== undefined)
      Object.assign(settings, { [name]: typeof known === 'number' ? Number(value) : value })
  }
}

userSettings.get('/v3/update_config', c => {
  change(settingsOf(c), c.var.params)
  return ok(c)
})

userSettings.get('/v5/privacy_config', c => {
  const { profile_dist, no_mb_search, rec_co_exco } = settingsOf(c)
  return ok(c, { data: { profile_dist, no_mb_search, rec_co_exco } })
})

userSettings.get('/v5/name_info', c => {
  const { world, member } = c.var
  const { mask_realname, profile_nickname, nickname_update_times, sus_name } = settingsOf(c)
  return ok(c, {
    realname: member.name,
    verified_realname: ownUser(world, member.id).judge === 1 ? 1 : 0,
    identification_name_status: 0,
    mask_realname,
    profile_nickname,
    nickname_update_times,
    sus_name,
  })
})

userSettings.get('/v5/privacy_initial_status', c => ok(c, { data: 0 }))

userSettings.get('/v5/edit_user_name', c => {
  const settings = settingsOf(c)
  const { profile_nickname = '', mask_realname } = c.var.params
  // The words are judged before anything is written, so a name that makes this throw changes
  // nothing.
  judgeWords(c.var.world, { realname: profile_nickname })
  // Such a name waits in sus_name, while the shown nickname and the count of changes stay as they
  // are.
  if (profile_nickname.includes('待审')) {
    settings.sus_name = profile_nickname
    return ok(c)
  }
  // This has to come before change, which would make both names equal. With a count of 2, a new
  // name makes it 3, and sending the same name again leaves it at 3.
  if (profile_nickname !== settings.profile_nickname) settings.nickname_update_times += 1
  change(settings, { profile_nickname, mask_realname })
  return ok(c)
})

userSettings.get('/v4/wxtip', c => ok(c, { show: 0 }))

export const visitSettings = new Hono<ApiEnv>().basePath('/open/talent/v3/uh')

visitSettings.get('/get_invisible_st', c => ok(c, { st: settingsOf(c).anonymous_visit }))
visitSettings.get('/set_invisible_st', c => {
  // The parameter is called st but the field is not, so it is renamed here; under its own name
  // change would skip it.
  change(settingsOf(c), { anonymous_visit: c.var.params.st })
  return ok(c)
})

export const linkSettings = new Hono<ApiEnv>().basePath('/open/member/uh')

linkSettings.get('/get_openlink_status', c => ok(c, { openlink_status: settingsOf(c).openlink_status }))
linkSettings.get('/update_openlink_status', c => {
  change(settingsOf(c), { openlink_status: c.var.params.openlink_status })
  return ok(c)
})

export const privacyPages = new Hono<ApiEnv>().basePath('/web/user_conf')

privacyPages.get('/privacy_hide_its_feed', c => {
  const { world, member } = c.var
  // Ids without a person drop out, as flatMap flattens the empty array away. The block_id is the
  // value that unblock_user takes back.
  const list = [...hiddenAuthorsOf(world, member.id)].flatMap(id => {
    const person = people(world).get(id)
    return person ? { ...contactCard(person, world, member.id), judge: id % 2, block_id: id } : []
  })
  return ok(c, { list })
})

/** What the web page does on which a member chooses who may see the jobs. */
privacyPages.get('/set_profile_dist', c => {
  change(settingsOf(c), { profile_dist: c.var.params.profile_dist })
  return ok(c)
})

/** The same for visits that others do not see. */
privacyPages.get('/end_invisible_visits', c => {
  change(settingsOf(c), { anonymous_visit: '0' })
  return ok(c)
})

export const unblocking = new Hono<ApiEnv>().basePath('/open/feed/v5/unblock_user')

unblocking.get('/', c => {
  const { world, member, params } = c.var
  // Deleting from a set tells whether the id was there, so a second call for the same author ends
  // in the 404.
  const wasHidden = hiddenAuthorsOf(world, member.id).delete(Number(params.block_id))
  if (!wasHidden) throw new ApiError(404, '已经取消屏蔽了')
  return ok(c)
})

export const gossipBlocks = new Hono<ApiEnv>().basePath('/open/go_tamsk/external/v2')

gossipBlocks.get('/get_gossip_block_user_list', c => {
  const { world, member } = c.var
  // The avatar follows from the place in the list and not from the identity, so it can change when
  // an earlier entry goes.
  return ok(c, { list: blockedBy(world, member.id).map((identity, seed) => ({ ...identity, avatar: maskUrl(seed) })) })
})

gossipBlocks.post('/block_gossip_user', c => {
  const { world, member, params } = c.var
  unblock(world, member.id, params.target_guid)
  return ok(c)
})
