import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, id, listOf, present, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { kt_get } from '@/core/request/kt_get'
import { appendParams } from '@/core/util/urls'

const context = record({
  guide_type: filledText,
  title: text,
  sub_title: text,
  /** For the next page, as it came. */
  uinfo: asItCame<unknown>(),
  work_exp_id: id,
  edu_exp_id: id,
  check_chain: listOf(present<unknown>()),
  sub_pages: listOf(present<unknown>()),
  variable: asItCame<unknown>(),
  complete_progress: asItCame<unknown>(),
})

/** The step that the server has chosen to come next. */
export interface GuideFlowContext extends Shaped<typeof context> {}

export interface TutorialAnswer {
  guide_type?: string
  /** The member passes the step by, says that he studies, or has done it. */
  option: 'skip' | 'student' | 'next'
  variable?: unknown
}

/** Tells how a step ended, and answers what follows it. */
export const updateTutorialContext = (answer: TutorialAnswer) =>
  kel_get('other/v4/tutorial_update_context', answer, AppConfig.online_url).then(readAs(record({ context })))

/** Tells which step opens next. Nobody waits for it. */
export const updateCallBack = (params: { guide_type: string }) =>
  void kel_get(appendParams('sdk/profile/forward/tutorial_callback', params), {}, AppConfig.node).catch(() => {})

/** Tells that a job or studies were saved within a guide. It never fails. */
export const guideAfterUpdateBgCallback = ({
  uid = '',
  callback_type = '',
}: {
  uid?: string
  callback_type?: string
}) => kt_get('user/v3/guide_after_update_bg_callback', { uid, callback_type }).catch(() => ({}))
