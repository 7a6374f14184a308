import type { FeedItem } from '@/page/record/feed/FeedItem'

export interface ScrollableList {
  scrollToOffset: (place: { offset: number; animated?: boolean }) => void
}

export interface AddedPosts {
  feeds?: readonly FeedItem[]
  /** The list that shows them, or the reference to it: it goes to its top. */
  scrollViewRef?: ScrollableList | { current: ScrollableList | null } | null
}

export function showTop(scrollViewRef: AddedPosts['scrollViewRef']) {
  const list = scrollViewRef && 'current' in scrollViewRef ? scrollViewRef.current : scrollViewRef
  list?.scrollToOffset({ offset: 0, animated: true })
}
