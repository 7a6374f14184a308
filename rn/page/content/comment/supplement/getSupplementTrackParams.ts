/*
 * Renames the fields of a tapped prompt to the snake-case keys of a tracking event; values pass
 * unchanged, so a missing `contentId` stays undefined.
 */
import type { SupplementDraft } from '@/page/content/comment/supplement/SupplementDraft'

interface Prompt extends Pick<SupplementDraft, 'type'> {
  contentId?: number | string
  contentType: 'feed' | 'gossip'
  /** Which entry was tapped. */
  position: string
}

/** Goes with "add_comment_click". */
export const getSupplementTrackParams = ({ contentId, contentType, type, position }: Prompt) => ({
  content_id: contentId,
  content_type: contentType,
  type,
  position,
})
