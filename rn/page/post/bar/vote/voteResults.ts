import type { VoteBlock, VoteOption } from '@/page/record/gossip/VoteBlock'

export const countVotes = ({ total_count, options = [] }: VoteBlock) =>
  total_count ?? options.reduce((sum, { vote_count = 0 }) => sum + vote_count, 0)

/** Of all votes. The server's own figure comes first. */
export const percentOf = ({ percent, vote_percent, vote_count = 0 }: VoteOption, total: number) =>
  Math.min(100, Math.max(0, Math.round(percent ?? vote_percent ?? (total && (100 * vote_count) / total))))
