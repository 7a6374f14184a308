/*
 * Asks for one page of ten visitor jobs and reads the answer as a list with a flag for more.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { jobCardRecord } from '@/page/job/JobCardRecord'
import { serverPaths } from '@/page/job/serverPaths'

const reply = record({ job_list: listOf(jobCardRecord), remain: flag })

/**
 * Pages count from 0, where the visitor page begins.
 */
export const getVisitorJobs = (page: number) =>
  kel_get(serverPaths.visitorJobs, { page, count: 10 }, AppConfig.node).then(readAs(reply))
