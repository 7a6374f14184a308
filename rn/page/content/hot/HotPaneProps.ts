import type { Ref } from 'react'
import type { FlatList } from 'react-native'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'

/** What the page gives the pane of a tab. */
export interface HotPaneProps {
  rootStore: HotRankStore
  /** Goes on to the next tab. */
  onFooterPress: () => void
  /** Of the pane's list, for scrolling. */
  listRef?: Ref<FlatList>
}
