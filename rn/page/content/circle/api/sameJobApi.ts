import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { kt_get, kt_post } from '@/core/request/kt_get'
import { appendParams } from '@/core/util/urls'
import { type CircleFeedParams, getFeedsApi } from '@/page/content/circle/api/generalCircleApi'

type Id = number | string

const sameJobCircle = record({ id, ecid: text, name: text, desc: text, icon: text }, 'id')

/** A circle for the people of one job. */
export interface SameJobCircle extends Shaped<typeof sameJobCircle> {}

const circles = record({
  circles: listOf(sameJobCircle),
  /** Of the member. */
  position: text,
  /** The circle in which the member was last. */
  latest_cid: id,
})

export const getAllMajorApi = () =>
  kt_get('go_gossip_zephrin/external/v2/get_all_same_job_circles', { need_position: 1 }).then(readAs(circles))

/** The member is there again next time. */
export const saveLatestJobApi = (cid: Id) =>
  kt_post(appendParams('go_gossip_zephrin/external/v2/save_latest_visit_job_circle', { cid }), {})

/** Its posts are asked for as those of any circle without a company. */
export const getMajorFeedListApi = (params: Pick<CircleFeedParams, 'page' | 'general_circle_id' | 'tab' | 'ecid'>) =>
  getFeedsApi(params)
