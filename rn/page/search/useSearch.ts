import { use } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type ClickSource, noteClickSource } from '@/page/search/clickSources'
import { doSearch } from '@/page/search/doSearch'
import { SearchPageContext } from '@/page/search/SearchPageContext'

/**
 * Searches for a tapped word: in the search page around it, else in one that opens.
 *
 *     const search = useSearch(SearchClickSource.rank)
 *     <Word onPress={() => search(query, ptype)} />
 */
export function useSearch(source?: ClickSource) {
  const page = usePageContext()
  const searchPage = use(SearchPageContext)
  return useTapOnce((keyword: string, ptype?: string) => {
    if (source) noteClickSource(source)
    if (searchPage.isDefault) doSearch(keyword, page, ptype)
    else searchPage.doSearch(keyword, ptype)
  })
}
