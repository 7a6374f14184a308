import type { WorkExp } from '@/core/member/WorkExp'
import type { PageContextValue } from '@/core/page/PageContext'
import { saveTags } from '@/page/person/tag/saveTags'

/** Stores the skills of a job without the tag page. All pages are told, with the source. */
export const saveSkillTags = (
  { id, tags }: WorkExp,
  chosen: readonly string[],
  source: string,
  page: PageContextValue,
) =>
  saveTags(
    chosen.map(name => ({ name, checked: true })),
    { source, tags, work_exp_id: id },
    page,
  )
