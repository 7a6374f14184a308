import { AppConfig } from '@/core/config/AppConfig'

/** The page of the web that shows the tab to everybody. */
export const hotLinkOf = (tabName?: string) =>
  `${AppConfig.node}n/content/hot-rank/${tabName === 'main' ? 'topic' : 'creator?tab_id=creator_rank_list'}`
