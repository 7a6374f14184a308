/*
 * Reports a tap on the interest button of the job list, then passes the position on to the shared
 * function of the same name, which is imported under another name for that reason.
 */
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { showInterest as showInterestInJob } from '@/page/job/showInterest'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'

/**
 * The origin is taken from the request that opened the page, so it follows the visitor into the
 * job flow.
 */
const route = record({ fr: text })

/** Sends the visitor's resume for a position, or leads to what it lacks. */
export function showInterest(context: PageContextValue, job: JobCardRecord) {
  const { req } = context
  contact_detail_new_ping({ event_name: 'job_showcase_list.show_interest.click', req })
  return showInterestInJob({ context, job, fr: readRoute(req, route).fr })
}
