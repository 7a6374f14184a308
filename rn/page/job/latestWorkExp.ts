import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { WorkExp } from '@/core/member/WorkExp'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { tagQueryOf } from '@/page/person/tag/recommendSkillTags'

/** The job that the member's card shows, or the newest. */
export async function getLatestWorkExp() {
  const { work_exp = [] } = (await getMyInfoPromise('LatestWorkExpTag')) ?? {}
  return work_exp.find(({ cur }) => cur === 1) ?? work_exp[0]
}

/** The member is asked for more. */
export const hasFewTags = ({ tags = [] }: WorkExp) => tags.length < 3

interface Options {
  /** By it the opener knows the answer. */
  source: string
  chosen?: readonly string[]
}

/** Opens the choice of skills for a job, which saves them too. */
export const openTagPage = (page: PageContextValue, exp: WorkExp, { source, chosen = exp.tags ?? [] }: Options) =>
  openRNPage(page, 'SelectTag', {
    ...tagQueryOf(exp),
    tags: chosen.join(','),
    source,
    progressFlag: 1,
    work_exp_id: exp.id,
    react_id: page.react_id,
  })
