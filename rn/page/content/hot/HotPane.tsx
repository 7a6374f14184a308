/*
 * Picks the component for one tab of the hot list and hands it the page's props without the tab
 * itself. The check for AI product ranks comes first; other tabs are looked up by tab_name. The
 * main list is imported at once, the rest through loadLater with one shared skeleton.
 */
import type { ComponentType } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { loadLater } from '@/core/util/loadLater'
import { isAiProductRankTab } from '@/page/content/hot/aiProductRank'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import type { HotRankTab } from '@/page/content/hot/hotApi'
import HotMainList from '@/page/content/hot/main/HotMainList'

const skeleton = <BlockLoader status="loading" loadingType="skeleton" />
/**
 * Made once for the module: created during a render, it would be a new component type each time
 * and React would mount the pane anew.
 */
const AiProductRankList = loadLater(() => import('@/page/content/hot/ai/AiProductRankList'), skeleton)
const WorthGoList = loadLater(() => import('@/page/content/hot/companies/WorthGoList'), skeleton)

/** By the kind of the tab. One that is not known here stays blank. */
const panes: Partial<Record<string, ComponentType<HotPaneProps>>> = {
  main: HotMainList,
  creator_rank_list: loadLater(() => import('@/page/content/hot/creators/CreatorRankList'), skeleton),
  company_ranking: loadLater(() => import('@/page/content/hot/companies/CompanyWellPane'), skeleton),
  zal_company: props => <WorthGoList {...props} fr="zal_company_page" />,
  zal_2025: props => <WorthGoList {...props} store={props.rootStore.zal2025Store} fr="zal_2025" />,
}

/** What a tab of the hot list holds. */
export function HotPane({ tab, ...props }: HotPaneProps & { tab: HotRankTab }) {
  const Pane = isAiProductRankTab(tab) ? AiProductRankList : panes[tab.tab_name ?? '']
  return Pane ? <Pane {...props} /> : null
}
