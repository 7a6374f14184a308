import { isStudent } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { cmpTimes } from '@/core/util/months'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

const begun = record({ start: number, start_month: number, start_date: text })

/** The month in which a job began: as two numbers, or as a date in newer records. */
function startOf(job: WorkExp) {
  const { start, start_month, start_date = '' } = begun(job) ?? {}
  const [year, month] = start ? [start, start_month] : start_date.split('-').map(Number)
  return year ? `${year}-${String(month || 1).padStart(2, '0')}` : undefined
}

/** The month in which the first of the jobs began, such as "2016-03". Empty when none says. */
export const earliestWorkStart = ({ work_exp = [] }: BusinessCard) =>
  work_exp.flatMap(job => startOf(job) ?? []).sort()[0] ?? ''

/** Whether somebody would have begun to work only after his first job had begun. */
export const isAfterFirstJob = (card: BusinessCard, month?: string) =>
  Boolean(month) && !isStudent(card.profession2) && cmpTimes(month ?? '', earliestWorkStart(card)) === 1
