/*
 * Hands out the whole tree of position categories, the same for every member.
 */
import { Hono } from 'hono'
import { positionCategories } from '../../world/positionCategories'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const categories = new Hono<ApiEnv>().basePath('/open/other/v5')

categories.get('/position_category', c => ok(c, { data: positionCategories }))
