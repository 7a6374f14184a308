/*
 * Shows the people found for a word in pages, under a bar of filters and a row of tags. Word and
 * filter together are what the paged list is asked with, and both bar and tags change that one
 * filter. What the answer says beside its people flows back into tags, bar, footer and banner.
 * Purchases and unlocks come in as broadcasts: the first refreshes the list, the second is passed
 * on to the unlocks built upon it.
 */
import { omit } from 'es-toolkit'
import { useMemo, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { MemberBenefitBanner } from '@/page/member/MemberBenefitBanner'
import { notifyProfileUnlocked, PROFILE_UNLOCK_SOURCES, profileUnlocked } from '@/page/member/notifyProfileUnlocked'
import { useMemberState } from '@/page/member/useMemberState'
import { VisitConsumePopupTrigger } from '@/page/member/VisitConsumePopupTrigger'
import { fetchContactSearchPage } from '@/page/search/people/fetchContactSearchPage'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import { ContactFilterBar } from '@/page/search/people/filter/ContactFilterBar'
import { NobodyFound } from '@/page/search/people/NobodyFound'
import { PersonResult } from '@/page/search/people/PersonResult'
import { followPeople, keyOfRow, type PeopleRow } from '@/page/search/people/peopleRows'
import { type PeopleUnlocks, unlocksIn } from '@/page/search/people/peopleUnlocks'
import { SearchGuide } from '@/page/search/people/SearchGuide'
import { SearchTags } from '@/page/search/people/SearchTags'
import { useSaid } from '@/page/search/people/useSaid'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

/**
 * The page's route can name another table of tabs, which goes on to the filter bar.
 */
const route = record({ filter_table: text })

/** The people whom a word finds: a list in pages. */
export default function SearchListContact({ searchValue }: ResultViewProps) {
  const keyword = useSearchWord(searchValue)
  // Without a word `People` is not mounted, so nothing is asked, and a filter chosen before is
  // forgotten.
  return keyword ? <People keyword={keyword} /> : null
}

const { Results } = makeParts(() => ({ Results: view({ flex: 1 }) }))

/**
 * One constant object, so that an unfiltered list gets the same reference at each render.
 */
const noFilter: ContactFilter = {}

/** The server needs a moment until it knows of a purchase. */
const afterPurchase = 500

/**
 * This only tells of the unlock. The row changes when the broadcast comes back to `People`, on the
 * same way as for an unlock made elsewhere, so it must not be changed here as well.
 */
const tellUnlocked: PeopleUnlocks['onProfileUnlock'] = ({ id } = {}, trackable_token) =>
  notifyProfileUnlocked({ id, source: PROFILE_UNLOCK_SOURCES.SEARCH_LIST_CONTACT, trackable_token })

function People({ keyword }: { keyword: string }) {
  const { filter_table } = useRoute(route)
  const isMember = useMemberState().mem_st === 1
  // The filter is stored with the word it was chosen for. When 产品 gives way to 运营, the stored word
  // no longer matches and `noFilter` holds from that very render on, so no request pairs the new
  // word with old filters. Should 产品 return before another choice is made, its filter holds again.
  const [narrowed, narrow] = useState({ keyword, filter: noFilter })
  // Another word begins without filters.
  const filter = narrowed.keyword === keyword ? narrowed.filter : noFilter
  // Replaces the whole filter and ties it to the present word; a caller that changes one key has
  // to spread the others in.
  const change = (filter: ContactFilter) => narrow({ keyword, filter })
  // 不限 stands there as 0.
  const isNarrowed = Object.values(filter).some(Boolean)

  const people = usePagedList({ fetcher: fetchContactSearchPage, filter: { keyword, filter }, follow: followPeople })
  const { refresh, findAndUpdate, extra } = people
  // Tags, banner and guide stay away until there is something here.
  const said = useSaid(keyword, extra)
  useBroadcast(membershipBought, () => setTimeout(refresh, afterPurchase))

  // Depends on `findAndUpdate` alone, because a new object here would also make a new
  // `renderPerson`.
  const unlocks = useMemo(() => unlocksIn(findAndUpdate), [findAndUpdate])
  // This list is one of those that are told.
  useBroadcast(profileUnlocked, ({ id, trackable_token }) => unlocks.onProfileUnlock({ id }, trackable_token))

  const sid = extra?.sid
  // Kept between renders so that the list gets the same function until one of these values
  // changes. Whatever a row reads from `People` must stand among the dependencies; `tellUnlocked`
  // is a constant and need not.
  const renderPerson = useMemo(
    () =>
      ({ item, index }: { item: PeopleRow; index: number }) => (
        <PersonResult
          item={item}
          index={index}
          sid={sid}
          word={keyword}
          onHighTalentUnlock={unlocks.onHighTalentUnlock}
          onProfileUnlock={tellUnlocked}
        />
      ),
    [sid, keyword, unlocks],
  )
  // Bar and tags stay when nobody is found, so the filter can still be changed. `onWiden` is given
  // only if there is something to drop: a filter whose only value is 0 counts as not narrowed.
  // Taking a tag back omits its key instead of leaving it undefined.
  return (
    <>
      <ContactFilterBar
        filter={filter}
        onChange={change}
        isMember={isMember}
        table={filter_table}
        keyword={keyword}
        searcher={said?.searcher}
      />
      {said && said.search_tags.length > 0 ? (
        <SearchTags
          tags={said.search_tags}
          chosen={filter.search_tag}
          onChange={tag => change(tag ? { ...filter, search_tag: tag } : omit(filter, ['search_tag']))}
        />
      ) : null}
      <Results>
        <ExposureContainer exposureMode="scrollView" module="talent_list">
          {people.status === 'empty' ? (
            <NobodyFound sid={sid} onWiden={isNarrowed ? () => change(noFilter) : undefined} />
          ) : (
            <PagedFlatList
              pages={people}
              keyExtractor={keyOfRow}
              renderItem={renderPerson}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="on-drag"
              footerText={extra?.finishedText}
            />
          )}
        </ExposureContainer>
        {said ? <MemberBenefitBanner totalContacts={said.total} /> : null}
      </Results>
      {/* Once the people are there: the phone asks for few things at a time. */}
      {said ? (
        <>
          <VisitConsumePopupTrigger />
          <SearchGuide />
        </>
      ) : null}
    </>
  )
}
