import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What members did with the people whom they found. */
export const searchFeedback = new Hono<ApiEnv>().basePath('/open/search/web/s_pb')
searchFeedback.get('/', c => ok(c))
