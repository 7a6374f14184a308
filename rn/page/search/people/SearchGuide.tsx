/*
 * Asks for the guide's pictures on the first mount and lays them over the page until they are
 * closed. Closing empties the list, and an empty list draws nothing.
 */
import { useEffect, useState } from 'react'
import { forRun } from '@/core/storage/runMemory'
import { api_get_search_guide } from '@/page/member/api_get_search_guide'
import { SearchGuideOverlay } from '@/page/member/SearchGuideOverlay'

const guide = forRun(() => ({ wasAsked: false }))

/** Shows who is new how people are searched for: once, however many searches follow. */
export function SearchGuide() {
  const [pictures, setPictures] = useState<readonly string[]>([])
  useEffect(() => {
    if (guide().wasAsked) return
    // Set before the reply arrives, so a second mount in the meantime does not ask again. A failed
    // request is not repeated either.
    guide().wasAsked = true
    api_get_search_guide().then(
      ({ pictures = [] }) => setPictures(pictures),
      () => {},
    )
  }, [])
  return pictures.length > 0 ? <SearchGuideOverlay pictures={pictures} onClose={() => setPictures([])} /> : null
}
