import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { createGlobalState } from '@/core/store/createGlobalState'
import { add_search_history } from '@/page/profile/add_search_history'

interface Found {
  uid?: number | string
}

/**
 * Whoever was looked at last from a search, on any page: another record each time, for the same person may have been
 * taken out of the history meanwhile. Groups of such people load anew when it changes.
 */
export const useLastFoundMember = createGlobalState<Found>({})

const searchPages = ['BigSearchResult', 'SearchResultPage', 'SearchListContact', 'SearchContactList']
const webSearch = 'webview#/search/'

/** The server is ready to list the person a moment after its answer. */
const settling = 100

const route = record({ from: text })

/** Remembers whom the member looks at, if a search has led there. */
export function useMemberSearchHistoryAction({ uid, locked = 0 }: { uid?: number | string; locked?: number }) {
  const { react_id } = usePageContext()
  const { from = '' } = useRoute(route)
  const [{ uid: data }, setLast] = useLastFoundMember()

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each person
  useEffect(() => {
    if (!uid) return
    const way = pageTrackOf(react_id)?.linkPath.slice(0, 5) ?? []
    const isFound = from.includes(webSearch) || way.some(({ component }) => searchPages.includes(component))
    if (!isFound && !locked) return
    add_search_history({ uid2: uid }).then(
      () => setTimeout(setLast, settling, { uid }),
      () => {},
    )
  }, [uid])
  return { data }
}
