import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'

type Page = Partial<Pick<PageContextValue, 'auth_info'>>

const memberOf = ({ auth_info }: Page) => auth_info?.u ?? auth_info?.uid

/** Whether open positions will be taken down: `showJobHoldNoticeDialog` reads it. Empty without an answer. */
export const fetchJobHoldNoticeState = (page: Page = {}, extra: object = {}): Promise<object> =>
  kel_get<object>(
    'sdk/jobs/job_post_limit/notice_state',
    { ...page.auth_info, client: 'app', u: memberOf(page), ...extra },
    AppConfig.node,
  ).catch(() => ({}))

/** The server counts how often it was shown. */
export function markNoticeShown(frequency_key?: string, page: Page = {}) {
  if (!frequency_key) return
  const params = { u: memberOf(page), frequency_key }
  kel_get('sdk/jobs/job_post_limit/mark_notice_shown', params, AppConfig.node).catch(() => {})
}
