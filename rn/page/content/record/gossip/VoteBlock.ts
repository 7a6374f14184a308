import { omit } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'

const option = record(
  { id, option_content: text, voted: flag, vote_count: number, percent: number, vote_percent: number },
  'id',
)

/** A poll under a post, real-name or anonymous. */
export const voteBlock = record({
  id,
  subject: text,
  /** 1 for a single choice; missing means the same, 0 and -1 mean many. */
  upper_limit: asItCame<unknown>(),
  options: listOf(option),
  voted: flag,
  total_count: number,
})

export interface VoteBlock extends Shaped<typeof voteBlock> {}
export interface VoteOption extends Shaped<typeof option> {}

/** The poll that a vote is answered with, beside what every reply has. Some answers only say that it counts. */
export function pollIn(reply: object): VoteBlock | undefined {
  const poll = voteBlock(omit(reply as Record<string, unknown>, ['result', 'http_code', 'req_path']))
  return poll?.options?.length ? poll : undefined
}

export const isMultiVote = ({ upper_limit }: Pick<VoteBlock, 'upper_limit'>) =>
  typeof upper_limit === 'number' && upper_limit !== 1
