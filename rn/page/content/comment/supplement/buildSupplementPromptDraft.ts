import type { SupplementPromptDraft } from '@/page/content/comment/supplement/SupplementDraft'
import { getVoteSelectionText } from '@/page/post/actions/contentVote'
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'

type Id = number | string

/** After a vote. The options come as they were sent: joined with ",", or as a list. */
export function buildVoteSupplementPromptDraft(
  voteResult: VoteBlock,
  chosen: string | readonly Id[] = [],
): SupplementPromptDraft | null {
  const option_ids = typeof chosen === 'string' ? chosen.split(',').filter(Boolean) : [...chosen]
  const selection_text = getVoteSelectionText(voteResult, option_ids)
  return selection_text ? { type: 'vote', option_ids, selection_text } : null
}

/** After the member has chosen how to see the post. */
export const buildAttitudeSupplementPromptDraft = (selection_text: string, attitudeId: Id): SupplementPromptDraft => ({
  type: 'value',
  option_ids: [attitudeId],
  selection_text,
})
