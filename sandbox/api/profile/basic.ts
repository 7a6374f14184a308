/*
 * Puts together the profile of one member from many parts of the world, as one answer shaped for
 * the viewer. The person is found first, then whether the viewer is the owner, is previewing the
 * own page or is somebody else, and how far apart the two are. These facts decide which jobs,
 * contact details and owner's extras go into the answer. The lookup of the person is also used by
 * other profile routes, so a change to the ids it accepts or the error it throws reaches them too.
 */
import dayjs from 'dayjs'
import { omit } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import type { WorkExp } from '@/core/member/WorkExp'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { formatUserV3ToUInfo } from '@/page/person/data/UInfo'
import { collectedPeople, writtenTo } from '../../world/acquaintances'
import { cardDots } from '../../world/cardDots'
import { contactDetails } from '../../world/contactDetails'
import { friendLevel } from '../../world/friendLevels'
import { friends } from '../../world/friends'
import { ktidOf } from '../../world/ktid'
import { memberSettings } from '../../world/memberSettings'
import { memberships, noMembership } from '../../world/memberships'
import { mineCounts } from '../../world/mineCounts'
import { ownUser } from '../../world/ownUser'
import { people } from '../../world/people'
import { cued } from '../../world/posts/cued'
import { profileExtras, wikiPeople } from '../../world/profiles'
import { completionOf } from '../../world/profileTasks'
import { findPerson } from '../../world/recruit/talents'
import { resumeGuides } from '../../world/resumeGuides'
import { claimOf } from '../../world/saleLeads'
import { invitesToFollow, shareTips } from '../../world/shareTips'
import { guideFor, showcaseOf } from '../../world/showcases'
import { shownName } from '../../world/shownName'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { ApiError, ok } from '../reply'

/** What a profile shows first. */
export const profileBasic = new Hono<ApiEnv>().basePath('/web/profile')

/** The member whom a request is about, by either of the ids that people have. */
export function viewedPerson(c: Context<ApiEnv>, id = c.var.params.dstu) {
  const { world } = c.var
  // Both "1004" and "kt-1004" give 1004. A missing id becomes 0 and other text NaN, so these
  // normally end in the 404 below.
  const number = Number(String(id ?? '').replace(/^kt-/, ''))
  // The wiki people are asked only when the first search finds nobody.
  const person = findPerson(world, number) ?? wikiPeople(world).get(number)
  if (!person) throw new ApiError(404, '该用户不存在')
  return person
}

/** 0 for oneself, 1 for a friend, 2 for a friend's friend, else 3. */
export function distance(c: Context<ApiEnv>, id: number) {
  const { world, member } = c.var
  // Undefined for a member without an entry among the friends, hence the optional calls below;
  // such a viewer gets 3 for everybody else.
  const own = friends(world).get(member.id)
  if (id === member.id) return 0
  if (own?.has(id)) return 1
  // Looks just one step past the own friends: if 1 knows 2 and 2 knows 3, then 3 is at distance 2
  // from 1. So 3 stands for everything further away and for no connection at all.
  return [...(own ?? [])].some(friend => friends(world).get(friend)?.has(id)) ? 2 : 3
}

/** Whole years since the month in which the first job began. */
export const workYears = (first: string | undefined, now: number) => (first ? dayjs(now).diff(first, 'year') : 0)

export function countCommonFriends(c: Context<ApiEnv>, id: number) {
  const { world, member } = c.var
  const own = friends(world).get(member.id)
  // Counts the ids in both sets: {1, 2, 3} and {2, 3, 4} give 2. It is 0 when either side has no
  // friends.
  return [...(friends(world).get(id) ?? [])].filter(friend => own?.has(friend)).length
}

/** Whether a member shows the viewer what the jobs were about. */
function maySeeWork(c: Context<ApiEnv>, id: number, dist: number) {
  const { world, member } = c.var
  const companyOf = (id: number) => people(world).get(id)?.company
  // The setting is that of the member being viewed, not of the viewer. 1 admits up to friends, 2
  // also their friends, 10 nobody, and 11 all but people of the same company. Without a setting,
  // or with another value, the content is shown.
  switch (memberSettings(world).get(id)?.profile_dist) {
    case 1:
      return dist <= 1
    case 2:
      return dist <= 2
    case 10:
      return false
    case 11:
      // The first check matters when neither has a company: two undefined values are equal, and
      // the content would be hidden as if they were colleagues.
      return !companyOf(id) || companyOf(id) !== companyOf(member.id)
    default:
      return true
  }
}

/**
 * Jobs with status 2 vanish altogether; the others stay in the list, but lose description and tags
 * when the content is not to be seen. The omit call gives a copy, so the stored job keeps both.
 */
const shownJobs = (jobs: WorkExp[] = [], withContent: boolean) =>
  jobs.filter(({ status }) => status !== 2).map(job => (withContent ? job : omit(job, ['description', 'tags'])))

/** What a friend learns: the phone number only from a certain level on. */
function knownDetails({ var: { world, member } }: Context<ApiEnv>, id: number) {
  const { email, mobile } = contactDetails(world).get(id) ?? {}
  // Level 2 is enough for the phone number; below that a friend gets the email alone. The caller
  // asks only at distance 1, which is not checked here.
  return friendLevel(world, member.id, id) > 1 ? { email, mobile } : { email }
}

profileBasic.get('/basic', c => {
  const { world, member, params } = c.var
  const person = viewedPerson(c)
  const { id } = person
  const isOwn = id === member.id
  // The preview counts only on the own profile; on others the parameter has no effect.
  const isPreview = isOwn && ['1', 'true'].includes(params.isPreviewingMyPublicProfile ?? '')
  // False in a preview, so whatever hangs on it below is left out, just as for a stranger.
  const isMe = isOwn && !isPreview
  const dist = distance(c, id)
  const user = ownUser(world, id)
  const membership = memberships(world).get(id) ?? noMembership
  const { home_style_name, activitySkin, redirect, ...extras } = profileExtras(world).get(id) ?? {}
  // Email, phone and jobs are taken out here so that spreading the rest into the answer can't send
  // them by accident; they are added again below under their own conditions. Where both sources
  // have a field, the formatted user wins over the extras.
  const { email, mobile, work_exp, ...uinfo } = { ...extras, ...formatUserV3ToUInfo(null, user) }
  const { realname = person.name, company, position = person.position } = user
  // A preview asks for the name without a viewer, so that no name special to the member's own view
  // comes from here.
  const name = shownName(world, isPreview ? undefined : member.id, { id, name: realname })
  // The own profile has distance 0, so in a preview this stays empty and the contact details are
  // missing, as a stranger would find it.
  const known = dist === 1 ? knownDetails(c, id) : {}
  const counts = mineCounts(world).get(id)
  const isWiki = wikiPeople(world).has(id)
  // Order matters in the spreads below: later fields replace earlier ones. That is how the empty
  // avatar of wiki people and the chosen name win over what contactCard gives.
  const data: ProfileBasicData = {
    isMe,
    isPreview,
    uid: id,
    card: {
      ...contactCard(person, world, member.id),
      ...(isWiki && { avatar: '' }),
      name,
      company,
      position,
      ...membership,
      encode_ktid: `kt-${id}`,
      dist,
      lv: dist === 1 ? friendLevel(world, member.id, id) : undefined,
      judge: user.judge,
      is_co: Number(collectedPeople(world).has(`${member.id} ${id}`)),
      cmf: isOwn ? 0 : countCommonFriends(c, id),
      ...claimOf(world, member.id, id),
    },
    mycard: {
      ...contactCard(member, world, member.id),
      ...(memberships(world).get(member.id) ?? noMembership),
      encode_ktid: `kt-${member.id}`,
      status: ownUser(world, member.id).status,
    },
    uinfo: {
      ...uinfo,
      id,
      ktid: ktidOf(id),
      realname: name,
      name,
      company,
      position,
      headline: user.headline ?? person.motto,
      ht_country_region: user.ht_country_region as string | undefined,
      custom_title: user.custom_title as string | undefined,
      state: 1,
      trackable_token: `track-${id}`,
      // What a member hides is not sent: hidden jobs go to nobody else, the ways to reach him to friends alone.
      work_exp: isMe ? work_exp : shownJobs(work_exp, maySeeWork(c, id, isPreview ? 3 : dist)),
      ...(isMe ? { email, mobile } : known),
    },
    dstWorkTimeData: { work_years: workYears(user.first_work_time, world.start) },
    myCertificationInfo: isMe ? { work_exp_id: work_exp?.[0]?.id, edu_exp_id: uinfo.education?.[0]?.id } : undefined,
    memlist: { mem_info: { member: isMe || home_style_name ? { home_style_name, home_style: 1 } : undefined } },
    activitySkin,
    redirect_url: redirect && AppConfig.node + redirect,
    is_wiki: isWiki,
    resume_completion_context: isMe ? resumeGuides(world).get(id) : undefined,
    ...(isMe && { ...completionOf(world, id), share_mp_cfg: shareTips(world).get(id) }),
    ...(isMe && cardDots(world).has(id) && { edit_business_show_red_dot: 1, business_card_edit: 1 }),
    cue_button: invitesToFollow.has(id) ? { cue_id: id, is_cue: Number(cued(world, member.id).has(id)) } : undefined,
    showcase_list: showcaseOf(world, id, isMe),
    showcase_guide_type: isOwn ? '' : guideFor(world, member.id, id),
    mystatus: { status: Number(ownUser(world, member.id).status === 1) },
    ta: person.gender === 'female' ? '她' : '他',
    ...(isMe && { rank_number: counts?.influence ?? 0, visit_count: counts?.visitor ?? 0 }),
    new_dc_status: Number(writtenTo(world).has(`${member.id} ${id}`)),
  }
  return ok(c, { data })
})
