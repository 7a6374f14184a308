/*
 * Checks where a search goes when it starts outside or inside a search page, and which tab holds
 * the results of a type. Outside, BigSearchResult opens in the host; inside, useSearch hands the
 * word to the doSearch of the surrounding SearchPageContext.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { createElement, type PropsWithChildren } from 'react'
import { expect, test, vi } from 'vitest'
import { clickSourceNow, SearchClickSource } from '@/page/search/clickSources'
import { defaultSearchPage, SearchPageContext } from '@/page/search/SearchPageContext'
import { tabOf } from '@/page/search/searchTabs'
import { useSearch } from '@/page/search/useSearch'

type Asked = Parameters<typeof defaultSearchPage.doSearch>

// A case holds the arguments of doSearch and the query that has to open. The fields of the last
// argument win: 运营 replaces the keyword given first, and from is added.
test.each<[Asked, object]>([
  [[], { keyword: '', ptype: 'everything', frm_tab: '' }],
  [
    ['产品 & 数据', 'job', 'job', { keyword: '运营', from: 'x' }],
    { keyword: '运营', ptype: 'job', frm_tab: 'job', from: 'x' },
  ],
])('outside of a search page %j opens the results', async (asked, query) => {
  const host = startHost()
  defaultSearchPage.doSearch(...asked)
  await expect.poll(() => host.pages.front).toMatchObject({ target: 'BigSearchResult', req: { query } })
})

test('a tapped word is searched for in the page around it, and the request knows where it was tapped', async () => {
  const host = startHost()
  const searchPage = { ...defaultSearchPage, isDefault: false, doSearch: vi.fn() }
  const req = { component: 'BigSearchMain', query: { frm_tab: 'job' } }
  const Page = inPage({ req })
  const alone = renderHook(() => useSearch(SearchClickSource.rank), { wrapper: Page })
  // Rendering the hook with a source notes nothing yet; the search itself does.
  expect(clickSourceNow()).toEqual({})
  act(() => alone.result.current('产品', 'contact'))
  expect(clickSourceNow()).toEqual({ src: 'search_rank_item' })
  // The call did not name frm_tab: job comes from the query of the page around the hook.
  await expect
    .poll(() => host.pages.front?.req.query)
    .toMatchObject({ keyword: '产品', ptype: 'contact', frm_tab: 'job' })

  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(Page, null, createElement(SearchPageContext, { value: searchPage }, children))
  const within = renderHook(() => useSearch(), { wrapper })
  act(() => within.result.current('运营'))
  // The missing type is handed on as undefined, which leaves the choice to the page.
  expect(searchPage.doSearch.mock.calls).toEqual([['运营', undefined]])
})

// The last two types have no tab of their own and fall back to everything.
test.each([
  ['gossip', 'community'],
  ['feed', 'community'],
  ['contact', 'contact'],
  ['qa', 'everything'],
  ['global_topic', 'everything'],
])('results of the type "%s" stand in the tab "%s"', (ptype, tab) => expect(tabOf(ptype)).toBe(tab))
