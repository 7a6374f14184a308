import { readAs, record } from '@/core/record/record'
import { flag, listOf, number } from '@/core/record/values'
import { fetchResumeList } from '@/page/recruit/resume/aiTalentApi'
import { placed } from '@/page/recruit/resume/positionLists'
import { serverPaths } from '@/page/recruit/serverPaths'
import { APPLY_TAB_KEY, TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** What is chosen within a tab. Each tab has its own. */
export interface ListFilter {
  /** 1 applicants, 2 who can be written to, 3 who has looked at the position. */
  job_application_type?: number
  /** See `APPLY_TAB_KEY`. */
  rtype?: number
  /** 1: only who was never written to. */
  no_chat?: number
  /** 1: only who came by an employee's page. */
  employee_promotion?: number
}

interface ListQuery extends ListFilter {
  page: number
  size: number
  /** 0: all positions. */
  project_id: number | string
  /** Of this visit of the list, as its records tell it. */
  sid?: string
}

export const CANCHAT_TYPE = 2
export const VISITOR_TYPE = 3

export const firstFilters: Record<TabKey, ListFilter> = {
  [TAB.APPLY]: { job_application_type: 1, rtype: APPLY_TAB_KEY.unprocessed },
  [TAB.INTERACTIVE]: { job_application_type: CANCHAT_TYPE },
  [TAB.RECOMMEND]: {},
}

const applicants = readAs(
  record({
    data: record({
      list: listOf(talentItem),
      total: number,
      /** How many wait for a decision. */
      unprocessed: number,
      process_resume_motivate: number,
      badge: record({ applyCount: number, can_chat_badge: number, job_visitor_badge: number }),
      /** So many have the recruiter seen before. */
      last_viewed: number,
      is_show_import_enter: flag,
    }),
  }),
)

export const fetchApplicants = async (query: ListQuery) =>
  applicants(await workbenchGet(serverPaths.applicants, query)).data ?? {}

export type TalentsFound = Awaited<ReturnType<typeof fetchApplicants>>

const withPlaces = (found: TalentsFound, page: number) => ({ ...found, list: placed(found.list ?? [], page) })

/** The people of a tab. */
export async function fetchTab(tab: TabKey, query: ListQuery): Promise<TalentsFound> {
  const found = tab === TAB.RECOMMEND ? (await fetchResumeList(query)).data : await fetchApplicants(query)
  return withPlaces(found ?? {}, query.page)
}

/** Who may interest a recruiter without a position. Where there is nobody, or no answer, a position is to come first. */
export const fetchSuggested = (paging: { page: number; size: number }): Promise<TalentsFound> =>
  workbenchGet(serverPaths.suggestedTalents, paging).then(
    reply => withPlaces(applicants(reply).data ?? {}, paging.page),
    () => ({}),
  )
