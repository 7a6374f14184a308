import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { appendParams } from '@/core/util/urls'

interface Source {
  /** The list from which a job was opened. */
  fr?: string
  [field: string]: unknown
}

/** Lists of the job tab, by the source code of their cards. */
export const isOfJobTab = (fr = '') => fr.includes('new_tab_job_card_')

/** The next jobs of a recommended list. Whose list it is decides who is asked, and the form of the answer. */
export const getRecommendList = <Reply>(query: Source) =>
  isOfJobTab(query.fr)
    ? kel_get<Reply>(appendParams('job/v3/recommend_list', query))
    : kel_get<Reply>(appendParams('/sdk/jobs/mc/get_available_recommend_jobs', query), null, AppConfig.node)

/** With what a pager begins. */
export const getSlideListContainerInitData = <Reply>(params: object) =>
  kel_get<Reply>('jobs/get_slide_list_container_data', params, AppConfig.node)
