/*
 * Turns the request into a question without answers, stores it in the world and replies with its
 * record.
 */
import type { Context } from 'hono'
import { companyQuestions } from '../../world/company/companyQuestions'
import type { ApiEnv } from '../ApiEnv'
import { sentPictures } from '../content/sentPictures'
import { questionItem } from './questionItem'

/** The member asks those who work at a company. */
export function addQuestion(c: Context<ApiEnv>) {
  const { world, member, params } = c.var
  const questions = companyQuestions(world)
  // One past the highest number so far: after 1, 2 and 7 comes 8.
  const id = Math.max(...questions.keys()) + 1
  const imgs = sentPictures(world, params.pictures).map(({ url = '', w, h }) => ({ url, w, h }))
  // A `webcid` that is missing, 0 or not a number puts the question to company 301.
  const question = { id, company: Number(params.webcid) || 301, by: member.id, text: params.text ?? '', tag: '', imgs }
  const asked = { ...question, at: Date.now(), answers: [] }
  questions.set(id, asked)
  return questionItem(c, asked)
}
