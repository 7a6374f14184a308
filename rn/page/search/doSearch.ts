import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { defaultSearchPage } from '@/page/search/SearchPageContext'

/** Starts a search from a page that has no results of its own: they open above it. */
export const doSearch = (keyword: string, { req }: Pick<PageContextValue, 'req'>, ptype?: string) =>
  defaultSearchPage.doSearch(keyword, ptype, getReqFieldCompatibility(req, 'frm_tab'))
