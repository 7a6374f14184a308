/*
 * Decides whether to ask a member about a search and remembers that the member has answered. Both
 * routes build the same key from member and query, so a saved answer stops the question for that
 * query alone.
 */
import { Hono } from 'hono'
import { answeredSearches } from '../../world/questionnaires'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** Asks how content members are with a search. */
export const questionnaire = new Hono<ApiEnv>().basePath('/open/member/vantor')

const complaints = ['结果不相关', '内容太旧', '重复太多', '找不到想找的人']
const praises = ['结果准确', '内容新', '一下就找到了']

questionnaire.get('/if_pop', c => {
  const { world, member, params } = c.var
  const isDue = params.query === '产品' && !answeredSearches(world).has(`${member.id} ${params.query}`)
  // Scores 1 to 3 come with complaints, 4 and 5 with praises.
  const reasons = [1, 2, 3, 4, 5].map(score => ({ score, texts: score > 3 ? praises : complaints }))
  return ok(c, { if_pop: Number(isDue), reasons })
})

questionnaire.get('/save_questionnaire', c => {
  const { world, member, params } = c.var
  if (!params.score) throw new ApiError(30060, '请先选择满意度')
  // Only the fact of an answer is kept, not the score.
  answeredSearches(world).add(`${member.id} ${params.query}`)
  return ok(c)
})
