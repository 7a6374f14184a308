/*
 * Gathers what a card with a store needs before it draws: context, item, post, actions and the
 * reference to its video. The item is read through useCardItem, so the caller is drawn again for
 * its changes but not for likes.
 */
import { useImperativeHandle, useMemo, useRef } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { storeActions } from '@/page/content/feed/cards/frame/storeActions'
import type { StorePostProps } from '@/page/content/feed/cards/post/StorePostFrame'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'

/** What the cards of posts with a store begin with, for an observer. */
export function useStorePost({ ref, dataStore, idx }: Pick<StorePostProps, 'ref' | 'dataStore' | 'idx'>) {
  const context = usePageContext()
  const feed = useCardItem(dataStore.data)
  const videoRef = useRef<InlineVideoHandle>(null)
  // The reference is read when getVideoRef is called, so the handle can be made once and still
  // finds a video mounted later.
  useImperativeHandle(ref, () => ({ getVideoRef: () => videoRef.current }), [])
  const actions = useMemo(() => storeActions({ context, dataStore, idx }), [context, dataStore, idx])
  return { context, feed, post: dataStore.styleData, actions, videoRef }
}
