import { type Context, Hono } from 'hono'
import type { ProfileBasicData } from '@/page/profile/data/ProfileBasicData'
import { formatUserV3ToUInfo } from '@/page/profile/data/UInfo'
import { friends } from '../../world/friends'
import { ownUser } from '../../world/ownUser'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { ApiError, ok } from '../reply'

/** What a profile shows first. */
export const profileBasic = new Hono<ApiEnv>().basePath('/web/profile')

/** The member whom a request is about, by either of the ids that people have. */
export function viewedPerson(c: Context<ApiEnv>, id = c.var.params.dstu) {
  const person = people(c.var.world).get(Number(String(id ?? '').replace(/^kt-/, '')))
  if (!person) throw new ApiError(404, '该用户不存在')
  return person
}

/** 0 for oneself, 1 for a friend, 2 for a friend's friend, else 3. */
export function distance(c: Context<ApiEnv>, id: number) {
  const { world, member } = c.var
  const own = friends(world).get(member.id)
  if (id === member.id) return 0
  if (own?.has(id)) return 1
  return [...(own ?? [])].some(friend => friends(world).get(friend)?.has(id)) ? 2 : 3
}

profileBasic.get('/basic', c => {
  const { world, member, params } = c.var
  const person = viewedPerson(c)
  const dist = distance(c, person.id)
  const isPreview = ['1', 'true'].includes(params.isPreviewingMyPublicProfile ?? '')
  const isMe = person.id === member.id && !isPreview
  const user = ownUser(world, person.id)
  const { email, mobile, ...uinfo } = {
    ...formatUserV3ToUInfo(null, user),
    id: person.id,
    ktid: String(person.id),
    realname: person.name,
    headline: user.headline,
    custom_title: user.custom_title as string | undefined,
    state: 1,
    trackable_token: `track-${person.id}`,
  }
  // What a member hides is not sent: hidden jobs go to nobody else, the ways to reach him to friends alone.
  const work_exp = isMe ? uinfo.work_exp : uinfo.work_exp?.filter(({ status }) => status !== 2)
  const data: ProfileBasicData = {
    isMe,
    isPreview,
    uid: person.id,
    card: { ...contactCard(person, world), encode_ktid: `kt-${person.id}`, dist, judge: user.judge, is_co: 0 },
    mycard: {
      ...contactCard(member, world),
      encode_ktid: `kt-${member.id}`,
      vip_level: 0,
      vip_score: 0,
      vip_status: 0,
    },
    uinfo: { ...uinfo, work_exp, ...(dist <= 1 && { email, mobile }) },
    dstWorkTimeData: { work_years: 5 },
    showcase_list: [],
    ta: person.gender === 'female' ? '她' : '他',
    new_dc_status: 0,
  }
  return ok(c, { data })
})
