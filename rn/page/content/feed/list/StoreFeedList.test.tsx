/*
 * Drives the feed list inside an opened page, with the store's request replaced by one shared
 * mock, `ask`. `openList` puts two posts into a store without a request, draws the list and hands
 * back the store, the ref and a reader for the props of the FlatList. A test then queues an answer
 * on `ask`, calls `onRefresh` or `onEndReached` from those props in place of a gesture, and checks
 * what is drawn. The mock outlives a test, so whoever queues answers or counts calls has to reset
 * it first.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { runInAction } from 'mobx'
import { createRef } from 'react'
import { type FlatListProps, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import {
  StoreFeedList,
  type StoreFeedListHandle,
  type StoreFeedListProps,
} from '@/page/content/feed/list/StoreFeedList'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const ask = vi.fn<FeedListStore['onRefreshData']>()
class Store extends FeedListStore {
  override onRefreshData = ask
}

/**
 * `fields` is spread last and can replace the defaults: `page([2, 3], { page: 9, remain: 0 })` has
 * 0 in `remain`, where `page([])` keeps 1.
 */
const page = (ids: number[], fields: FeedEnvelope = {}): FeedEnvelope => ({
  feeds: ids.map((id): FeedItem => ({ id, style1: {} })),
  remain: 1,
  ...fields,
})
const renderItem = ({ item }: { item: FeedCardStore }) => <Text>{`${item.data.id}号`}</Text>
/**
 * Finds rows by the 号 that `renderItem` puts after the id, in document order. An empty list gives
 * `[]`, as `queryAllByText` doesn't throw.
 */
const rows = () => screen.queryAllByText(/号$/).map(row => row.textContent)

async function openList(given: Partial<StoreFeedListProps<FeedCardStore>> = {}) {
  ask.mockReset()
  const store = new Store()
  store.onPrepareData()
  store.setFeedEnvelop(page([1, 2]))
  const list = createRef<StoreFeedListHandle<FeedCardStore>>()
  const onPullRefreshData = vi.fn()
  const { host } = await openPage(
    <StoreFeedList
      ref={list}
      dataStore={store}
      renderItem={renderItem}
      loadMoreNoTimeout
      onPullRefreshData={onPullRefreshData}
      listEmptyView={() => <Text>什么也没有</Text>}
      {...given}
    />,
  )
  // Reads the props at the time of the call, so a test gets the handlers of the latest render.
  // With no rows there is no FlatList, and the result is undefined despite the cast.
  const listProps = () => list.current?.getFlatListRef()?.props as FlatListProps<FeedCardStore>
  return { host, store, list, onPullRefreshData, listProps }
}

test.each<[string, () => void, string, string[]]>([
  ['new posts', () => ask.mockResolvedValueOnce(page([5], { pop_text: '更新了1条' })), '更新了1条', ['5号']],
  ['nothing', () => ask.mockResolvedValueOnce(page([])), '暂无新内容', ['1号', '2号']],
  ['a failure', () => ask.mockRejectedValueOnce({ msg: '服务繁忙' }), '服务繁忙', ['1号', '2号']],
])('a pull that brings %s says so', async (_, answer, tip, left) => {
  const { listProps, onPullRefreshData } = await openList()
  // Must come after `openList`, whose reset of the mock would throw away an answer queued sooner.
  answer()
  await act(async () => listProps().onRefresh?.())
  await screen.findByText(tip)
  // New posts take the place of the old rows and aren't added to them; with no posts or an error
  // the old rows stay.
  expect(rows()).toEqual(left)
  expect(onPullRefreshData).toHaveBeenCalledWith('user_refresh')
  expect(ask).toHaveBeenCalledWith({ action: 'user_refresh', page: 0 })
})

test('a list that is empty on the server is emptied', async () => {
  const { listProps, store } = await openList()
  // `listEmptyView` is drawn only with the status `success` or `empty`. The posts were put in
  // without a load, so the test sets the status itself.
  runInAction(() => (store.loading_status = 'success'))
  // `total: 0` sets this reply apart from the one in the test above, where a page without posts
  // leaves the rows alone.
  ask.mockResolvedValueOnce(page([], { total: 0 }))
  await act(async () => listProps().onRefresh?.())
  await screen.findByText('什么也没有')
})

test('who has to prove where they work before they like a post is told so', async () => {
  const style44 = { id: 9, egid: 'e9', text: '正文', goto_judge: 1, work_exp_id: 5 }
  const store = new Store()
  store.setFeedEnvelop({ feeds: [{ id: 'gossip_9', config: { show_action_bar: 1 }, style44 }] })
  // Without a `renderItem` the row is the real card, whose like button is needed here.
  const { host } = await openPage(<StoreFeedList dataStore={store} />)
  fireEvent.click(await screen.findByLabelText(/^点赞/))
  await expect.poll(() => host.overlays.shown.at(-1)).toMatchObject({ kind: 'dialog', title: '同事圈是个私密社区' })
})

test('the next page is appended; one that fails is asked again with a tap', async () => {
  const { listProps, store } = await openList()
  ask.mockRejectedValueOnce({ msg: '网络不太好' })
  await act(async () => listProps().onEndReached?.({ distanceFromEnd: 0 }))
  ask.mockResolvedValueOnce(page([2, 3], { page: 9, remain: 0 }))
  fireEvent.click(await screen.findByText('网络不太好，点击重试'))
  // The second page repeats post 2 and both are drawn, since a page is appended as it came.
  await waitFor(() => expect(rows()).toEqual(['1号', '2号', '2号', '3号']))
  // The failed request and its repeat ask for the same page, because the number moves on only when
  // a page has arrived.
  expect(ask.mock.calls).toEqual(Array(2).fill([{ action: 'load_more', page: 1 }]))
  expect(store.page, 'whatever number the server gives it').toBe(1)
})

test('a page has a moment to settle before the next one is asked for', async () => {
  const { listProps } = await openList({ loadMoreNoTimeout: false })
  const reachEnd = () => act(async () => listProps().onEndReached?.({ distanceFromEnd: 0 }))
  ask.mockResolvedValueOnce(page([3]))
  await reachEnd()
  await waitFor(() => expect(rows()).toHaveLength(3))
  await reachEnd()
  // The second reach fell into the 500 ms pause after the first page and has asked for nothing
  // yet. It isn't lost: its request goes out within the 1000 ms that `waitFor` allows by default.
  expect(ask).toHaveBeenCalledTimes(1)
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2))
})

test('a next page that comes after a refresh is dropped', async () => {
  const { listProps, list } = await openList()
  let answer = (_: FeedEnvelope) => {}
  // Stays open until the test calls `answer`, so that the refresh can overtake it.
  ask.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  await act(async () => listProps().onEndReached?.({ distanceFromEnd: 0 }))
  ask.mockResolvedValueOnce(page([7]))
  await act(async () => list.current?.onForceRefresh('top_tab'))
  await act(async () => answer(page([3])))
  expect(rows()).toEqual(['7号'])
})

test('a row that is not drawn yet can be scrolled to', async () => {
  const { store, list } = await openList()
  // A FlatList draws 10 rows at first by default, so row 50 has no known place. React Native
  // throws for such a row unless the list has `getItemLayout` or `onScrollToIndexFailed`.
  act(() => store.setFeedEnvelop(page([...Array(60).keys()])))
  expect(() => list.current?.getFlatListRef()?.scrollToIndex({ index: 50 })).not.toThrow()
})

test('a first load fails, is tried again, and is not repeated', async () => {
  ask.mockReset()
  const store = new Store()
  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await openPage(<FeedListWithLoader dataStore={store} renderItem={renderItem} />)
  await screen.findByText('服务繁忙')
  ask.mockResolvedValueOnce(page([1]))
  fireEvent.click(screen.getByText('点击重试'))
  await waitFor(() => expect(rows()).toEqual(['1号']))
  // The same store is mounted again with its rows in it. The count stays at 2, one failure and one
  // success.
  await openPage(<FeedListWithLoader dataStore={store} renderItem={renderItem} />)
  expect(ask).toHaveBeenCalledTimes(2)
})

test('a list whose last post is deleted is not blank', async () => {
  ask.mockReset()
  const store = new Store()
  ask.mockResolvedValueOnce(page([1]))
  const { container } = await openPage(<FeedListWithLoader dataStore={store} renderItem={renderItem} />)
  await screen.findByText('1号')
  act(() => store.onFeedDeleted({ fid: 1 }))
  expect(container.textContent).toBe('暂无数据')
})

test("the member's own posts stand alone where there are no others", async () => {
  const store = new Store()
  runInAction(() => {
    store.publish_task_list = store.js2MobxFeeds(page([1]).feeds)
    // This status alone would bring up the empty text; the post in `publish_task_list` has to win
    // over it.
    store.loading_status = 'empty'
  })
  const { container } = await openPage(<FeedListWithLoader dataStore={store} renderItem={renderItem} />)
  await screen.findByText('1号')
  expect(container.textContent).not.toContain('暂无数据')
})

test.each([
  [undefined, '没有数据'],
  [() => <Text>什么也没有</Text>, '什么也没有'],
])('an empty list shows one text', async (listEmptyView, text) => {
  ask.mockReset()
  ask.mockResolvedValueOnce(page([]))
  const opened = await openPage(<FeedListWithLoader dataStore={new Store()} listEmptyView={listEmptyView} />)
  await screen.findByText(text)
  // Compares the whole text, so the view that is passed in must replace the default text and not
  // stand beside it.
  expect(opened.container.textContent).toBe(text)
})
