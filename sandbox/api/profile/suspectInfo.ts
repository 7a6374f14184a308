import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What of a member's own record is under review. */
export const suspectInfo = new Hono<ApiEnv>().basePath('/open/user/v5/get_self_suspect_info')
suspectInfo.get('/', c => ok(c, { sus_realname: '' }))
