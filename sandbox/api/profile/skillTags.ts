/*
 * Offers skills for a position and completes keywords while a member types.
 */
import { Hono } from 'hono'
import { skillTagsFor } from '../../world/skillTags'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The skills that jobs and studies can have. */
export const skillTags = new Hono<ApiEnv>().basePath('/open/user/v5')

skillTags.get('/skill_tags', c => {
  const { position, pfs = '' } = c.var.params
  // The quotation marks belong to the search: "190" or "119" in pfs does not count as "19".
  return ok(c, { data: skillTagsFor(position, pfs.includes('"19"')) })
})

const keywords = [
  '数据分析',
  '大数据分析',
  '数据可视化',
  '数据治理',
  '用户增长',
  '用户访谈',
  '产品设计',
  '产品运营',
  '商业分析',
  '视频剪辑',
  '品牌策划',
  '供应链管理',
]

skillTags.get('/position_keywords', c => {
  const { word = '' } = c.var.params
  // Without this check an empty word would match every keyword.
  return ok(c, { data: word ? keywords.filter(name => name.includes(word)) : [] })
})
