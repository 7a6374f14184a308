import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { optionsOf } from '@/page/job/campus/campusRecords'

const direction = record({ code: filledText, label: filledText, is_all: flag }, 'code')

/** The server may write a value in another form than the preference that holds it. */
const optionsIn =
  <Value>(form: (value: unknown) => Value) =>
  (value: unknown) =>
    optionsOf(value)?.map(({ value, label }) => ({ value: form(value), label }))

const options = record({
  interest_options: listOf(direction),
  city_options: record({ default: optionsIn(String) }),
  days_options: optionsIn(Number),
  duration_options: optionsIn(String),
})

/** What a student can wish for. */
export interface InternOptions extends Shaped<typeof options> {}

export const adaptInternOptions: (reply: unknown) => InternOptions = readAs(options)

const preference = record({
  interest_codes: listOf(filledText),
  cities: listOf(filledText),
  days: number,
  duration: text,
})

/** What a student wishes for: directions, places, working days a week, and for how long. */
export interface InternPreference extends Shaped<typeof preference> {}

export const internPreferenceInfo = record({ has_preference: flag, preference })

const internJob = record({
  campus_job_id: idIfAny,
  job_id: idIfAny,
  id: idIfAny,
  jid: id,
  ejid: text,
  title: text,
  companyName: text,
  companyLogo: text,
  cityText: text,
  salaryText: text,
  daysText: text,
  durationText: text,
  summary: text,
  descriptions: text,
  requirements: text,
  /** Where one applies for it, if that is not here. */
  source_url: text,
  traceid: text,
})

export interface InternJob extends Shaped<typeof internJob> {}

const texts = {
  title: '',
  companyName: '',
  cityText: '',
  salaryText: '',
  daysText: '',
  durationText: '',
  summary: '',
  companyLogo: '',
}

/** An internship as cards and its page draw it. */
export function adaptInternJobToJobCard(item: unknown): InternJob {
  const job = readAs(internJob)(item)
  const number = job.campus_job_id || job.job_id || job.id
  return { ...texts, ...job, id: number, job_id: number }
}

export const internJobPage = record({
  data: listOf(value => (internJob(value) ? adaptInternJobToJobCard(value) : undefined)),
  total: number,
  remain: number,
  recid: text,
  jtk: text,
  algo_result: asItCame<unknown>(),
})
