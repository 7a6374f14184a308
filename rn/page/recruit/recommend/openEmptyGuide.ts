import { AppConfig } from '@/core/config/AppConfig'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import type { TalentRecommendStore } from '@/page/recruit/recommend/TalentRecommendStore'

interface Guide {
  page: Pick<PageContextValue, 'react_id'>
  store: TalentRecommendStore
  sid?: string
  /** A false answer keeps talent search closed. */
  guardRecruitSearch?: () => boolean
}

/** Where nobody is recommended: other conditions of the subscription, or a search of one's own. */
export function openEmptyGuide({ page, store, sid, guardRecruitSearch }: Guide) {
  ping('job_recommend_empty_list_guide_click', store.getCommonPingData(sid))
  if (store.xidType !== 'ejid') {
    openRecruiterPage('bizjobs/talentSubscribe/manage', { fr: 'home_tab3' }, { title: '追踪条件管理' })
    return
  }
  if (guardRecruitSearch?.() === false) return
  openSchema(page, `${AppConfig.node}jobs/search/talent_search?fr=tab3`, {
    show_search_title: true,
    search_keyword: '',
    search_hint: '搜索职位/技能/公司',
    search_focus: true,
  })
}
