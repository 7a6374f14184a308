import { useEffect } from 'react'
import { Keyboard } from 'react-native'
import { ping_by_key } from '@/core/tracking/ping'
import { SearchButton } from '@/page/search/page/SearchButton'

interface Props {
  /** What is typed. */
  text: string
  /** Searched for while nothing is. */
  hint?: string
  word_source?: string
  onSearch: (word: string) => void
}

/** At the end of a search bar. It is recorded once for each text that stands there. */
export function SearchBtn({ text, hint, word_source = '', onSearch }: Props) {
  const query = text || hint
  useEffect(() => ping_by_key('contact_search_btn_click', { action: 0, query }), [query])

  const search = () => {
    if (!query) return
    const is_rec = Number(!text)
    ping_by_key('contact_search_btn_click', { action: 1, query, word_source, type: 'search', is_rec })
    Keyboard.dismiss()
    onSearch(query)
  }
  return <SearchButton word={query ?? ''} onPress={search} />
}
