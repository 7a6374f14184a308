/*
 * Checks a poll that a member has written, stores it in the world with no votes yet and answers
 * with its id.
 */
import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import { writtenPolls } from '../../world/gossip/writtenPolls'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

interface Written {
  subject?: string
  upper_limit?: number
  options?: { option_content?: string }[]
}

export const createVote = new Hono<ApiEnv>().basePath('/open/gossip/v3/create_vote')

createVote.post('/', c => {
  const polls = writtenPolls(c.var.world)
  const { subject = '', upper_limit = 1, options = [] } = readJson<Written>(c.var.params.vote_info, {})
  if (!subject || options.length < 2) throw new ApiError(30407, '投票内容不完整')
  // The size gives the next free number as long as polls are only ever added: with three stored,
  // the new one is 880004 and its options are 8800041, 8800042 and so on.
  const id = 880001 + polls.size
  polls.set(id, {
    id,
    subject,
    upper_limit,
    options: options.map(({ option_content: text = '' }, index) => ({ id: id * 10 + index + 1, text, crowd: 0 })),
    voters: new Map(),
  })
  return ok(c, { vote_id: id })
})
