import { Hono } from 'hono'
import { memberSettings } from '../../world/memberSettings'
import { seeded } from '../../world/seeded'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const activeTime = new Hono<ApiEnv>().basePath('/open/member/get_login_tips')

/** When members were here last, in words; nothing of who hides it, or was away for longer than asked. */
activeTime.get('/', c => {
  const { uids = '', time_limit = 0 } = c.var.params
  const settings = memberSettings(c.var.world)
  // Who does not want to see it of others is not told.
  if (!settings.get(c.var.member.id)?.show_online_time) return ok(c, { data: {} })

  const shown = uids.split(',').filter(uid => !settings.get(Number(uid))?.hide_online_time)
  const tips = shown.flatMap(uid => {
    const hours = Math.floor(seeded(Number(uid))() * 200)
    const text = hours < 1 ? '刚刚来过' : hours < 24 ? `${hours}小时前来过` : `${Math.floor(hours / 24)}天前来过`
    return hours * 3600 <= Number(time_limit) ? [[uid, text]] : []
  })
  return ok(c, { data: Object.fromEntries(tips) })
})
