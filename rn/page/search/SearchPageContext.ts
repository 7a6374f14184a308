import { createContext } from 'react'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'

/** What a search page offers to whatever stands in it. */
export interface SearchPage {
  /** Nobody provides one: the part stands in a page of the host, or on a page that does not search. */
  isDefault: boolean
  /** What is searched for now. */
  ptype: string
  doSearch: (keyword?: string, ptype?: string, frm_tab?: string, extra?: object) => void
  /** Brings the tab of a search type to the front. */
  switchTab: (stype: string, params?: object) => void
  /** The page keeps one callback for new words. Its own views get them as a property. */
  setSearchCallback: (callback: (keyword: string) => void) => void
  unsetSearchCallback: () => void
}

const nothing = () => {}

export const defaultSearchPage: SearchPage = {
  isDefault: true,
  ptype: 'everything',
  doSearch: (keyword = '', ptype = 'everything', frm_tab = '', extra = {}) =>
    openSchema(currentPage.react_id, screenRoute('BigSearchResult', { keyword, ptype, frm_tab, ...extra })),
  switchTab: nothing,
  setSearchCallback: nothing,
  unsetSearchCallback: nothing,
}

export const SearchPageContext = createContext(defaultSearchPage)

/** The search type of the result tab in front. */
export const SearchTabContext = createContext('everything')

/** What stands in the search field. */
export const SearchInputTextContext = createContext('')
