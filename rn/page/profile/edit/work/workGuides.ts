/*
 * Tells from the route whether a guide led to the editor, and whether it asks for tags or for a
 * description. A guide counts only if both the origin and the guide type are in their lists.
 */
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { froms } from '@/page/profile/edit/store/froms'

// The profile points at what a job lacks, and the editor that it opens says so again.

const tagGuides = ['profile_recent_work_exp_tag_guide']
const descriptionGuides = ['profile_recent_work_exp_desc_guide']
const guides = [
  ...tagGuides,
  ...descriptionGuides,
  'profile_work_exp_coverage_guide',
  'profile_recent_work_exp_complete_guide',
  'profile_work_exp_complete_guide',
]

const comesBy = ({ route }: ExperienceEditor, types: readonly string[]) =>
  froms.myResumeAddAndEditFrom.includes(route.from ?? '') && types.includes(route.work_guide_type ?? '')

const isPerfecting = ({ route }: ExperienceEditor) => froms.renderFromPerfectExperience.includes(route.from ?? '')

/**
 * Looks at neither isGuide nor isPerfecting, so it can be false where isGuideTagType is true.
 */
export const isGuideType = (editor: ExperienceEditor) => comesBy(editor, guides)

/**
 * An origin for which isPerfecting holds is enough alone, without isGuide or a guide type.
 */
export const isGuideTagType = (editor: ExperienceEditor) =>
  (editor.isSet('isGuide') && comesBy(editor, tagGuides)) || isPerfecting(editor)

export const isGuideDescType = (editor: ExperienceEditor) =>
  (editor.isSet('isGuide') && comesBy(editor, descriptionGuides)) || isPerfecting(editor)
