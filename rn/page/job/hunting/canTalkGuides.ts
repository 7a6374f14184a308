/*
 * Opens the page on which a member completes work or education details, after reporting the move.
 * The optional callback hears the outcome at once, without waiting for the opened page.
 */
import { readRoute } from '@/core/config/routeFields'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { JobPing } from '@/page/job/jobPing'

const route = record({ from: text })

// What somebody who can be talked to is led to. Each tells its caller whether a page opens.

type Callback = (answer: { open: boolean }) => void

interface Editing {
  context: Pick<PageContextValue, 'react_id' | 'req'>
  /** The job to complete. */
  record: { id?: number | string; isOpen?: boolean; [field: string]: unknown }
  cid?: number | string
  companyName?: string
  ping?: JobPing
  from?: string
  callback?: Callback
}

const goes = 'jobs_can_talk_go_to_profile_edit_work_page'

export function goEditWorkExpCanTalk({ context, record, cid, companyName, ping, from, callback }: Editing) {
  // Both must hold to refuse: the job is not open, and the calling page's own route says
  // my_resume. The from argument plays no part here. A refusal is not reported through ping.
  if (!record.isOpen && readRoute(context.req, route).from === 'my_resume') {
    callback?.({ open: false })
    return
  }
  ping?.(goes, { id: record.id, from })
  // Order matters: fields of record override company and cid, while the from argument overrides
  // one in record.
  openRNPage(context, 'EditWorkExpCanTalk', { useWhiteStyle: true, company: companyName, cid, ...record, from })
  callback?.({ open: true })
}

interface Guiding {
  context?: Pick<PageContextValue, 'react_id'>
  is_student?: boolean | number
  callback?: Callback
  ping?: JobPing
  sign?: string
  workComplete?: boolean | number
  from?: string
}

export function goExpGuide({ context, is_student, callback, ping, sign, workComplete, from }: Guiding) {
  ping?.(goes, { from })
  // Either flag leads to education; {} leads to work.
  openRNPage(context, is_student || workComplete ? 'GuideEduExp' : 'GuideWorkExp', { from, sign })
  callback?.({ open: true })
}
