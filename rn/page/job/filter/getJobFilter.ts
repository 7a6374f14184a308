/*
 * Asks the server for the lists that jobs can be filtered by, and reads the reply into a declared
 * shape. A group is an option with further options under `items`, so provinces with cities and
 * industries with their parts share one form.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

const option = record({ name: filledText, value: id }, 'name')
const group = record({ name: filledText, value: id, items: listOf(option) }, 'name')

const jobFilterOptions = record({
  /** Provinces with their cities. */
  locals: listOf(group),
  /** Industries. */
  profession: listOf(group),
  salaries: listOf(option),
  degrees: listOf(option),
  worktimes: listOf(option),
  finances: listOf(option),
  compsize: listOf(option),
  sortby: listOf(option),
})

/** What jobs can be filtered by. */
export interface JobFilterOptions extends Shaped<typeof jobFilterOptions> {}

/**
 * The promise gives the reply with its wrapper, so the lists are found under `data`. Without an
 * argument an empty query is sent.
 */
export const getJobFilter = (query: object = {}) =>
  kt_get('/sdk/search/job_filter', query, AppConfig.node).then(readAs(record({ data: jobFilterOptions })))
