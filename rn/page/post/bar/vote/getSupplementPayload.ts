import { getVoteSelectionText } from '@/page/post/actions/contentVote'
import type { VoteBlock, VoteOption } from '@/page/record/gossip/VoteBlock'

/** What the member chose in a poll, for the comment that adds to it. */
export interface VoteSupplement {
  type: 'vote'
  option_ids: VoteOption['id'][]
  selection_text: string
}

/** Nothing until the member has voted. */
export function getSupplementPayload(info: VoteBlock): VoteSupplement | undefined {
  const option_ids = info.options?.filter(({ voted }) => voted).map(({ id }) => id) ?? []
  if (option_ids.length === 0) return undefined
  return { type: 'vote', option_ids, selection_text: getVoteSelectionText(info, option_ids) }
}
