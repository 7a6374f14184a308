import { isNewExp } from '@/core/member/experiences'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'

/**
 * What a written value leaves under review. One of a stored experience stands there beside the old value; in a guide it
 * stands alone, and an earlier one under review would hide it.
 */
export const heldFor = ({ isInGuideFlow, state }: ExperienceEditor, value: string) =>
  isInGuideFlow || isNewExp(state.exp) ? undefined : value
