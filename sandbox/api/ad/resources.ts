import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const resources = new Hono<ApiEnv>().basePath('/open/resource')

// Nobody has booked a place beside a post yet.
resources.get('/content_slots', c => ok(c, { resourceSlots: [], pos: 0 }))
