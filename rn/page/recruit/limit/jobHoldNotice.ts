/*
 * Asks the server whether open positions will be taken down, and reports back that the notice was
 * shown. Failures of either request are swallowed, so a server that is down leaves the caller with
 * an empty state and no notice.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { type JobLimitNotice, jobLimitNotice } from '@/page/recruit/limit/jobPostLimit'

interface Page {
  auth_info?: Partial<AuthInfo>
}

/**
 * An empty or zero `u` gives way to `uid` as well, not just a missing one.
 */
const memberOf = ({ auth_info }: Page) => auth_info?.u || auth_info?.uid

/** Whether the recruiter's open positions will be taken down: for `showJobHoldNoticeDialog`. */
export const fetchJobHoldNoticeState = (
  page: Page = {},
  query: object = {},
): Promise<{ job_hold_notice?: JobLimitNotice }> =>
  kel_get(
    'sdk/jobs/job_post_limit/notice_state',
    { ...page.auth_info, client: 'app', u: memberOf(page), ...query },
    AppConfig.node,
  )
    .then(readAs(record({ job_hold_notice: jobLimitNotice })))
    .catch(() => ({}))

/** The server counts how often it was shown. */
export function markNoticeShown(frequency_key?: string, page: Page = {}) {
  // Without a key there is nothing to count, so no request is sent.
  if (!frequency_key) return
  const query = { u: memberOf(page), frequency_key }
  kel_get('sdk/jobs/job_post_limit/mark_notice_shown', query, AppConfig.node).catch(() => {})
}
