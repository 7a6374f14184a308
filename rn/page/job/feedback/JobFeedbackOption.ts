import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'

/** Why a job does not suit a member: the pay, the place. */
export const jobFeedbackOption = record(
  {
    /** "0" stands for a reason in the member's own words. */
    code: text,
    text,
    /** The field of the job that it is about. */
    field: text,
    /** What is wrong with it. Without any, the option itself is the reason. */
    choices: listOf(text),
    /** With this the reason begins, as it is sent. */
    mismatch: text,
  },
  'code',
)

export interface JobFeedbackOption extends Shaped<typeof jobFeedbackOption> {}
