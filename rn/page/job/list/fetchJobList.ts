import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { jobCardRecord } from '@/page/job/JobCardRecord'

const reply = record({ job_list: listOf(jobCardRecord), remain: flag })

interface Query {
  page?: number
  [field: string]: unknown
}

/** A page of jobs, narrowed by what the member asks of them. */
export const fetchJobList = (query: Query = {}) =>
  kel_get('job/v3/position/list/filter', { page: 0, count: 10, type: 1, ...query }).then(readAs(reply))
