import { Hono } from 'hono'
import { triedSkins } from '../../world/triedSkins'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The look that a member tries on, which he alone sees. */
export const skinPreview = new Hono<ApiEnv>().basePath('/web/sdk/profile/skin_preview')

skinPreview.get('/', c => {
  const { world, member, params } = c.var
  const activitySkin = triedSkins(world).get(member.id)
  const isOwn = String(member.id) === params.dstu
  return ok(c, { data: isOwn && activitySkin ? { preview: true, activitySkin } : { preview: false } })
})
