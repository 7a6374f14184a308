/*
 * Shows and changes how discreetly a member looks for a job. The routes work on the object that
 * safeHunting gives for the member and change it in place, so the settings show what the switch,
 * the card and the web pages have written. This needs safeHunting to hand out the stored object
 * itself.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import { companies } from '../../world/companies'
import { safeHunting } from '../../world/safeHunting'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { preferenceOf } from './huntingPreference'

export const safeSettings = new Hono<ApiEnv>().basePath('/web/sdk/jobs/settings/safe_job_hunt_data')

safeSettings.get('/', c => {
  const { world, member } = c.var
  const { isOn, endsAt, shielded, isSeenByOwn, antiHarassment, isPreferenceOpen, isGuided } = safeHunting(
    world,
    member.id,
  )
  // st is 1 for on and 2 for off, not 0. needUpdate holds only while the switch is on and an end
  // time is set.
  return ok(c, {
    preferenceInfo: preferenceOf(c),
    safeJobHuntStatus: { st: isOn ? 1 : 2, needUpdate: Boolean(isOn && endsAt), auto_close_time: endsAt },
    privacyCompanyData: { count: shielded, current_cid: member.company ?? '', not_show_cur_cid: Boolean(isSeenByOwn) },
    antiHarassmentCnt: antiHarassment,
    showSwithGuideDialog: !isGuided,
    preferSettingsOpen: isPreferenceOpen,
  })
})

export const safeSwitch = new Hono<ApiEnv>().basePath(`/web/${serverPaths.safeSwitch}`)

safeSwitch.on(['GET', 'POST'], '/', c => {
  const { world, member, params } = c.var
  // Only '1' turns it on; any other value, or none, turns it off. Either way the end time is
  // cleared, which makes needUpdate false, and the guide dialog is no longer asked for.
  Object.assign(safeHunting(world, member.id), { isOn: params.st === '1', endsAt: undefined, isGuided: true })
  const company = companies(world).get(member.company ?? 0)
  // One of them has a name that is too long for the dialog.
  return ok(c, { user_company_str: member.id === 1001 ? `${company?.name}科技工作室` : (company?.name ?? '') })
})

export const safeCard = new Hono<ApiEnv>().basePath(`/web/${serverPaths.safeCardOpened}`)
safeCard.get('/', c => {
  // Opening the card is the change itself: the settings then send preferSettingsOpen as true.
  safeHunting(c.var.world, c.var.member.id).isPreferenceOpen = true
  return ok(c)
})

/** What the member does on the web pages beside it. */
export const safeWebPages = new Hono<ApiEnv>().basePath('/web/jobs/c')
safeWebPages.get('/privacy/shield', c => {
  // Adds one per call, so repeating a request counts twice. The settings send the sum as the count
  // of privacyCompanyData.
  safeHunting(c.var.world, c.var.member.id).shielded += 1
  return ok(c)
})
safeWebPages.get('/anti_harassment/add', c => {
  // Counted in the same way, and sent as antiHarassmentCnt.
  safeHunting(c.var.world, c.var.member.id).antiHarassment += 1
  return ok(c)
})
