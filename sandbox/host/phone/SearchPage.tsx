/*
 * Shows a search field over a row of tabs, with the opened result pages stacked beneath. The typed
 * text is local state, while the submitted search, the front tab and the opened pages live in the
 * object from host.nativeSearch. Tabs not in front stay mounted and are passed to PageView as
 * covered.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { tabsData } from '@/page/search/searchTabs'
import type { OpenPage } from '../native/PageStack'
import { host } from './host'
import { PageView } from './PageView'
import { BackButton } from './TitleBar'

/** The native application's own search: a field over tabs, in which pages of the app stand. */
export const SearchPage = observer(function SearchPage({ page, covered }: { page: OpenPage; covered: boolean }) {
  // Begun in the state initialiser, so that later renders keep the same search instead of starting
  // another.
  const [search] = useState(() => host.nativeSearch.begin(page))
  const [typed, type] = useState(search.word)
  useEffect(() => search.show(), [search])
  return (
    <div className="native-page">
      <form
        className="native-search"
        onSubmit={event => {
          // Without this the browser would submit the form itself and reload the whole document.
          event.preventDefault()
          // Blank input starts nothing, and " ab " is searched as "ab" while the field keeps its
          // spaces.
          if (typed.trim()) search.search(typed.trim())
        }}
      >
        <BackButton />
        <input
          className="native-search-field"
          type="search"
          aria-label="搜索"
          placeholder="搜索"
          value={typed}
          onChange={({ target }) => type(target.value)}
        />
      </form>
      <nav className="segments" aria-label="搜索结果">
        {tabsData.pages.map(({ stype, tab_text }) => (
          <button
            key={stype}
            type="button"
            className="home-top-tab"
            aria-current={stype === search.front ? 'page' : undefined}
            onClick={() => search.show(stype)}
          >
            {tab_text}
          </button>
        ))}
      </nav>
      <div className="home-pages">
        {search.opened.map(({ stype, page }) => (
          <div key={stype} className="home-page">
            <PageView page={page} covered={covered || stype !== search.front} />
          </div>
        ))}
      </div>
    </div>
  )
})
