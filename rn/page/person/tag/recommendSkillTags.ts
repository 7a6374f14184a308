import { chosenCodes } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'
import { convertRootTags } from '@/page/person/tag/convertRootTags'
import { loadSkillTags } from '@/page/person/tag/loadSkillTags'
import { toGroups } from '@/page/person/tag/toGroups'

/** What the tag page is asked for a job. */
export const tagQueryOf = ({ company, position, profession2, major2, lv3_name }: WorkExp) => ({
  company,
  position,
  pfs: JSON.stringify(chosenCodes(profession2)),
  mjs: JSON.stringify(chosenCodes(major2)),
  lv3_name,
  useLevel3Tags: '1',
})

/** The names of the skills that the tag page would offer for a job, in its order. */
export async function recommendSkillTags(exp: WorkExp) {
  const { sections, rules } = await loadSkillTags(tagQueryOf(exp), {})
  return toGroups(convertRootTags(sections, rules)).flatMap(({ tags }) => tags.map(({ name }) => name))
}
