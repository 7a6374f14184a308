import { AppConfig } from '@/core/config/AppConfig'

const { node, online_url } = AppConfig

/** Which host answers, and where. */
export interface SearchPath {
  host: string
  path: string
}

const onWeb = (path: string): SearchPath => ({ host: node, path })
const onOpen = (path: string): SearchPath => ({ host: online_url, path })

/** Those marked "ours" are so until the server's own are known. */
export const searchPaths = {
  // Before there is a word.
  home: onWeb('sdk/search/home'),
  contactHome: onWeb('sdk/search/contact_home'),
  /** Changes the words of the history: `otype` says how. */
  homepage: onOpen('search/web/homepage'),
  memberHistory: onOpen('member/search_history/list'),
  /** Ours. */
  deleteMemberHistory: onOpen('member/search_history/delete_search_history'),

  // While a word is typed.
  suggest: onOpen('search/web/suggest'),
  contactSuggestions: onWeb('sdk/search/sug_get'),
  jobSuggestions: onWeb('sdk/search/job_sugs'),

  // Results by type. The first seven are ours.
  job: onOpen('search_front/job_search'),
  qa: onOpen('search_front/qa_search'),
  feed: onOpen('search_front/feed_search'),
  company_account: onOpen('search_front/company_search'),
  article: onOpen('search_front/article_search'),
  theme: onOpen('search_front/theme_search'),
  gossip: onOpen('search_front/gossip_search'),
  contact: onWeb('sdk/search/contact_v2'),
  rt: onOpen('search_front/realtime_search'),
  global_topic: onOpen('search_front/topic_search'),

  // Results of the tabs and of the small pages. The first three are ours.
  everything: onOpen('search_front/everything_search'),
  community: onOpen('search_front/community_search'),
  employees: onWeb('/n/platform/api/search/employees'),
  people: onWeb('/n/platform/api/search/contacts'),
  smallJobs: onOpen('/search_front/app/job_search'),
  companySummary: onOpen('/cooperation/enterprise_search_geo'),
  chatStatus: onWeb('sdk/jobs/batch_dc_status'),

  // What filters offer.
  contactFilter: onWeb('sdk/search/contact_filter'),
  companyFilter: onWeb('sdk/search/company_filter'),
  feedFilter: onOpen('search/web/s_filter_get'),
} as const satisfies Record<string, SearchPath>
