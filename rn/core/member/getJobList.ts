import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { n_fetch } from '@/core/request/n_fetch'

const showcaseJob = record(
  {
    id: number,
    /** 1 is open. */
    status: number,
    /** How the review stands. */
    judge: number,
  },
  'id',
)

/** A position that a member shows on the profile. */
export interface ShowcaseJob extends Shaped<typeof showcaseJob> {
  [field: string]: unknown
}

interface ShowcaseQuery {
  page: number
  count: number
  data_version: string
  client: string
  shop_window_flag: number
  /** Whose positions. */
  u2: number | string
}

const showcaseEnvelope = record({
  result: text,
  submits: listOf(showcaseJob),
  /** Whether more pages exist. */
  remain: flag,
})

/** One page of the positions that a member shows. A refusal resolves too. */
export const getJobList = (query: ShowcaseQuery) =>
  n_fetch(`${AppConfig.node}sdk/jobs/showcase_list`, { query }).then(readAs(showcaseEnvelope))
