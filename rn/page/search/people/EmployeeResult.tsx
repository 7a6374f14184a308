/*
 * Draws somebody found in a company as a person card, inside a tracker that records the result
 * under the key of its row. The word goes to the card twice, as `searchText` and as `searchValue`.
 * Props that the signature does not name are collected in `unlocks` and passed on untouched.
 */
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { SearchPersonCard } from '@/page/network/card/SearchPersonCard'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { keyOfRow } from '@/page/search/people/peopleRows'
import type { PeopleUnlocks } from '@/page/search/people/peopleUnlocks'

interface Props extends Partial<PeopleUnlocks> {
  item: ContactCardData
  index: number
  word: string
  /** Whose people are searched. */
  company?: string
  /** The part of the company, for the records. */
  business?: string
}

/**
 * Picks the search id out of `listData`. Where no record can be read from it, the card gets an
 * undefined `sid`.
 */
const search = record({ search_id: text })

/** Somebody who was found among the people of a company. */
export function EmployeeResult({ item, index, word, company, business, ...unlocks }: Props) {
  // Some names change for the records: the person's `id` becomes `itemid` and `business` becomes
  // `unit`.
  const asked = { type: 'contact', position: index, company, itemid: item.id, unit: business }
  return (
    <ExposureTracker event="search_result_list.big_search_result" exposureKey={keyOfRow(item)} extra={asked}>
      <SearchPersonCard
        {...unlocks}
        useNewPing
        hideSeparator
        item={item}
        index={index}
        sid={search(item.listData)?.search_id}
        searchText={word}
        searchValue={word}
        searchFr="webview#/search/contacts"
      />
    </ExposureTracker>
  )
}
