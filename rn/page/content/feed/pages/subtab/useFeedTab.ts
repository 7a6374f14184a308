import { useEffect, useRef } from 'react'
import type { FlatList } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import type { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { type ReturnReason, useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { changePublishSchema } from '@/page/content/publish/entrance/changePublishSchema'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Options {
  store: Pick<FeedListBase, 'listen' | 'actionToImgPreviewChange'> & { template_id?: number | string }
  /** Names the list in records, and for the publish page. */
  tabName: string
  /** Loads the list anew. Unless the host did so already, it is told that a refresh begins. */
  refresh: (tellStart: boolean, reason: ReturnReason) => unknown
  /** False: the page lies above the tabs, and nobody but the member refreshes it. */
  isInTab?: boolean
}

/**
 * A feed in a tab of the host: it goes to its top when it is refreshed, and the host's publish button writes for it while
 * it is in front. Answers the reference to the list, and how to set the button once the list has come.
 */
export function useFeedTab<Row = FeedItem>({ store, tabName, refresh, isInTab = true }: Options) {
  const { react_id } = usePageContext()
  const scrollViewRef = useRef<FlatList<Row>>(null)
  const isInFront = useRef(true)
  useEffect(() => {
    isInFront.current = true
    return () => {
      isInFront.current = false
    }
  }, [])

  const setEntrance = (template_id = store.template_id) => {
    // A page that is covered by now sets it when it returns, and one that is closed has nobody to write for it.
    if (isInFront.current) changePublishSchema({ react_id, template_id, fr: tabName })
  }
  const comeBack = () => {
    isInFront.current = true
    setEntrance()
  }
  const leave = () => {
    isInFront.current = false
    changePublishSchema({ template_id: 0 })
  }

  useFeedListPage({
    store,
    tabName,
    async onRefresh(reason) {
      if (!isInTab) return
      scrollViewRef.current?.scrollToOffset({ offset: 0, animated: true })
      const refreshed = refresh(reason !== 'user_refresh', reason)
      if (reason !== 'user_refresh') comeBack()
      // The first load may have given way to it.
      if (await refreshed) setEntrance()
    },
    ...(isInTab && { onReturn: comeBack, onLeave: leave }),
  })
  return { scrollViewRef, setEntrance }
}
