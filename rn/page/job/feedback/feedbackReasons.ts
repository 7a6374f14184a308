import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { type JobFeedbackOption, jobFeedbackOption } from '@/page/job/feedback/JobFeedbackOption'

/** A reason of a card that brings its own. */
export interface FixedReason {
  type: number
  text: string
}

export const fixedReasons: readonly FixedReason[] = [
  '职位不合适',
  '地点不合适',
  '薪资不合适',
  '对公司不感兴趣',
  '重复推荐',
].map((text, index) => ({ type: index + 1, text }))

export const toOptions = (reasons: readonly FixedReason[]): JobFeedbackOption[] =>
  reasons.map(({ type, text }) => ({ code: String(type), text }))

const usualOptions = () => [...toOptions(fixedReasons), { code: '0', text: '其他原因' }]

const asked = forRun((): { options?: Promise<JobFeedbackOption[]> } => ({}))

/** The server's reasons, asked for once. Where it cannot be reached there are some all the same. */
export async function getFeedbackReasons() {
  const memory = asked()
  memory.options ??= kel_get('/jobs/job_feedback_modal_options', null, AppConfig.node)
    .then(readAs(record({ options: listOf(jobFeedbackOption) })))
    .then(({ options = [] }) => options)
  try {
    return await memory.options
  } catch {
    memory.options = undefined
    return usualOptions()
  }
}
