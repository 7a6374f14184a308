import { getMajorOrProfession } from '@/core/member/professionPath'
import type { Described } from '@/page/profile/edit/description/aiDescription'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'

/** What the server is told when it writes the description: the form as it stands. */
export const getAIDescriptionContext = ({ draft_id, state, getSelectedTags }: ExperienceEditor): Described => ({
  ...state.exp,
  draft_id,
  tags: getSelectedTags(),
  profession_name: getMajorOrProfession(state.exp.profession).name,
  major_name: getMajorOrProfession(state.exp.major2 ?? state.exp.major).name ?? state.exp.mj_name,
})
