import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

// The field is ours until the server's own is known.
const searchGuide = record({ pictures: listOf(text) })

/** The pictures of `SearchGuideOverlay`. There are none for who knows how to search. */
export const api_get_search_guide = (fields?: object) =>
  kt_get('/member/search_guide/get_search_guide', { ...fields }).then(readAs(searchGuide))
