/*
 * Draws leads as cards in a paged list, passing to each card its place in the list and what it
 * needs from the search.
 */
import { type ComponentProps, useCallback } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import type { PagedListState } from '@/core/list/usePagedList'
import type { MyCard } from '@/core/member/MyCard'
import MemberSaleFCContactCard from '@/page/network/sale/lead/MemberSaleFCContactCard'
import type { LeadRow } from '@/page/network/sale/search/leadLists'
import { keyOfContact } from '@/page/record/person/ContactCardData'

/**
 * Without the props that are set below, so a caller cannot pass them.
 */
type List = Omit<ComponentProps<typeof PagedFlatList<LeadRow>>, 'renderItem' | 'keyExtractor' | 'extraData'>

interface Props extends List {
  contacts: readonly LeadRow[]
  pages: PagedListState<LeadRow>
  my_card?: Partial<MyCard>
  highlight_words?: readonly string[]
  from?: string
  /** Of the search. */
  sid?: string
}

const keyOf = ({ data }: LeadRow) => keyOfContact(data)
const leastHeight = () => 96

export function MemberSaleContactList({ contacts, pages, my_card, highlight_words, from, sid, ...list }: Props) {
  // Stays the same function until one of the four values changes, which spares the list a new
  // renderer on each render.
  const renderLead = useCallback(
    ({ item, index }: { item: LeadRow; index: number }) => (
      <MemberSaleFCContactCard
        contact={item.data}
        my_card={my_card}
        highlight_words={highlight_words}
        from={from}
        position={index}
        sid={sid}
      />
    ),
    [my_card, highlight_words, from, sid],
  )
  // Paging state comes from `pages` but the rows from `contacts`, so a caller can show other rows
  // than were loaded.
  return (
    <PagedFlatList
      {...list}
      pages={{ ...pages, list: contacts }}
      keyExtractor={keyOf}
      renderItem={renderLead}
      leastHeight={leastHeight}
    />
  )
}
