import { type RefObject, useRef } from 'react'
import type { FlatList } from 'react-native'
import type { ContentConfig } from '@/core/config/getContentConfig'
import { companyReviewed } from '@/core/events/companyReviewed'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useAppState } from '@/core/page/useAppState'
import type { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import { offerPush } from '@/page/post/actions/offerPush'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Options {
  store: MainFeedListStore
  scrollViewRef: RefObject<FlatList<FeedItem> | null>
  contentConfig: Promise<ContentConfig>
}

/**
 * Shows what the member writes, from the queue to the list. Answers what to do when the page is in front again: what went
 * online behind another page is to be seen then.
 */
export function useOwnPosts({ store, scrollViewRef, contentConfig }: Options) {
  const state = useRef({ isInFront: true, shouldScrollToTop: false }).current
  useAppState({
    onAppStateChange(appState) {
      state.isInFront = appState === 'running'
    },
  })
  const noteSuccess = () => {
    if (!state.isInFront) state.shouldScrollToTop = true
  }
  useBroadcast(companyReviewed, noteSuccess)
  usePublishQueue({
    store,
    scrollViewRef,
    onSuccess() {
      noteSuccess()
      store.keepOwnPost()
      contentConfig.then(config => config.content_show_push_dialog && offerPush('content_after_publish'))
    },
  })
  return () => {
    if (!state.shouldScrollToTop) return
    state.shouldScrollToTop = false
    setTimeout(() => scrollViewRef.current?.scrollToOffset({ offset: 0, animated: true }), 100)
  }
}
