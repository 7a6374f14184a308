import { useState } from 'react'
import { hostEventOf } from '@/core/events/hostEventOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

/** For every view of results. It stands in a search page, or is one of the host's tabs. */
export interface ResultViewProps {
  /** The word of the search page around it. */
  searchValue?: string
}

const route = record({ search_keyword: text })

/** The host's own search page has another word for the page in its tab. */
const searchCallback = hostEventOf('search_callback', record({ keyword: text, react_id: text }))

/**
 * What a view of results searches for. A search page hands it over; in a tab of the host's own search page it is the
 * route's, and then whatever the host says, unless the page does not listen.
 */
export function useSearchWord(searchValue?: string, isDeaf = false) {
  const { react_id } = usePageContext()
  const { search_keyword = '' } = useRoute(route)
  const [word, setWord] = useState(search_keyword)
  useBroadcast(searchCallback, ({ keyword = '', react_id: meant = '' }) => {
    if (meant === react_id && !isDeaf) setWord(keyword)
  })
  return searchValue ?? word
}
