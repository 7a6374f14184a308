import { getGlobalConfig } from '@/core/storage/hostConfig'
import { billInitService, getBillListService, getListService, initService } from '@/page/job/company/companyServices'

/** Which lists the member gets: 0 the recommended companies, 1 the rankings. */
export async function getAbConfig() {
  const { data } = await getGlobalConfig<{ job_company_tab_ab?: unknown }>('job_config')
  return Number(data?.job_company_tab_ab ?? 0)
}

type ByExperiment<Value> = Partial<Record<number, Value>>

export const INIT_SERIVICE_MAP: ByExperiment<typeof initService> = { 0: initService, 1: billInitService }
export const LIST_SERVICE_MAP: ByExperiment<typeof getListService> = { 0: getListService, 1: getBillListService }

/** Where a company opens: at its jobs, or at what its people say of it. */
export const EVALUTE_ACTION_MAP = {
  0: { action: 'go_company', default_tab: 2 },
  1: { action: 'go_review', default_tab: 6 },
} as const

const evaluations = ['salary_tab', 'development_tab', 'team_climate_tab', 'happiness_tab', 'high_comment_tab']

/** A ranking by what people say of their companies. */
export const isEvaluateTab = (tab_id = '') => evaluations.includes(tab_id)

/** By this the pages that open from here know where the member came from. */
export const companySource = (pageAB: number) => (pageAB === 1 ? 'job_company_billboard' : 'job_company_tab')
