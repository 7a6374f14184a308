import type { RatingForm } from '@/page/company/review/edit/ratingDraft'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

type Names = readonly CommentUserName[]

export const identityOf = ({ username_type = 0, display_name }: CommentUserName) => ({ username_type, display_name })

/**
 * Under which name a rating goes out: the chosen one, by whatever it is called now. Where that is not offered any more
 * there is none, and the member decides.
 */
export function nameOf(names: Names, identity: RatingForm['identity']) {
  if (!identity) return names.find(({ is_default }) => is_default === 1)
  const ofKind = names.filter(({ username_type }) => username_type === identity.username_type)
  // Somebody may have several former companies.
  return ofKind.find(({ display_name }) => display_name === identity.display_name) ?? ofKind[0]
}
