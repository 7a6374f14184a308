/*
 * These tests drive the list through its imperative handle and through the props of the rendered
 * `FlatList`, with no real scrolling or pulling. `draw` renders it with shared defaults, and
 * `keepDone` holds back the completions, so that a test settles each page load when it likes.
 * Out-of-order and missing answers can thus be played through, both for the next page and for a
 * refresh. What the member would see is checked by the texts on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { type ComponentProps, createRef } from 'react'
import { type FlatListProps, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { PullRefreshList, type PullRefreshListHandle } from '@/components/list/PullRefreshList'
import type { LoadMoreState } from '@/components/list/useLoadMore'

type Props = Partial<ComponentProps<typeof PullRefreshList<string>>>
type Done = (result?: LoadMoreState) => void

const list = {
  data: ['first', 'second'],
  keyExtractor: (row: string) => row,
  renderItem: ({ item }: { item: string }) => <Text>{item}</Text>,
  canLoadMore: true,
}

/** Answers the list's handle, and the end that the member scrolls to. */
function draw(props: Props) {
  const handle = createRef<PullRefreshListHandle<string>>()
  const { rerender } = render(<PullRefreshList {...list} {...props} ref={handle} />)
  return {
    list: handle as { current: PullRefreshListHandle<string> },
    change: (changed: Props) => rerender(<PullRefreshList {...list} {...props} {...changed} ref={handle} />),
    // Calls the handler that the `FlatList` instance holds at that moment, so each call meets the
    // state of the latest render. The handle must be filled by then, or the call does nothing.
    reachEnd() {
      const { onEndReached }: Partial<FlatListProps<string>> = handle.current?.getFlatListRef()?.props ?? {}
      act(() => onEndReached?.({ distanceFromEnd: 0 }))
    },
  }
}

const isLoading = () => screen.queryByText('正在加载...') !== null

/** A handler that keeps the completions it was given. */
function keepDone() {
  const dones: Done[] = []
  const onLoadMoreData = vi.fn((done: Done) => void dones.push(done))
  // The index is the order of the requests: `answer(1)` settles the second one, whether or not the
  // first has been settled.
  const answer = (index: number, result?: LoadMoreState) => act(() => dones[index]?.(result))
  return { onLoadMoreData, answer }
}

test('one page at a time; a failed one says why, and a tap asks for it again', () => {
  const { onLoadMoreData, answer } = keepDone()
  const { reachEnd } = draw({ onLoadMoreData })
  reachEnd()
  // The first call has set `running`, so `loadMore` returns early here and the count stays at 1.
  reachEnd()
  expect(onLoadMoreData).toHaveBeenCalledTimes(1)
  expect(isLoading()).toBe(true)

  answer(0, { load_more_status: 'error', error_msg: '网络不太好' })
  fireEvent.click(screen.getByText('网络不太好，点击重试'))
  expect(onLoadMoreData).toHaveBeenCalledTimes(2)

  // The retry has put a new object into `running`, so this second answer of request 0 no longer
  // matches and is dropped. Without that check it would end the loading of request 1.
  answer(0)
  expect(isLoading(), 'the first page answers once more').toBe(true)
  // An empty message counts as none: `errorText` is then undefined, and the loader falls back to
  // its own words.
  answer(1, { load_more_status: 'error', error_msg: '' })
  fireEvent.click(screen.getByText('加载失败，点击重试'))
  answer(2, { load_more_status: 'idle' })
  expect(isLoading()).toBe(false)
})

test('a caller that never answers does not stop the list: new rows do for an answer', () => {
  const { onLoadMoreData } = keepDone()
  const { reachEnd, change } = draw({ onLoadMoreData })
  reachEnd()
  // The length grows from 2 to 3 while a load is running, which ends it without a call of its
  // completion. The next reach may then ask again.
  change({ data: ['first', 'second', 'third'] })
  expect(isLoading()).toBe(false)
  reachEnd()
  expect(onLoadMoreData).toHaveBeenCalledTimes(2)
})

test.each<[string, Props]>([
  ['without more pages', { canLoadMore: false }],
  ['without rows', { data: [] }],
])('%s nothing is asked for', (_, props) => {
  const { onLoadMoreData } = keepDone()
  draw({ ...props, onLoadMoreData }).reachEnd()
  expect(onLoadMoreData).not.toHaveBeenCalled()
  expect(isLoading()).toBe(false)
})

test('of two refreshes the later one counts, and tells what it has brought', () => {
  const asked: [string, (result?: { refreshTip?: string }) => void][] = []
  const { list } = draw({ canPullRefresh: true, onPullRefreshData: (...args) => void asked.push(args) })
  act(() => list.current.onPullRefresh())
  act(() => list.current.onForceRefresh('top_tab'))
  expect(asked.map(([action]) => action)).toEqual(['user_refresh', 'top_tab'])

  // The earlier refresh answers while the later one is still open: the list must go on refreshing,
  // and this tip must never show.
  act(() => asked[0]?.[1]({ refreshTip: '旧的' }))
  expect(list.current.getFlatListRef()?.props).toMatchObject({ refreshing: true })
  act(() => asked[1]?.[1]({ refreshTip: '为你更新了 2 条' }))
  expect(list.current.getFlatListRef()?.props).toMatchObject({ refreshing: false })
  expect(screen.queryByText('旧的')).toBeNull()
  screen.getByText('为你更新了 2 条')
})

test('the line at the end stands only where it is wanted', () => {
  const { change } = draw({ canLoadMore: false, showEmptyMore: true })
  screen.getByText('- 我是有底线的 -')
  // With no more pages and no `footerStyle`, the footer's status goes from `empty` to `success`.
  change({ showEmptyMore: false })
  expect(screen.queryByText('- 我是有底线的 -')).toBeNull()
})
