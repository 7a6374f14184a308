import { useRef, useState } from 'react'
import type { FlatList, LayoutChangeEvent } from 'react-native'
import type { NetworkRecommendTabKey } from '@/page/network/networkTabs'

/** Where the tabs of recommended people stand on their page: a chosen one comes under the bar above it. */
export function useTabPlace(choose: (tab: NetworkRecommendTabKey) => void) {
  const page = useRef<FlatList<string>>(null)
  const [height, setHeight] = useState(0)
  const blocksHeight = useRef(0)
  return {
    page,
    height,
    keepHeight: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    keepBlocksHeight({ nativeEvent }: LayoutChangeEvent) {
      blocksHeight.current = nativeEvent.layout.height
    },
    openTab(tab: NetworkRecommendTabKey) {
      // Its rows come first, or the list may be too short.
      setTimeout(() => page.current?.scrollToOffset({ offset: blocksHeight.current }), 60)
      choose(tab)
    },
  }
}
