/*
 * Keeps what a member looks for in a job and how far the search has come. `save` is the single
 * place that writes the preference, and the other routes read it back through `preferenceOf`.
 * Beside it stand the time flags, which `note` writes under member id and name, and from which
 * `accessNotes` learns how often the member was asked.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { serverPaths } from '@/page/job/serverPaths'
import { huntingPreferences, huntStateOf, huntStates } from '../../world/huntingPreferences'
import { fieldsOf } from '../../world/jobMarket'
import { positionWays } from '../../world/positionCategories'
import { timeFlags } from '../../world/timeFlags'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'

/**
 * A member who has saved nothing gets an empty object, so readers have to supply their own
 * defaults.
 */
export const preferenceOf = ({ var: { world, member } }: Context<ApiEnv>): HuntingPreference =>
  huntingPreferences(world).get(member.id) ?? {}

type Saved = Omit<HuntingPreference, 'hunt_state'> & { hunt_state?: number }

/** Without `merge` nothing stays but the state of the search. */
function save(c: Context<ApiEnv>, { hunt_state, ...wishes }: Saved, merge: boolean) {
  const before = preferenceOf(c)
  const { hunt_state: state, job_hunting_entrance_enhanced } = before
  // Later spreads win: first what stays, then the new wishes, then the new state with its time. A
  // `hunt_state` that is absent, 0 or NaN spreads nothing, so the earlier state and its time
  // remain.
  huntingPreferences(c.var.world).set(c.var.member.id, {
    ...(merge ? before : { hunt_state: state, job_hunting_entrance_enhanced }),
    ...wishes,
    ...(hunt_state && {
      hunt_state: huntStateOf(hunt_state),
      job_hunting_entrance_enhanced: { entrance_tip_type: 0, hunt_state_uptime: Math.floor(Date.now() / 1000) },
    }),
  })
  return ok(c)
}

export const opportunity = new Hono<ApiEnv>().basePath('/open/job/v3/preference')

opportunity.get('/opportunity', c => {
  const { infos, merge_info = '' } = c.var.params
  // The wishes come as JSON text. Unless `merge_info` is "1" or "true", wishes that are missing
  // from it are dropped.
  return save(c, readJson<Saved>(infos, {}), ['1', 'true'].includes(merge_info))
})

// Merges, so that changing the state alone does not wipe the wishes.
opportunity.get('/update/hunt_state', c => save(c, { hunt_state: Number(c.var.params.hunt_state) }, true))

const known = (c: Context<ApiEnv>) => ok(c, { ...preferenceOf(c), hunt_state_meta: huntStates })
opportunity.get('/opportunity/info', known)
opportunity.get('/opportunity/info_v2', known)

opportunity.get('/opportunity/guidance_step_1', c => {
  const { id, name } = c.var.member
  return ok(c, { hunt_state_meta: huntStates, user_info: { id, name, avatar: avatarUrl(id) } })
})

/** The class of each expected position, which may have been found by another name. */
export const levelThree = new Hono<ApiEnv>().basePath('/open/job/v3/recommend_filter_level_three')
levelThree.get('/', c => {
  const { position_info2 = [] } = preferenceOf(c)
  const classes = position_info2.map(({ name, major_level = '' }) => {
    // `major_level` holds up to three names joined by commas. If the third is absent, the
    // position's own name is looked up instead.
    const [, group, finest = name] = major_level.split(',')
    const way = positionWays.find(({ lv3_name }) => lv3_name === finest)
    // Tries the finest name first, then the first class within the group, and at last gives back
    // the name it looked for.
    return [name, (way ?? positionWays.find(({ lv2_name }) => lv2_name === group))?.lv3_name ?? finest]
  })
  return ok(c, { position_to_level3: Object.fromEntries(classes) })
})

const accessFlag = 'accessPositionDetails'

/** How often the member was asked for the state of the search, and what was noted then. */
export function accessNotes({ var: { world, member } }: Context<ApiEnv>) {
  // The flag's value is itself JSON, an object from a key to a text with a comma in it.
  const currentValue = readJson<Record<string, string>>(timeFlags(world).get(`${member.id} ${accessFlag}`), {})
  // The count is the part after the first comma, so "x,2" gives 2; an unknown key or a text
  // without a comma gives 0.
  const timesOf = (key: string) => Number(currentValue[key]?.split(',')[1] ?? 0)
  return { currentValue, timesOf }
}

export const autoPopup = new Hono<ApiEnv>().basePath('/web/sdk/jobs/settings/hunting/get_job_hunt_status_auto_popup_v2')
autoPopup.get('/', c => {
  const { currentValue, timesOf } = accessNotes(c)
  const num = timesOf('job_hunting_popup')
  // Shown only while the count is 0. The notes go along in the reply, beside the count.
  return ok(c, { isShowPopup: Number(num === 0), timesInfo: { num }, currentValue })
})

/** Several expected positions have a list each, to be narrowed by related fields. */
export const dreamPositions = new Hono<ApiEnv>().basePath(`/web/${serverPaths.dreamPositions}`)
dreamPositions.get('/', c => {
  const { position_info = [] } = preferenceOf(c)
  const lists = position_info.map(name => [name, fieldsOf(name).map(name => ({ name, checked: false }))])
  // With a single position there is nothing to tell apart, so the object is empty.
  return ok(c, { lv3Position: position_info.length > 1 ? Object.fromEntries(lists) : {} })
})

export const flags = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

const note = (c: Context<ApiEnv>) => {
  const { world, member, params } = c.var
  // Several names may come joined by commas, and all get the same value: the custom one, or else
  // the present time in milliseconds as text.
  for (const name of (params.flags ?? '').split(','))
    timeFlags(world).set(`${member.id} ${name}`, params.customValue ?? String(Date.now()))
  return ok(c)
}
flags.get('/updateTimeFlags', note)
flags.get('/updateCustomFlags', note)
