/*
 * Gives a list a handler for its viewable rows, which sends the records of a row at its first
 * sighting and remembers its key, so scrolling back sends nothing again.
 */
import { useState } from 'react'
import type { ViewToken } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { logSchema } from '@/core/tracking/pingUrls'
import { entryKey } from '@/page/content/feed/list/ListEntry'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'

interface Pinged {
  config?: { show_pings?: string | readonly string[] }
  ping?: { show?: string }
  super_exposure_info?: { is_super_exposure?: boolean; show_ping?: string }
}

/** Fires the records that the server gives with a row, when that is first seen. Real-name posts have their own. */
export function useShowPings() {
  const page = usePageContext()
  // One set for the life of the component, changed in place because nothing is drawn from it.
  const [told] = useState(() => new Set<string>())
  return ({ viewableItems }: { viewableItems: readonly ViewToken<SearchResultEntry>[] }) => {
    for (const { item } of viewableItems) {
      const key = entryKey(item)
      if (item.data.comp_card_type === 'feed' || told.has(key)) continue
      // Marked before anything is sent, so a request that fails is not repeated.
      told.add(key)
      const { config, ping, super_exposure_info: paid } = item.data as Pinged
      // `ping.show` counts only when `show_pings` is missing; an empty list still wins.
      logSchema(page.react_id, config?.show_pings ?? ping?.show)
      if (paid?.is_super_exposure && paid.show_ping) kel_get(paid.show_ping).catch(() => {})
    }
  }
}
