/*
 * Reports where the member stands with the exposure cards and records the taking of one. Both
 * routes share the entry that `exposureCards` keeps for the member: the POST adds to its `taken`
 * set, and the GET turns that set into card states of 0 or 1.
 */
import { Hono } from 'hono'
import type { ExposureCardTaskState } from '@/page/profile/exposure/exposureTask'
import { careers } from '../../world/careers'
import { exposureCards } from '../../world/exposureCards'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** Cards for who describes the latest job. */
export const exposureTask = new Hono<ApiEnv>().basePath('/web/sdk/profile')

/** So many letters and tags are enough. */
const leastText = 10
/**
 * Both limits are inclusive: 10 characters and 2 tags pass, 9 characters or 1 tag do not.
 */
const leastTags = 2

exposureTask.get('/exposure_card_task', c => {
  const { world, member } = c.var
  const { work_exp = [] } = careers(world).get(member.id) ?? {}
  // The job marked as current counts as the latest, else the first in the list. Without jobs `exp`
  // is undefined and both checks come out false.
  const exp = work_exp.find(({ cur }) => cur === 1) ?? work_exp[0]
  const { level, underReview, taken } = exposureCards(world, member.id)
  const data: ExposureCardTaskState = {
    lasted_exp_info: exp && {
      exp_id: exp.id ?? 0,
      exp_desc: exp.description,
      exp_tags: exp.tags,
      clogo: exp.clogo,
      company: exp.company,
      position: exp.position,
      profession2: exp.profession2,
      major2: exp.major2,
      lv3_name: exp.lv3_name,
    },
    cards: {
      super_card: { card_status: Number(taken.has('super_card')) },
      special_card: { card_status: Number(taken.has('special_card')) },
    },
    satisfy_desc: (exp?.description ?? '').length >= leastText,
    satisfy_tags: (exp?.tags ?? []).length >= leastTags,
    lasted_exp_censor: underReview,
    light_resume_level: level,
    cur_super_action: 0,
    cur_special_action: 0,
  }
  return ok(c, { data })
})

exposureTask.post('/receive_exposure_card', c => {
  const { world, member, params } = c.var
  const { taken } = exposureCards(world, member.id)
  // Has to come before the add, so that a second request for the same card is refused.
  if (taken.has(params.card ?? '')) throw new ApiError(30097, '这张卡已经领过了')
  taken.add(params.card ?? '')
  return ok(c)
})
