/*
 * Draws one entry of the browse history as a feed card and, while the store is in edit mode, lays
 * a checkbox over it. The key from `historyKey` ties the row to the selection: the store is asked
 * with it whether the entry is chosen, and gets it back on a tap.
 */
import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { FeedCell, type FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import type { BrowseHistoryStore } from '@/page/content/feed/pages/history/BrowseHistoryStore'
import { historyKey } from '@/page/content/feed/pages/history/historyRequests'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  ref?: Ref<FeedCellHandle>
  store: BrowseHistoryStore
  entry: FeedItem
  index: number
  extraFeedInfo?: ExtraFeedInfo
}

/** The mark stands beside the card, which moves aside as it is: its pictures keep their size. */
const aside = 36

/**
 * In edit mode the card takes no touches and `Choice` covers the whole row, so a tap anywhere
 * chooses the entry instead of opening the post. `Row` clips what the shift of 36 pushes past its
 * right edge.
 */
const { Row, Card, Choice } = makeParts(tokens => ({
  Row: view({ overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Card: view({}, { moved: { transform: [{ translateX: aside }], pointerEvents: 'none' } }),
  Choice: touchable({ ...StyleSheet.absoluteFill, justifyContent: 'center', paddingLeft: 12 }),
}))

/** A post that the member has read. While the history is edited, a tap chooses it. */
export const HistoryRow = observer(function HistoryRow({ ref, store, entry, index, extraFeedInfo }: Props) {
  const { editMode } = store
  // With `style1` the key says `src_type` 2, without it 1, so two entries that share the id 7
  // remain two separate choices.
  const key = historyKey(entry)
  const isSelected = editMode && store.isItemSelected(key)
  return (
    <Row>
      <Card moved={editMode}>
        <FeedCell
          ref={ref}
          feedData={entry}
          index={index}
          feedCardMap={MainFeedCardMap}
          extraFeedInfo={extraFeedInfo}
        />
      </Card>
      {editMode ? (
        <Choice
          accessibilityRole="checkbox"
          accessibilityLabel="选择这条记录"
          aria-checked={isSelected}
          activeOpacity={1}
          onPress={() => store.toggleItemSelect(key)}
        >
          <CheckMark checked={isSelected} />
        </Choice>
      ) : null}
    </Row>
  )
})
