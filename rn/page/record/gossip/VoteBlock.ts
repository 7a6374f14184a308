import { omit } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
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

/** The poll of a post. One with neither a number nor options is none. */
export const poll: Shape<VoteBlock> = value => {
  const block = voteBlock(value)
  return block?.id || block?.options?.length ? block : undefined
}

/** The poll that a vote is answered with, beside what every reply has. Some answers only say that it counts. */
export function pollIn(reply: object): VoteBlock | undefined {
  const block = voteBlock(omit(reply as Record<string, unknown>, ['result', 'http_code', 'req_path']))
  return block?.options?.length ? block : undefined
}

export const isMultiVote = ({ upper_limit }: Pick<VoteBlock, 'upper_limit'>) =>
  typeof upper_limit === 'number' && upper_limit !== 1
