/*
 * Decides which guides, tips and popups a member meets around the job tab. Most answers follow
 * from startsWith, so the switch in the request header picks the case. Tips also depend on the
 * time flags: one group of routes asks whether a tip is due, another records that it was seen. The
 * career offer is shared with the job tab.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { serverPaths } from '@/page/job/serverPaths'
import { huntStates } from '../../world/huntingPreferences'
import { jobMarket } from '../../world/jobMarket'
import { sentResumes } from '../../world/sentResumes'
import { timeFlags } from '../../world/timeFlags'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { preferenceOf } from './huntingPreference'
import { careerOffer } from './jobTab'
import { startsWith } from './jobTabStart'

/** Who or what leads a member at the start of the job tab. */
function guideTypeOf(c: Context<ApiEnv>) {
  // The header holds one value, so at most one of these fits and their order does not matter. With
  // none of 6 to 9 the type is empty.
  if (startsWith(c, '6')) return 'preference'
  if (startsWith(c, '7')) return 'hunt_state_preference'
  if (startsWith(c, '8')) return 'attach_resume_rewriting_assistant'
  return startsWith(c, '9') ? 'jump_mc' : ''
}

export const startGuide = new Hono<ApiEnv>().basePath('/web/jobs/get_opportunity_tab_job_intention_p3_guide_pre')

startGuide.get('/', c => {
  const preference = preferenceOf(c)
  const { position_info = [], address_info = [], salary_info } = preference
  // Starts 4 and 5 both show the guide page, but 5 also empties the list of hunt states, which is
  // why it is set after the spread. The intention counts as complete with one position, even if
  // places and salary are missing.
  return ok(c, {
    showGuidePage: startsWith(c, '4', '5'),
    huntingData: { ...preference, hunt_state_meta: startsWith(c, '5') ? [] : huntStates },
    jobIntentionP3GuideData: {
      guideType: guideTypeOf(c),
      autoJumpUrl: startsWith(c, '10') ? `${AppConfig.node}jobs/recommendation/c_index` : '',
      showAiResumeBadge: c.var.member.id === 1001,
      hunt_intention_data: { position_info, address_info, salary_info },
      isNewUser: Number(c.var.member.id === 1002),
      isJobIntentionComplete: Number(position_info.length > 0),
      mcEntranceData: { badge: 4, total: 12 },
    },
  })
})

export const guideOnReturn = new Hono<ApiEnv>().basePath(`/web/${serverPaths.guideOnReturn}`)
guideOnReturn.get('/', c => {
  // The offer goes along even when there is no guide type.
  const guide_type = startsWith(c, '11') ? 'we_chat' : startsWith(c, '12') ? 'career_vip' : ''
  return ok(c, { guide_type, guide_data: { pop_up: careerOffer } })
})

/** What a member is told after the first resume. */
export const firstInterest = new Hono<ApiEnv>().basePath(`/web/${serverPaths.firstInterest}`)
firstInterest.get('/', c => ok(c, { show: startsWith(c, '13') }))

/** On phones of these makers there is an assistant for resumes already. */
export const dashConfig = new Hono<ApiEnv>().basePath('/web/sdk/member/get_dash_config')
// Any other key gets an empty list.
dashConfig.get('/', c => ok(c, { data: c.var.params.key === 'ai_tab_disabled_brands' ? ['Lanting', 'Yunzhou'] : [] }))

export const jobTips = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

/** Tips are due until the app tells that one has been seen. */
const isDue = ({ var: { world, member } }: Context<ApiEnv>, tip: string) => !timeFlags(world).has(`${member.id} ${tip}`)
/**
 * Makes the handler for one tip. It answers "1" only with start 14 and while no flag is set; the
 * values are strings, not numbers.
 */
const due = (tip: string) => (c: Context<ApiEnv>) => ok(c, { data: startsWith(c, '14') && isDue(c, tip) ? '1' : '0' })
/**
 * Writes the key that isDue looks up, so the tip is "0" from then on. Only the presence of the
 * flag counts there, not the time stored in it.
 */
const seen = (tip: string) => (c: Context<ApiEnv>) => {
  timeFlags(c.var.world).set(`${c.var.member.id} ${tip}`, String(Date.now()))
  return ok(c)
}

// The names must equal those in the push routes below, or a tip that was seen would stay due.
jobTips.get('/get/showTip', due('showTip'))
jobTips.get('/get/showGuide', due('showGuide'))
// While this one shows, the veil over the new ways stays away. It has two places: one is for lists by position.
jobTips.get('/get_show_subscribe_Tip', c => {
  const { position_info = [] } = preferenceOf(c)
  // Start 16 shows it in any case, 14 only with two or more positions. No flag is consulted, so
  // marking a tip as seen does not end this one.
  return ok(c, { data: startsWith(c, '16') || (startsWith(c, '14') && position_info.length > 1) ? '1' : '0' })
})
jobTips.get('/push/showTip', seen('showTip'))
jobTips.get('/push/showGuide', seen('showGuide'))
// The key is known only from the request, so the handler is made and called at once. A guide_key
// of showTip does the same as the push route for it.
jobTips.get('/guide/mark_shown', c => seen(c.var.params.guide_key ?? '')(c))
// Jobs in any state count, closed ones too.
jobTips.get('/has_user_publish', c =>
  ok(c, { data: { has_job: jobMarket(c.var.world).some(({ by }) => by === c.var.member.id) } }),
)

/** Three resumes are rewarded. */
export const deliveryCount = new Hono<ApiEnv>().basePath('/web/jobs/get_resume_delivery_cnt')
deliveryCount.get('/', c => {
  // The space in the prefix keeps longer ids that begin with the same digits out of the count.
  const sent = [...sentResumes(c.var.world)].filter(key => key.startsWith(`${c.var.member.id} `))
  return ok(c, { resumeDeliveryCnt: sent.length })
})

export const exposureReward = new Hono<ApiEnv>().basePath('/open/job/v3/click_popups_button')
exposureReward.get('/', c => ok(c, { res: true }))

export const careerPopup = new Hono<ApiEnv>().basePath('/open/member/pop_up')
// The same start 3 opens the career dialog in the data of the job tab, so the two should change
// together.
careerPopup.get('/get_career_pop_up', c => ok(c, { ret: startsWith(c, '3') ? 0 : 1, pop_up: careerOffer }))
careerPopup.get('/career_pop_up_show', c => ok(c))
careerPopup.get('/career_pop_up_click', c => ok(c))
