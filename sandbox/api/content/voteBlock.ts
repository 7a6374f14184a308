/*
 * Works out a poll's counts, shares and the member's own choice anew on each call, from the stored
 * voters. Nothing is written back to the poll.
 */
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'
import type { Poll } from '../../world/posts/polls'

/** A poll as the app gets it, seen by the given member. */
export function voteBlock({ id, subject, upper_limit, options, voters }: Poll, member: number): VoteBlock {
  const own = voters.get(member) ?? []
  // An option with a crowd of 40 that two voters have chosen counts 42.
  const counts = options.map(
    option => option.crowd + [...voters.values()].filter(chosen => chosen.includes(option.id)).length,
  )
  // Sums choices, not people: somebody who picks two options adds two.
  const total = counts.reduce((sum, count) => sum + count, 0)
  return {
    id,
    subject,
    upper_limit,
    voted: own.length > 0,
    total_count: total,
    options: options.map((option, index) => {
      const vote_count = counts[index] ?? 0
      const voted = own.includes(option.id)
      return {
        id: option.id,
        option_content: option.text,
        voted,
        vote_count,
        percent: Math.round((100 * vote_count) / total),
      }
    }),
  }
}
