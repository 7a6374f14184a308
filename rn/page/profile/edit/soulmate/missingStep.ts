import type { SoulmateInfo } from '@/page/person/soulmateApi'
import { leastTags } from '@/page/profile/edit/soulmate/interestChoice'

/** The page that a member has still to fill in, or nothing. */
export const missingStep = ({ interest_tags = [], description }: SoulmateInfo, ownDescription?: string) => {
  if (interest_tags.length < leastTags) return 'EditSoulmateTags'
  return description || ownDescription ? undefined : 'EditSoulmateDesc'
}
