import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { viewedPerson } from './basic'
import { loginTip } from './loginTip'

export const activeTime = new Hono<ApiEnv>().basePath('/open/member/get_login_tips')

/** When members were here last, by the ids that were asked for. */
activeTime.get('/', c => {
  const { uids = '', time_limit = 0 } = c.var.params
  const tips = uids.split(',').flatMap(uid => {
    const tip = loginTip(c, viewedPerson(c, uid).id, Number(time_limit))
    return tip ? [[uid, tip]] : []
  })
  return ok(c, { data: Object.fromEntries(tips) })
})
