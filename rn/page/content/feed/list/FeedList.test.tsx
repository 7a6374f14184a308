/*
 * Draws `FeedList` with small cards that write down what the list tells them, and checks what
 * reaches cards, tracking, callers and the screen. `openList` mounts a page around the list and
 * hands back functions to report rows as seen, to change props and to close. The handlers of the
 * inner `FlatList` are called directly, so no test depends on real scrolling or layout. The log
 * `calls` is shared by the tests and emptied by `openList`.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { act, cleanup, fireEvent, screen } from '@testing-library/react'
import { createRef, type Ref, type RefObject, useImperativeHandle, useState } from 'react'
import { type FlatList, type FlatListProps, NativeModules, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { TabPane } from '@/components/tab/TabPane'
import * as tracking from '@/core/tracking/trackEvent'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import type { CardHandle, FeedCard, FeedCardProps } from '@/page/post/FeedCard'
import { safePreloadVideos } from '@/page/post/video/videoPreload'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const calls: string[] = []

/**
 * Its text, such as `2在1` for post 2 at position 1, lets the tests find and count drawn cards by
 * the character `在`.
 */
function NotedCard({ ref, feedData, position }: FeedCardProps) {
  useImperativeHandle(
    ref,
    (): CardHandle => ({
      onWillShowCard: () => calls.push(`will show ${feedData.id}`),
      onDidHideCard: () => calls.push(`did hide ${feedData.id}`),
      onShowPing: () => calls.push(`ping ${feedData.id}`),
    }),
  )
  return <Text>{`${feedData.id}在${position}`}</Text>
}
/**
 * Has a `pingFeedShow` of its own, which `NotedCard` lacks. This covers both ways of recording a
 * view: here the list calls the function on the card type, there `onShowPing` on the card's
 * handle.
 */
const PingedCard = Object.assign((props: FeedCardProps) => <NotedCard {...props} />, {
  pingFeedShow: ((feed, position, extra) =>
    calls.push(`record ${feed.id} at ${position} in ${extra?.tab}`)) as FeedCard['pingFeedShow'],
})
const feedCardMap = { style1: PingedCard, style34: NotedCard }

/**
 * `posts(2000, 20)` makes ids 2000 to 2019 with the same numbers as text in `uuid`. With `style1`
 * they are all drawn by `PingedCard`.
 */
const posts = (from: number, count: number): FeedItem[] =>
  Array.from({ length: count }, (_, index) => ({ id: from + index, uuid: `${from + index}`, style1: {} }))

const scrolled = { nativeEvent: { contentOffset: { x: 0, y: 40 } } }

type ListProps = Partial<FeedListProps<FeedItem>>
type Change<Value> = (value: Value) => void

interface ListPageProps {
  given: ListProps & { data: readonly FeedItem[] }
  change: Ref<Change<ListProps>>
}

function ListPage({ given, change }: ListPageProps) {
  // Each change replaces the one before it as a whole: after `{ data }`, a change to `{
  // loadMoreStatus }` brings back the `data` of `given`.
  const [changed, setProps] = useState<ListProps>({})
  useImperativeHandle(change, () => setProps, [])
  // What the list tells of itself is made anew each time, as by most callers.
  return <FeedList feedCardMap={feedCardMap} extraFeedInfo={{ tab: 'some' }} {...given} {...changed} />
}

/**
 * Read anew at each use, since the list may pass other handlers after a drawing.
 */
const propsOf = (list: RefObject<FlatList<FeedItem> | null>) => list.current?.props as FlatListProps<FeedItem>

async function openList(given: ListPageProps['given']) {
  calls.length = 0
  const listRef = createRef<FlatList<FeedItem>>()
  const change = createRef<Change<ListProps>>()
  // A `listRef` in `given` replaces the local one, which then stays empty. A test that uses `view`
  // must therefore leave it out.
  await openPage(<ListPage given={{ listRef, ...given }} change={change} />)
  const view = (item: FeedItem, isViewable: boolean) =>
    act(async () => {
      // The index is found by identity, so `item` has to be the very object from `given.data`.
      const token = { item, index: given.data.indexOf(item), key: String(item.uuid), isViewable }
      propsOf(listRef).onViewableItemsChanged?.({ viewableItems: isViewable ? [token] : [], changed: [token] })
    })
  return { view, close: cleanup, change: (next: ListProps) => act(async () => change.current?.(next)) }
}

test('a card learns each time that it is seen; its record goes out once, its time is taken each time', async () => {
  const track = vi.spyOn(tracking, 'trackEvent')
  const data: FeedItem[] = [
    { id: 1, uuid: '1', style1: {} },
    { id: 2, uuid: '2', style34: {} },
  ]
  const onViewableItemsChanged = vi.fn()
  const { view, close } = await openList({ data, extraFeedInfo: { tab: 'new_economy' }, onViewableItemsChanged })
  const [first, second] = data as [FeedItem, FeedItem]

  // Post 1 is seen, hidden and seen again, then post 2 is seen without post 1 being reported as
  // hidden.
  await view(first, true)
  await view(first, false)
  await view(first, true)
  await view(second, true)
  // Post 1 is told twice that it will show but recorded once. The given tab `new_economy` is
  // recorded as `new_economy_list`.
  expect(calls).toEqual([
    'will show 1',
    'record 1 at 0 in new_economy_list',
    'did hide 1',
    'will show 1',
    'will show 2',
    'ping 2',
  ])
  close()
  const times = track.mock.calls.filter(([event]) => event === 'feed_view_time')
  // One time ends when post 1 is hidden; the second showing of post 1 and that of post 2 are still
  // open until the page closes, which makes three.
  expect(times, 'the last two end with the page').toHaveLength(3)
  expect(times[0]?.[1]).toMatchObject({ feed_id: 1, position: 0, tab: 'new_economy_list' })
  expect(onViewableItemsChanged).toHaveBeenCalledTimes(4)
  track.mockRestore()
})

test('a list that has gone lets the next one load the same videos ahead', async () => {
  const { close } = await openList({ data: posts(1, 1) })
  const preload = vi.spyOn(NativeModules.KeltoNative, 'preload_videos')
  // The second call with the same path must not reach the native module. After the list has
  // closed, the path counts as new again.
  const load = () => safePreloadVideos(['/a.webm'])
  load()
  load()
  expect(preload).toHaveBeenCalledOnce()
  close()
  load()
  expect(preload).toHaveBeenCalledTimes(2)
})

test('the next page draws no old card, and of 2,000 posts only the first are drawn', async () => {
  const data = posts(0, 2000)
  const listRef = createRef<FlatList<FeedItem>>()
  const { change } = await openList({ data, listRef })
  expect(screen.getAllByText(/在/).length).toBeLessThan(40)

  const renders = await countRenders(() => change({ data: [...data, ...posts(2000, 20)] }))
  expect(renders.FeedList).toBe(1)
  expect(renders.NotedCard ?? 0, 'those that come near the screen only').toBeLessThan(40)
  const idle = await countRenders(() => change({ loadMoreStatus: 'loading' }))
  expect(idle.PingedCard).toBeUndefined()
  // Scrolling must not draw any component again, hence an empty record and not merely a low count.
  const scrolling = await countRenders(() => {
    const { onScrollBeginDrag, onScroll, onScrollEndDrag } = propsOf(listRef)
    for (const handle of [onScrollBeginDrag, onScroll, onScroll, onScrollEndDrag]) handle?.(scrolled as never)
  })
  expect(scrolling).toEqual({})
})

// The caller's element for post 1 keeps its own id and position, while `null` for post 2 leaves
// that row to the card of its style, at index 1.
test('rows that the caller draws get what the others have', async () => {
  const renderItem = vi.fn(({ item }: { item: FeedItem }) =>
    item.id === 1 ? <NotedCard feedData={{ id: 'own' }} position={9} /> : null,
  )
  await openList({ data: posts(1, 2), renderItem })
  expect(screen.getAllByText(/在/).map(row => row.textContent)).toEqual(['own在9', '2在1'])
})

// `emptyText` wins over the store's message when both are given. The cases about the end need a
// post, because the footer is only drawn below rows.
test.each<[string, ListProps, string]>([
  ['a failure', { loaderStatus: 'error', loaderErrorMsg: '服务繁忙' }, '服务繁忙'],
  ['emptiness', { loaderStatus: 'empty', loaderErrorMsg: '还没有帖子' }, '还没有帖子'],
  [
    'emptiness in words of its own',
    { loaderStatus: 'empty', loaderErrorMsg: '没有数据', emptyText: '还没有人' },
    '还没有人',
  ],
  ['the end', { data: posts(1, 1), loadMoreStatus: 'empty' }, '暂无更多内容，稍后再来吧'],
  ['an end of its own', { data: posts(1, 1), loadMoreStatus: 'empty', footerText: <Text>没了</Text> }, '没了'],
])('the list says %s', async (_, props, text) => {
  await openList({ data: [], ...props })
  await screen.findByText(text)
})

function Pane({ show, ...list }: ListProps & { show: Ref<Change<boolean>> }) {
  const [isActive, setActive] = useState(true)
  useImperativeHandle(show, () => setActive, [])
  return (
    <TabPane isActive={isActive}>
      <FeedList data={twoPosts} feedCardMap={feedCardMap} {...list} />
    </TabPane>
  )
}
const twoPosts = posts(1, 2)

test('a list in a hidden pane asks for nothing until it is shown', async () => {
  const onEndReached = vi.fn()
  const listRef = createRef<FlatList<FeedItem>>()
  const show = createRef<Change<boolean>>()
  await openPage(<Pane listRef={listRef} show={show} onEndReached={onEndReached} />)
  // Mounting may already have asked for a page; only what follows is to be counted.
  onEndReached.mockClear()
  await act(async () => show.current?.(false))
  // The end is reached while the pane is hidden. The request is held back, not lost: showing the
  // pane again sends it, once.
  await act(async () => propsOf(listRef).onEndReached?.({ distanceFromEnd: 0 }))
  expect(onEndReached).not.toHaveBeenCalled()
  await act(async () => show.current?.(true))
  expect(onEndReached).toHaveBeenCalledOnce()
})

// The first page counts as loaded by default, so the block in place of the rows shows the state of
// the next page, and its retry calls `onEndReached` instead of `retryOnInitError`.
test('a list that is still empty tells that its next page has failed, and asks for it again', async () => {
  const onEndReached = vi.fn()
  await openList({ data: [], loadMoreStatus: 'error', onEndReached })
  fireEvent.click(screen.getByText('点击重试'))
  expect(onEndReached).toHaveBeenCalledOnce()
})
