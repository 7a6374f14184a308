import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { huntingPreferences } from '../../world/huntingPreferences'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What a new member looks for. Who says so for the first time gets something. */
export const guidePreference = new Hono<ApiEnv>().basePath('/web/sdk/jobs/mc/save_guide_job_info')

guidePreference.get('/', c => {
  const { world, member, params } = c.var
  const before = huntingPreferences(world).get(member.id) ?? {}
  huntingPreferences(world).set(member.id, { ...before, ...readJson<HuntingPreference>(params.infos, {}) })
  return ok(c, { has_gift: Number(!before.position_info?.length), continue_guide: 0 })
})
