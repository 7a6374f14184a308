import { AppConfig } from '@/core/config/AppConfig'
import { appendParams } from '@/core/util/urls'

/** Who looks at the panel that narrows a search, and for what. The first that holds decides where its last row leads. */
export interface AdvancedSearcher {
  /** The server's own way there. Without an address it leads nowhere. */
  config?: { target_url?: string }
  /** Talents are filtered. */
  isTalentFilter?: boolean
  is_recruiter_style?: boolean
  is_sale_member?: boolean
  is_potential_recruiter?: number
  /** Potential recruiters are offered a membership. */
  hasRecruiterOffer?: boolean
  /** Might buy the membership of salespeople. */
  isSalesProspect?: boolean
  is_default_jump?: boolean
}

interface Search {
  /** The member's id. */
  u: string
  keyword?: string
  /** What the panel has chosen. */
  filter?: object
}

const node = (path: string, query: object) => appendParams(AppConfig.node + path, query)

interface Target {
  url: string
  /** What the page is opened with. */
  options?: object
}

/** The web page of the advanced search. Nothing where there is none for the member. */
export function advancedSearch(who: AdvancedSearcher, { u, keyword = '', filter }: Search): Target | undefined {
  const byWord = {
    show_search_title: true,
    search_keyword: keyword,
    search_hint: '搜索职位/技能/公司',
    search_focus: true,
  }
  const ofSales = {
    url: node('search/uh_adsearch_index', { fr: 'search', u, ...filter }),
    options: { show_search_title: true, search_hint: '请输入人名、职位、企业等关键字', search_focus: false },
  }
  if (who.config) {
    const { target_url = '' } = who.config
    const takesFilter = target_url.includes('search/uh_adsearch_index')
    return target_url
      ? { url: appendParams(target_url, { u, ...(takesFilter && filter) }), options: byWord }
      : undefined
  }
  if (who.isTalentFilter) return { url: node('jobs/search/talent_filter', { fr: 'search_0', u }), options: byWord }
  if (who.is_recruiter_style) return { url: node('jobs/search/talent_search', { fr: 'search', u }), options: byWord }
  if (who.is_sale_member) return ofSales
  if (who.is_potential_recruiter && who.hasRecruiterOffer) {
    return { url: node('uh_memlist', { tpl: 'show', fr: 'recruiter_search' }) }
  }
  if (who.isSalesProspect) return { url: node('uh_memlist', { tpl: 'show', fr: 'ad_search_sale' }) }
  return who.is_default_jump ? ofSales : undefined
}
