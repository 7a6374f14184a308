/*
 * Lists the suggestions of a store and decides what a tap does: one with a deeplink opens it, one
 * without searches for its text. Taps and rows that come into view are reported to the store,
 * which records them. Searching and remembering are left to the caller's callbacks.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, useCallback } from 'react'
import type { ViewToken } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { Suggestion } from '@/page/search/request/homeRecords'
import type { SuggestionStore } from '@/page/search/suggest/SuggestionStore'
import { SugRow } from '@/page/search/suggest/SugRow'

interface Props {
  store: SuggestionStore
  onSearch: (word: string) => void
  /** Of a suggestion that leads elsewhere: its word enters the history all the same. */
  onOpen: (word: string) => void
  header?: ReactElement | null
  footer?: ReactElement | null
}

const { List } = makeParts(tokens => ({
  List: part(KTFlatList<Suggestion>, { flex: 1, backgroundColor: tokens['bg-card'] }),
}))

/**
 * The index keeps the keys apart where two suggestions share an id.
 */
const keyOf = ({ id }: Suggestion, index: number) => `${id}_${index}`

/** The suggestions of a store, as any list of them shows them. */
export const SuggestionRows = observer(function SuggestionRows({ store, onSearch, onOpen, header, footer }: Props) {
  const page = usePageContext()
  // drawRow is made once, so press has to reach the current store and callbacks by itself.
  const press = useEffectEvent((item: Suggestion, index: number) => {
    // Comes before the checks, so a tap is recorded even if the suggestion has neither deeplink
    // nor text and leads nowhere.
    store.tell('click', item, index)
    const { deeplink, text } = item
    if (!deeplink) return text && onSearch(text)
    if (text) onOpen(text)
    openSchemaThrottle(page, deeplink)
  })
  // Stays the same function between renders, so the memoized rows are not drawn again when just
  // the header or footer changes.
  const drawRow = useCallback(
    ({ item, index }: { item: Suggestion; index: number }) => <SugRow item={item} index={index} onPress={press} />,
    [],
  )
  return (
    <List
      data={store.get_suggestions}
      keyExtractor={keyOf}
      renderItem={drawRow}
      onViewableItemsChanged={({ viewableItems }: { viewableItems: ViewToken<Suggestion>[] }) =>
        store.show(viewableItems)
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListHeaderComponent={header}
      ListFooterComponent={footer}
    />
  )
})
