import { AppConfig } from '@/core/config/AppConfig'
import { n_fetch } from '@/core/request/n_fetch'

/** A position that a member shows on the profile. */
export interface ShowcaseJob {
  id: number
  /** 1 is open. */
  status: number
  /** How the review stands. */
  judge: number
  [field: string]: unknown
}

export interface ShowcaseQuery {
  page: number
  count: number
  data_version: string
  client: string
  shop_window_flag: number
  /** Whose positions. */
  u2: number | string
}

export interface ShowcaseEnvelope {
  submits?: ShowcaseJob[]
  /** Whether more pages exist. */
  remain?: number
}

/** One page of the positions that a member shows. A refusal resolves too. */
export const getJobList = (query: ShowcaseQuery) =>
  n_fetch<ShowcaseEnvelope>(`${AppConfig.node}sdk/jobs/showcase_list`, { query })
