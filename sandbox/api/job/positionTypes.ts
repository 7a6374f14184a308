/*
 * Searches the names of the third level for the keywords, as a plain substring that minds upper
 * and lower case, and returns each hit with all the values of its way.
 */
import { Hono } from 'hono'
import { positionWays } from '../../world/positionCategories'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const positionTypes = new Hono<ApiEnv>().basePath('/web/sdk/jobs/search_position_type')

positionTypes.get('/', c => {
  const { keywords = '' } = c.var.params
  const found = positionWays.filter(({ lv3_name }) => lv3_name.includes(keywords))
  return ok(c, { data: found.map(way => ({ level3_class: way.lv3_name, upper_level_class: Object.values(way) })) })
})
