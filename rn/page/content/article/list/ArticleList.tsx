/*
 * Loads articles page by page, takes out those the member has removed and draws the rest as
 * article rows or, for the entry that marks the last reading, as a refresh row. The close button
 * of a row only hands the article to `FeedUnwill`; the row leaves the list when a `feedUnwilled`
 * or `feedDeleted` broadcast brings its id.
 */
import { useMemo, useRef, useState } from 'react'
import type { FlatList, ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { ArticleFeedItem } from '@/page/content/article/list/ArticleFeedItem'
import { type ArticlesOf, followArticles, getArticles } from '@/page/content/article/list/getArticles'
import { type HeadlineFeedItem, isLastSeen } from '@/page/content/article/list/HeadlineFeedItem'
import { ListRecentlyItem } from '@/page/content/article/list/ListRecentlyItem'
import { feedDeleted, feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { FeedUnwill } from '@/page/post/FeedUnwill'

/**
 * The entry for the last reading has no `fid` and gets a fixed key, so a list can hold one such
 * entry.
 */
const keyOf = ({ fid }: HeadlineFeedItem) => String(fid ?? 'last seen')
const notWanted = { text: '不感兴趣' }

/** Articles and columns, page by page. */
export function ArticleList({ whose, emptyText }: { whose: ArticlesOf; emptyText: string }) {
  const pages = usePagedList({ fetcher: getArticles, filter: whose, follow: followArticles })
  // Kept as strings, in the form `keyOf` gives, so that 5 and "5" mean the same article.
  // Refreshing does not empty it.
  const [gone, setGone] = useState<readonly string[]>([])
  const list = useRef<FlatList<HeadlineFeedItem>>(null)
  // Kept apart from the pages: a late one may bring them again.
  const drop = ({ fid }: { fid?: number | string }) => setGone(known => [...known, String(fid)])
  useBroadcast(feedDeleted, drop)
  useBroadcast(feedUnwilled, drop)
  // Rows are numbered after this filter, so the `pos` they report counts only what is shown.
  const shown = useMemo(() => pages.list.filter(item => !gone.includes(keyOf(item))), [pages.list, gone])

  const { refresh } = pages
  // Stays the same function until `refresh` changes, so a removed article or a new page does not
  // by itself give the list another renderer. The list's ref is read at the tap and needs no place
  // among the dependencies.
  const renderRow = useMemo(() => {
    const goTopAndRefresh = () => {
      list.current?.scrollToOffset({ offset: 0 })
      refresh()
    }
    return ({ item, index }: ListRenderItemInfo<HeadlineFeedItem>) => {
      const { fid } = item
      if (isLastSeen(item)) return <ListRecentlyItem feed={item} pos={index} goTopAndRefresh={goTopAndRefresh} />
      // Without an id there is nothing to turn down, so the row gets no handler and shows no close
      // button.
      const drop = fid === undefined ? undefined : () => FeedUnwill.clickUnwillItem({ fid, unwill: notWanted })
      return <ArticleFeedItem feed={item} pos={index} showFeedback={drop} />
    }
  }, [refresh])
  return (
    <ExposureContainer exposureMode="scrollView">
      <PagedFlatList
        listRef={list}
        pages={{ ...pages, list: shown }}
        keyExtractor={keyOf}
        renderItem={renderRow}
        emptyText={emptyText}
      />
    </ExposureContainer>
  )
}
