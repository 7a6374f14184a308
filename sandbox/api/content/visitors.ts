import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const visitors = new Hono<ApiEnv>().basePath('/open/feed')

// Nobody has asked yet who visited a post.
visitors.post('/v6/add_visitor', c => ok(c))
