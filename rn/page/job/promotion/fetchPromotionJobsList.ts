import { kel_get } from '@/core/request/kel_get'

/** The jobs that somebody spreads, as the server tells of them. An empty list when it does not. */
export const fetchPromotionJobsList = (params: object) =>
  kel_get<object>('job/v3/job_spread_list', params).catch((): object => [])
