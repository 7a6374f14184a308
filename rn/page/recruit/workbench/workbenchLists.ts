import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { fetchResumeList } from '@/page/recruit/resume/aiTalentApi'
import { serverPaths } from '@/page/recruit/serverPaths'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

export interface ListQuery {
  /** 1 applicants, 2 who can be written to, 3 who has looked at the position. */
  job_application_type?: number
  /** See `APPLY_TAB_KEY`. */
  rtype?: number
  page: number
  size: number
  /** 0: all positions. */
  project_id: number | string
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
    }),
  }),
)

export const fetchApplicants = async (query: ListQuery) =>
  applicants(await workbenchGet(serverPaths.applicants, query)).data ?? {}

const typeOf: Record<TabKey, number> = { [TAB.APPLY]: 1, [TAB.INTERACTIVE]: 2, [TAB.RECOMMEND]: 1 }

/** The people of a tab. */
export const fetchTab = (tab: TabKey, query: ListQuery): ReturnType<typeof fetchApplicants> =>
  tab === TAB.RECOMMEND ? fetchResumeList(query) : fetchApplicants({ job_application_type: typeOf[tab], ...query })
