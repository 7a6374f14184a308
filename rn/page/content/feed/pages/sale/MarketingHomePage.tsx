/*
 * Shows a marketing home from two sources: the record of the home itself and a store of its posts.
 * RecordLoader hands the loaded record to Home, which keeps the follow status, shares it with the
 * card through MarketingContext, and puts the same head above either the posts or a loader. The
 * route's ids go into both the record request and the store.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { unreadableText } from '@/core/request/RequestError'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'
import { MarketFeedStore } from '@/page/content/feed/pages/sale/MarketFeedStore'
import { MarketingContext, marketInfo } from '@/page/content/feed/pages/sale/MarketingContext'
import { MarketingHomeBaseCard } from '@/page/content/feed/pages/sale/MarketingHomeBaseCard'
import { getMarketingHomeInfo, onFollowMarket } from '@/page/content/feed/pages/sale/marketRequests'

const route = record({ uid: text, market_id: text })
const info = record({ baseInfo: marketInfo, follow_status: number }, 'baseInfo')
const followReply = record({ ret: number, error_msg: text })

async function fetchHome(market: { uid?: string; market_id?: string }) {
  // info gives nothing for a reply it cannot read; throwing makes that a failed load instead of a
  // home without data.
  const home = info(await getMarketingHomeInfo(market))
  if (!home) throw new Error(unreadableText)
  return home
}

const { Cover, Room } = makeParts(() => ({
  Cover: part(AngleGradient, { height: 120 }),
  Room: view({ paddingBottom: 12 }),
}))

const sky = ['#1B3A8C', '#4E7BEF']
const onPage = { backgroundColor: 'transparent' }

/** Where a sales member presents what he sells. */
export default function MarketingHomePage() {
  const { uid, market_id } = useRoute(route)
  const market = { uid, market_id }
  const home = useRecord({ fetcher: fetchHome, filter: market })
  // The initialiser runs once, so the store keeps the ids of the first render and its posts
  // survive later ones.
  const [store] = useState(() => new MarketFeedStore(uid, market_id))
  useEffect(() => {
    store.onPrepareData()
    store.initDataIfNeed()
    return store.listen()
  }, [store])
  return (
    <Page pageTitle="营销主页">
      <RecordLoader record={home}>{data => <Home {...data} market={market} store={store} />}</RecordLoader>
    </Page>
  )
}

interface Props extends Shaped<typeof info> {
  market: Parameters<typeof fetchHome>[0]
  store: MarketFeedStore
}

const Home = observer(function Home({ baseInfo, follow_status, market, store }: Props) {
  // The loaded status only seeds this state; a later follow_status prop does not overwrite it. It
  // lives here because the head is mounted anew when it moves from above the loader into the list,
  // and a state inside the card would be lost.
  const [followSatus, setFollowed] = useState(follow_status ?? 0)
  const { send: updateConcernStatus } = useSending(async () => {
    // Asks for the opposite state, so 0 sends 1. The status changes only after ret 1; an
    // unreadable reply becomes an empty object, has no ret and ends in the toast.
    const is_follow = followSatus ? 0 : 1
    const { ret, error_msg } = followReply(await onFollowMarket({ ...market, is_follow })) ?? {}
    if (ret === 1) setFollowed(is_follow)
    else toast(error_msg || '操作失败')
  })
  // Home renders again with the store; a fresh object each time would make the card render too.
  const context = useMemo(
    () => ({ baseInfo, followSatus, updateConcernStatus }),
    [baseInfo, followSatus, updateConcernStatus],
  )
  const head = (
    <Room>
      <Cover degree={135} colors={sky} />
      <MarketingHomeBaseCard />
    </Room>
  )
  const { loading_status, loading_error_msg } = store
  return (
    <MarketingContext value={context}>
      {store.mergedFeeds.length > 0 ? (
        <StoreFeedList dataStore={store} ListHeaderComponent={head} style={onPage} showEmptyMore />
      ) : (
        <>
          {head}
          <BlockLoader
            status={loading_status === 'error' ? 'error' : isLoaded(loading_status) ? 'empty' : 'loading'}
            loaderErrorTitle={loading_error_msg}
            onErrorClick={() => store.retryInitData()}
            emptyText="还没有发布动态"
          />
        </>
      )}
    </MarketingContext>
  )
})

/** The last post may have been deleted. */
const isLoaded = (status: string) => status === 'success' || status === 'empty'
