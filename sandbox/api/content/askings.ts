import { Hono } from 'hono'
import { companyQuestion, jobQuestions } from '../../world/posts/cards/questions'
import { markedCard, questionMarks } from '../../world/posts/questionMarks'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** Questions that members follow. */
export const askingFollowing = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/follow_asking')

askingFollowing.post('/', c => {
  const { world, member, params } = c.var
  const { followers } = questionMarks(world, params.topic_id)
  if (params.is_sub === '1') followers.delete(member.id)
  else followers.add(member.id)
  return ok(c)
})

/** What the page of a question asks, which is not here. */
export const askingAnswers = new Hono<ApiEnv>().basePath('/web/asking')

askingAnswers.get('/answer', c => {
  const { world, member, params } = c.var
  const card = [companyQuestion, ...jobQuestions].find(({ id }) => String(id) === params.id)
  if (!card) throw new ApiError(404, '该问题不存在')
  questionMarks(world, card.id).answers++
  const { answer_cnt, is_my_concern } = markedCard(world, card, member.id).style49 ?? {}
  return ok(c, { feeds_count: answer_cnt, is_my_concern })
})
