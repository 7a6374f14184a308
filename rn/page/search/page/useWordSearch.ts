/*
 * Joins the steps of a search with a home store and a suggestion store and returns them as one
 * object. A word sent through `search` moves the steps on and is then added to the history.
 */
import { useState } from 'react'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { useTheme } from '@/components/theme/useTheme'
import { homeApi } from '@/page/search/home/homeApi'
import { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'

/** A page that looks for one thing, from words alone. `WordSearchViews` draws what lies under its bar. */
export function useWordSearch(ptype: string) {
  const steps = useSearchSteps()
  useStatusBarStyle({ barLightStyle: !useTheme().isDark })
  // Built in the state's initialiser, so both stores last as long as the page and keep the `ptype`
  // of its first render.
  const [home] = useState(() => new SearchHomeStore(() => homeApi({ ptype }), { ptype }))
  const [suggestions] = useState(() => new SuggestionStore(ptype))
  const search = (word: string) => {
    steps.handleSearchSubmit(word)
    home.addHistory(word)
  }
  // `bar` follows the spread in order to replace the one from `steps`: the rest of it is kept, but
  // its `onSearch` now fills the history too.
  return { ...steps, home, suggestions, search, bar: { ...steps.bar, onSearch: search } }
}
