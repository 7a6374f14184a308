import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { SearchPersonCard } from '@/page/network/card/SearchPersonCard'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { useSearch } from '@/page/search/useSearch'

export interface PersonResultProps {
  item: ContactCardData
  index: number
  sid?: string
  word: string
  /** Go into the records. */
  extra?: object
}

/** Somebody who was found. */
export function PersonResult({ item, index, sid, word, extra }: PersonResultProps) {
  const search = useSearch()
  const asked = { sid, itemid: item.id, query_word: word, position: index, type: 'contact' }
  return (
    <ExposureTracker once object="big_search_result" extra={{ ...asked, ...extra }}>
      <SearchPersonCard
        item={item}
        index={index}
        sid={sid}
        searchText={word}
        searchFr="webview#/search/contacts"
        onChangeKeyword={search}
      />
    </ExposureTracker>
  )
}
