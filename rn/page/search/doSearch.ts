import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { defaultSearchPage } from '@/page/search/SearchPageContext'

const route = record({ frm_tab: text })

/** Starts a search from a page that has no results of its own: they open above it. */
export const doSearch = (keyword: string, { req }: Pick<PageContextValue, 'req'>, ptype?: string) =>
  defaultSearchPage.doSearch(keyword, ptype, readRoute(req, route).frm_tab)
