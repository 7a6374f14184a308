import { broadcastOf } from '@/core/events/broadcastOf'
import { readAs, record } from '@/core/record/record'
import { id, listOf, number, text } from '@/core/record/values'
import { huntState } from '@/page/job/HuntingPreference'

/** The member has sent a resume for these jobs, by their `ejid`. */
export const resumeDelivered = broadcastOf({ action: 'delivered_resume', data: listOf(text) })

/** The same for who offers something afterwards, by the job's number. */
export const strongIntention = broadcastOf({
  action: 'jobdetail_strong_intention',
  data: readAs(record({ intention_type: text, jid: id })),
})

/** The member was asked for skills after that: nobody asks once more. */
export const skillsAsked = broadcastOf({ action: 'jobdetail_strong_intention_clear' })

/** The member does not want these jobs, by their `ejid`. */
export const jobsRefused = broadcastOf({ action: 'job_feedback', data: listOf(text) })

/**
 * The member looks for other work than before: pages that go by it ask again. Where that fails, they still know how open
 * the search is, if it was that which changed.
 */
export const huntingChanged = broadcastOf({
  action: 'job_hunt_state_update',
  data: readAs(record({ hunt_state: huntState })),
})

/** The member leafs on to another job, by its `ejid`. Web pages that show the same list hear it too. */
export const jobSlid = broadcastOf({
  action: 'mc_job_card_slide',
  data: record({ nowEjid: text, behaviorType: text, stepLength: number, fr: text }, 'nowEjid'),
})
