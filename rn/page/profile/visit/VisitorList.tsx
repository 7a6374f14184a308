/*
 * Shows the paged visitors of one store and keeps them in step with what happens elsewhere. The
 * store itself is the context value, so rows and card hooks reach its documents, unlocks and
 * update methods without props. Each row wraps its card in a second context, which holds the
 * record and its place. Changes go into the store, and the observers draw again from there.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, useEffect } from 'react'
import type { ViewStyle } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useBroadcast } from '@/core/events/useBroadcast'
import { addFriendRequestSent } from '@/page/network/friendBroadcasts'
import { useVisitHistoryBroadcast } from '@/page/profile/visit/useVisitHistoryBroadcast'
import type { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'
import { VisitorCard } from '@/page/profile/visit/VisitorCard'
import { VisitorContextProvider } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext, VisitorListContext } from '@/page/profile/visit/VisitorListContext'
import type { VisitRecord } from '@/page/profile/visit/VisitRecord'
import { isPerson } from '@/page/record/person/ContactCardData'

interface RowProps {
  card: VisitRecord
  index: number
}

const VisitorRow = observer(function VisitorRow({ card, index }: RowProps) {
  // The numbering of the list starts at 1 for the first tab and the tab index at 0, so 1 gives 0
  // and 2 gives 1, while 0 means no tab and gives undefined.
  const { list, blocks, mycard } = useVisitorListContext()
  const { FrVisitHistory, from } = list
  return (
    <VisitorContextProvider
      card={card}
      index={index}
      cardIndex={index}
      position={index}
      switchTabIndex={FrVisitHistory > 0 ? FrVisitHistory - 1 : undefined}
      FrVisitHistory={FrVisitHistory}
      from={from}
      mycard={mycard}
      isRecruitMem={blocks.is_recruit_mem && blocks.can_direct_chat}
    >
      <VisitorCard />
    </VisitorContextProvider>
  )
})

const keyOf = ({ id }: VisitRecord) => String(id)
const renderVisitor = ({ item, index }: { item: VisitRecord; index: number }) => (
  <VisitorRow card={item} index={index} />
)

interface Props {
  store: VisitHistoryStore
  header?: ReactElement
  /** Stands in the place of the visitors, while the list goes on to hear what changes. */
  cover?: ReactElement
  emptyText: string
  /** Of what scrolls. */
  style?: ViewStyle
}

/** The visitors of one list. Whoever shows it asks for its first page. */
export const VisitorList = observer(function VisitorList({ store, header, cover, emptyText, style }: Props) {
  const { docs, pages, updateDoc } = store
  // The effect returns close without calling it, so React runs it as the cleanup, on unmount or
  // when another pages object comes.
  useEffect(() => pages.close, [pages])
  // Before the first page has arrived there is nothing to renew, so a refresh is passed over until
  // init is set.
  useVisitHistoryBroadcast({ docs, refresh: () => store.init && pages.refresh(), updateDoc })
  // A request sent from another page marks the matching visitor here, so the card stops offering
  // to add this person. Without a match nothing changes.
  useBroadcast(addFriendRequestSent, asked => {
    const doc = docs.find(({ card }) => isPerson(card, asked))
    if (doc) updateDoc(doc.id, { frMeWantHe: true })
  })
  // This return must stay below the hooks: they keep the subscriptions alive under the cover, and
  // their number may not change between renders.
  if (cover) return cover
  return (
    <VisitorListContext value={store}>
      <PagedFlatList
        pages={pages.of(docs)}
        keyExtractor={keyOf}
        renderItem={renderVisitor}
        ListHeaderComponent={header}
        emptyText={emptyText}
        contentContainerStyle={style}
      />
    </VisitorListContext>
  )
})
