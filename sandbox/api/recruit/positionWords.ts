/*
 * Supplies the words for the form of a position: directions, keywords, highlights and a suggested
 * description. Directions and their keywords come from the same category, found by the first four
 * characters of major_code, so longer codes lead to it too. Highlights of a member's own are
 * stored per member and replaced as a whole.
 */
import { type Context, Hono } from 'hono'
import { serverPaths } from '@/page/recruit/serverPaths'
import { positionCategories } from '../../world/positionCategories'
import { ownHighlightsOf } from '../../world/publishers'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the form of a position offers to choose from. */
export const positionWords = new Hono<ApiEnv>().basePath('/web')

/** The directions of a function are the groups of its positions. */
const groupsOf = ({ var: { params } }: Context<ApiEnv>) =>
  positionCategories.find(({ code }) => code === params.major_code?.slice(0, 4))?.sub ?? []

positionWords.get(`/${serverPaths.directions}`, c => {
  // The groups sit in a list within a list, and without a matching category the inner one is
  // empty.
  return ok(c, { major: [groupsOf(c).map(({ code, name }) => ({ code, name }))] })
})

positionWords.get(`/${serverPaths.directionKeywords}`, c => {
  // Pairs of group name and keywords become one object with the names as its keys.
  const groups = groupsOf(c).map(({ name, sub = [] }) => [name, sub.map(({ name }) => ({ name, selected: 0 }))])
  return ok(c, { data: Object.fromEntries(groups) })
})

positionWords.get('/sdk/jobs/get_position_keywords', c =>
  ok(c, {
    data: [
      { skill_type: '福利待遇', tags: ['五险一金', '补充医疗', '年度体检', '餐补', '住房补贴', '股票期权'] },
      { skill_type: '工作时间', tags: ['双休', '弹性工作', '可远程', '不加班'] },
      { skill_type: '团队氛围', tags: ['扁平管理', '技术分享', '导师带教', '团建'] },
    ],
  }),
)
positionWords.get('/sdk/jobs/get_custom_position_highlights', c =>
  ok(c, { custom_highlights: ownHighlightsOf(c.var.world).get(c.var.member.id) ?? [] }),
)
positionWords.get('/sdk/jobs/set_custom_position_highlights', c => {
  const { world, member, params } = c.var
  // Splitting an empty string leaves one empty entry; the filter removes it, so an empty parameter
  // clears the highlights.
  ownHighlightsOf(world).set(member.id, (params.custom_highlights ?? '').split(',').filter(Boolean))
  return ok(c)
})

positionWords.get('/sdk/jobs/get_recommend_description', c => {
  // The last part of the list names the position. An empty part, as after a closing comma, also
  // falls back to the general words, which ?? would not do.
  const name = c.var.params.position_type?.split(',').at(-1) || '这个职位'
  const text = `岗位职责：\n1. 负责${name}的日常工作，对结果负责；\n2. 和产品、研发、运营一起把事情做完。\n任职要求：\n1. 两年以上相关经验；\n2. 表达清楚，愿意把做过的事讲明白。`
  return ok(c, { data: [text] })
})
