/*
 * Shows a paged list of a company's people, mixed with custom cards, for a word and a filter.
 * Unlocks made in a row and unlocks broadcast from elsewhere go through the same functions, which
 * change the loaded rows by way of `findAndUpdate`.
 */
import { useMemo } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { profileUnlocked } from '@/page/member/notifyProfileUnlocked'
import { fetchEmployeePage } from '@/page/search/page/fetchEmployeePage'
import { CustomCard } from '@/page/search/people/CustomCard'
import { EmployeeResult } from '@/page/search/people/EmployeeResult'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import { NobodyFound } from '@/page/search/people/NobodyFound'
import { followPeople, isCustomCard, keyOfRow, type PeopleRow } from '@/page/search/people/peopleRows'
import { unlocksIn } from '@/page/search/people/peopleUnlocks'

interface Props {
  word: string
  filter: ContactFilter
  company?: string
  business?: string
}

/** The people of a company whom a word finds, or all of them. */
export function EmployeeList({ word, filter, company, business }: Props) {
  const people = usePagedList({ fetcher: fetchEmployeePage, filter: { word, filter }, follow: followPeople })
  const { findAndUpdate } = people
  // Depends on `findAndUpdate` alone and not on `people`, so the unlock functions, and with them
  // `renderPerson`, can stay the same while pages are added.
  const unlocks = useMemo(() => unlocksIn(findAndUpdate), [findAndUpdate])
  useBroadcast(profileUnlocked, ({ id, trackable_token }) => unlocks.onProfileUnlock({ id }, trackable_token))

  // A new function makes the list draw its rows again, so it changes only with the values that the
  // rows use. A value newly read inside must join the list of dependencies, or rows keep the old
  // one.
  const renderPerson = useMemo(
    () =>
      ({ item, index }: { item: PeopleRow; index: number }) =>
        isCustomCard(item) ? (
          <CustomCard card={item} index={index} />
        ) : (
          <EmployeeResult {...unlocks} item={item} index={index} word={word} company={company} business={business} />
        ),
    [word, company, business, unlocks],
  )
  // Only the status "empty" replaces the list; in any other status PagedFlatList is given the
  // pages to show.
  return (
    <ExposureContainer exposureMode="scrollView">
      {people.status === 'empty' ? (
        <NobodyFound />
      ) : (
        <PagedFlatList
          pages={people}
          keyExtractor={keyOfRow}
          renderItem={renderPerson}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          footerText="没有更多员工了"
        />
      )}
    </ExposureContainer>
  )
}
