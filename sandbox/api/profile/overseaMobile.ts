import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Whether a member with a number from abroad must show who they are. Nobody of the sample world has one. */
export const overseaMobile = new Hono<ApiEnv>().basePath('/web/sdk/global/get_oversea_mobile_status')
overseaMobile.get('/', c => ok(c, { need_auth: false }))
