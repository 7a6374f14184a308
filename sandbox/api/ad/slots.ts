/*
 * Looks up ads by the request's `z` and answers an empty list where none are known.
 */
import { Hono } from 'hono'
import { ads } from '../../world/ads'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const slots = new Hono<ApiEnv>().basePath('/open')

slots.get('/adshow', c => ok(c, { ad_list: ads(c.var.world).get(c.var.params.z ?? '') ?? [] }))
