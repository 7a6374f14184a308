import { useMemo } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { followContacts } from '@/page/network/followContacts'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'
import { fetchContactSearchPage } from '@/page/search/people/fetchContactSearchPage'
import { PersonResult } from '@/page/search/people/PersonResult'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

/** The people whom a word finds: a list in pages. */
export default function SearchListContact({ searchValue }: ResultViewProps) {
  const keyword = useSearchWord(searchValue)
  return keyword ? <People keyword={keyword} /> : null
}

function People({ keyword }: { keyword: string }) {
  const people = usePagedList({ fetcher: fetchContactSearchPage, filter: { keyword }, follow: followContacts })
  const sid = people.extra?.sid
  const renderPerson = useMemo(
    () =>
      ({ item, index }: { item: ContactCardData; index: number }) => (
        <PersonResult item={item} index={index} sid={sid} word={keyword} />
      ),
    [sid, keyword],
  )
  return (
    <ExposureContainer exposureMode="scrollView">
      <PagedFlatList
        pages={people}
        keyExtractor={keyOfContact}
        renderItem={renderPerson}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        emptyText="没有找到相关的人"
      />
    </ExposureContainer>
  )
}
