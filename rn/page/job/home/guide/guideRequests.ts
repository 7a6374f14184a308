import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, listOf, number, present, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { fetchDataByUrl, rnVersion } from '@/page/job/home/jobTabRequests'
import { huntStateOption } from '@/page/job/hunting/HuntStateOption'
import { serverPaths } from '@/page/job/serverPaths'
import { getSubscriptionState, type SubscriptionState } from '@/page/job/subscription/subscriptionRequests'
import { careerPopUp } from '@/page/member/ifShowCareerVipDialog'

const empty = () => ({})

const guideRecord = record({
  guideType: text,
  autoJumpUrl: text,
  showAiResumeBadge: flag,
  hunt_intention_data: record({ position_info: listOf(text), address_info: listOf(present<object>()) }),
  isNewUser: asItCame<unknown>(),
  isJobIntentionComplete: asItCame<unknown>(),
  mcEntranceData: record({ badge: number, total: number }),
})

/** To what the member is led at the start of the job tab. */
export interface StartGuide extends Shaped<typeof guideRecord> {}

const startGuide = record({
  showGuidePage: flag,
  huntingData: record({ hunt_state_meta: listOf(huntStateOption) }),
  jobIntentionP3GuideData: guideRecord,
})

export const getStartGuide = (): Promise<Shaped<typeof startGuide>> =>
  fetchDataByUrl('/jobs/get_opportunity_tab_job_intention_p3_guide_pre', { rnVersion: rnVersion() })
    .then(readAs(startGuide))
    .catch(empty)

const returnGuide = record({ guide_type: text, guide_data: record({ pop_up: careerPopUp }) })

/** What the member is to see when coming back to the job tab. */
export const showGuideWhileReturnJobTab = (query: object): Promise<Shaped<typeof returnGuide>> =>
  fetchDataByUrl(serverPaths.guideOnReturn, { ...query, rnVersion: rnVersion() })
    .then(readAs(returnGuide))
    .catch(empty)

/** Whether something is told after the first resume. */
export const getShowFirstExpressInterestDialogV2 = () =>
  fetchDataByUrl(serverPaths.firstInterest)
    .then(readAs(record({ show: flag })))
    .then(
      ({ show }) => Boolean(show),
      () => false,
    )

const tip = record({ data: text })

/** Whether a tip is due: "showTip", "showGuide". Rejects when that cannot be read. */
export const isDue = (path: string) =>
  fetchDataByUrl(path)
    .then(readAs(tip))
    .then(({ data }) => data === '1')

/** Goes along without it. */
export const readSubscriptionState = (): Promise<SubscriptionState> => getSubscriptionState().catch(empty)

export const hasSubscribedJobs = () =>
  kel_get('job/v3/job_sub/job_list', { type: 1, page_size: 15, first_page: 1 })
    .then(readAs(record({ data: listOf(present<object>()) })))
    .then(
      ({ data = [] }) => data.length > 0,
      () => false,
    )
