import { uniq } from 'es-toolkit'
import { readRecord } from '@/core/events/formatData'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, flag, listOf, number } from '@/core/record/values'

/** Jobs side by side, out of a list that may go on. All that lies in the pager are the first ones of those known. */
export interface JobPaging {
  known: readonly string[]
  shown: number
  /** The source of the list has more than is known. */
  hasMore: boolean
  /** The server's name for the last known job. */
  nextStartId?: number | string
  /** Of the source, to ask next. */
  page: number
}

export interface SlideEntry {
  ejid: string
  /** None can follow. */
  isLatest: boolean
}

const slides = record({
  ejids: listOf(filledText),
  hasMore: flag,
  nextStartId: number,
  page: number,
  filters: readRecord,
})

/** The list from which a job was opened, as its page was handed it. */
export interface HandedSlides extends Shaped<typeof slides> {}

export const readSlides = (data: unknown): HandedSlides => slides(readRecord(data)) ?? {}

/** Begins at one of the jobs, with the next one ready. A job that the list does not hold stands alone before the rest. */
export function openPaging(ejid: string, { ejids = [], hasMore, nextStartId, page = 0 }: HandedSlides): JobPaging {
  const known = ejids.includes(ejid) ? uniq(ejids) : [ejid]
  const index = known.indexOf(ejid)
  return {
    known,
    shown: index === 0 ? 1 : Math.min(index + 2, known.length),
    hasMore: Boolean(hasMore),
    nextStartId,
    page,
  }
}

export const entriesOf = ({ known, shown, hasMore }: JobPaging): SlideEntry[] =>
  known.slice(0, shown).map((ejid, index) => ({ ejid, isLatest: !hasMore && index === known.length - 1 }))

/** Every known job lies in the pager: only the server can tell a further one. */
export const isAtEnd = ({ known, shown }: JobPaging) => shown >= known.length

export const showNext = (paging: JobPaging): JobPaging =>
  isAtEnd(paging) ? paging : { ...paging, shown: paging.shown + 1 }

export function withoutJob(paging: JobPaging, ejid: string): JobPaging {
  const index = paging.known.indexOf(ejid)
  if (index < 0) return paging
  const shown = index < paging.shown ? paging.shown - 1 : paging.shown
  return { ...paging, known: paging.known.toSpliced(index, 1), shown }
}

const job = record({ ejid: filledText, id: number, job_rec_data: record({ id: number }) }, 'ejid')
const jobs = listOf(job)

/** The next jobs of a source. The job tab names them by their own number, the page of opportunities by another. */
export function withJobs(paging: JobPaging, reply: unknown): JobPaging {
  const { data, remain } = readRecord(reply)
  const isOfTab = Array.isArray(data)
  const opportunities = readRecord(data)
  const found = jobs(isOfTab ? data : opportunities.data) ?? []
  const last = found.at(-1)
  return {
    ...paging,
    known: uniq([...paging.known, ...found.map(({ ejid }) => ejid)]),
    // Some sources promise more and have none.
    hasMore: last !== undefined && Boolean(flag(isOfTab ? remain : opportunities.hasMore)),
    nextStartId: last?.job_rec_data?.id ?? last?.id ?? paging.nextStartId,
    page: paging.page + 1,
  }
}
