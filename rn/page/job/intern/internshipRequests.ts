import type { FetchOptions } from '@/components/picker/FetchOptions'
import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { appendParams } from '@/core/util/urls'
import { searchPositions } from '@/page/job/choose/positionTypes'
import { getJobFilter } from '@/page/job/filter/getJobFilter'
import { ALL_POSITION_OPTION, DEFAULT_POSITION_OPTIONS } from '@/page/job/intern/internshipFilters'
import { jobCardRecord } from '@/page/job/JobCardRecord'

const jobs = record({ items: listOf(jobCardRecord), remain: number })

/** What internships can be filtered by; of it the list reads the places. */
export const fetchInternshipFilters = getJobFilter

export const fetchInternshipJobList = (query: object) =>
  kel_get(appendParams('/job/v3/intern/job_square_cards', query)).then(readAs(jobs))

/** Positions that fit a keyword, or those that most students look for. */
export const fetchPositions: FetchOptions = async (_page, { keyword }) => {
  if (!keyword) return [{ list: [ALL_POSITION_OPTION, ...DEFAULT_POSITION_OPTIONS], remain: false }, 0]
  const names = await searchPositions({ keyword })
  return [{ list: names.map(name => ({ value: name, label: name })), remain: false }, 0]
}
