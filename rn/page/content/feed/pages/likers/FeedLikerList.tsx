/*
 * Lists those who like one post, page by page. The route gives the post, `usePagedList` asks
 * `fetcher` for its pages, and each liker is drawn as a card inside a context provider of its own.
 */
import { useEffect } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ContactCardContextProvider } from '@/page/content/feed/pages/likers/ContactCardContext'
import { type FeedLiker, getListApi } from '@/page/content/feed/pages/likers/getListApi'
import { LikerCard } from '@/page/content/feed/pages/likers/LikerCard'
import { usePing } from '@/page/content/feed/pages/likers/usePing'

const route = record({ fid: text, id: text })

/**
 * The second value is the page to ask for next: a fetch of page 1 answers with 2.
 */
const fetcher = async (page: number, fid: string | undefined) => [await getListApi({ fid, page }), page + 1] as const

const keyOf = ({ id }: FeedLiker) => String(id)
const renderLiker = ({ item }: { item: FeedLiker }) => (
  <ContactCardContextProvider {...item}>
    <LikerCard />
  </ContactCardContextProvider>
)

/** Everybody who likes a post. */
export default function FeedLikerList() {
  // `fid` wins when the route has both; `id` stands in only when `fid` is undefined.
  const { id, fid = id } = useRoute(route)
  const likers = usePagedList({ fetcher, filter: fid })
  const { pingDetailShow } = usePing()
  // `usePing` returns the same functions at each render, so a redraw does not record the showing
  // again.
  useEffect(() => pingDetailShow(), [pingDetailShow])

  return (
    <Page pageTitle="赞过的人">
      <ExposureContainer exposureMode="scrollView">
        <PagedFlatList pages={likers} keyExtractor={keyOf} renderItem={renderLiker} emptyText="还没有人赞过" />
      </ExposureContainer>
    </Page>
  )
}
