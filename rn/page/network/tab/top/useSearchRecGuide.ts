import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { filledText, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

interface Reply {
  data?: unknown
}

/** What the search bar can show of the entries, which are the server's as they came. */
export const readHints = listOf(filledText)

/** A request that fails counts as an empty reply. */
const ask = (path: string, params?: object) =>
  kel_get<Reply>(path, params, AppConfig.online_url).catch((): Reply => ({}))

async function askGuide(fr: string) {
  const [recommended, addfrbook_upload_data] = await Promise.all([
    ask('/contact/recommend/v5/get_search_rec_guide_v2', { fr }),
    ask('/contact/v5/get_addrbook_friend_status'),
  ])
  return { entries: recommended.data, addfrbook_upload_data }
}

/** What the member may search for, and whether the address book is known. It is asked once for the whole page. */
export function useSearchRecGuide({ fr = '0_friend' } = {}) {
  const { data, mutate } = useSWR(['search_rec_guide', fr], () => askGuide(fr))
  const isLoaded = data !== undefined
  return {
    entries: data?.entries,
    addfrbook_upload_data: data?.addfrbook_upload_data,
    init: isLoaded,
    show: isLoaded,
    loadData: () => mutate(),
  }
}

/** Asks for the texts of the search bar before that is drawn. */
export function useSearchGuide() {
  useSearchRecGuide()
}
