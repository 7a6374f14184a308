import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Whether a member is told that the first job began before the month on the card. */
export const firstWorkTimeTip = new Hono<ApiEnv>().basePath('/web/sdk/profile/get_guide_first_work_time_tip_show')
firstWorkTimeTip.get('/', c => ok(c, { show: 1 }))
