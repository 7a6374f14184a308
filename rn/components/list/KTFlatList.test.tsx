/*
 * Checks what `KTFlatList` adds to the platform's list: few first rows, the main list named to the
 * host, a replaceable viewability handler, a further page for a short list, and the refresh tip.
 * No real layout or scrolling happens here, so most tests take the handlers from the mounted
 * list's props and call them with made-up sizes.
 */
import { openPage } from '@test/openPage'
import { act, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { type FlatList, type FlatListProps, NativeModules, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KTFlatList } from '@/components/list/KTFlatList'
import { KeltoNative } from '@/core/host/KeltoNative'

const rows = Array.from({ length: 2000 }, (_, index) => `row ${index}`)
const list = { data: rows, keyExtractor: (row: string) => row, renderItem: () => <Text>row</Text> }
/**
 * The height of 700 is what the content sizes in the short list test are measured against.
 */
const layout = { nativeEvent: { layout: { x: 0, y: 0, width: 375, height: 700 } } }

/**
 * The ref holds the platform's `FlatList`, whose props are those `KTFlatList` has passed down,
 * with its own handlers in place of the caller's. Read them anew after a rerender.
 */
const propsOf = <Item,>({ current }: { current: FlatList<Item> | null }) => current?.props as FlatListProps<Item>

test('a long list draws its first rows only', () => {
  render(<KTFlatList {...list} />)
  // Six is the default of `initialNumToRender`, used here as neither that nor `leastHeight` is
  // given.
  expect(screen.getAllByText('row')).toHaveLength(6)
})

test("only the page's main list is named to the host, once", async () => {
  const main = createRef<FlatList<string>>()
  const other = createRef<FlatList<string>>()
  const { react_id } = await openPage(
    <>
      <KTFlatList {...list} isMainScrollView ref={main} />
      <KTFlatList {...list} isMainScrollView={false} listRef={other} />
    </>,
  )
  const name = vi.spyOn(NativeModules.KeltoNative, 'main_scroll_view_tag')
  // The main list is laid out twice and the other one once in between, yet a single call with the
  // page's `react_id` may come of it.
  for (const held of [main, other, main]) propsOf(held).onLayout?.(layout as never)
  expect(name.mock.calls).toEqual([[react_id, expect.any(Number)]])
})

test('a list that becomes the main one later on is named then', async () => {
  const held = createRef<FlatList<string>>()
  const draw = (isMain: boolean) => <KTFlatList {...list} isMainScrollView={isMain} ref={held} />
  const name = vi.spyOn(KeltoNative, 'main_scroll_view_tag')
  const { rerender } = render(draw(false))
  propsOf(held).onLayout?.(layout as never)
  expect(name).not.toHaveBeenCalled()
  rerender(draw(true))
  // No second layout event is sent after the rerender: the change of the prop alone must lead to
  // the call.
  expect(name).toHaveBeenCalledOnce()
})

test('the latest viewability handler hears, though the platform keeps the first', () => {
  const held = createRef<FlatList<string>>()
  const [first, second] = [vi.fn(), vi.fn()]
  const { rerender } = render(<KTFlatList {...list} ref={held} onViewableItemsChanged={first} />)
  rerender(<KTFlatList {...list} ref={held} onViewableItemsChanged={second} />)

  // The handler passed to the platform stays the same function over both renders and looks up the
  // latest one when called, so only `second` may hear.
  propsOf(held).onViewableItemsChanged?.({ viewableItems: [], changed: [] })
  expect(first).not.toHaveBeenCalled()
  expect(second).toHaveBeenCalledOnce()
})

// Each row gives the number of items, the height of their content and the calls expected. Two
// items at 200 leave room in the 700 of the list, so more is asked for; at 700 they just fill it.
// Twenty are more than the six drawn at first, so a height of 200 says nothing yet about the
// whole.
test.each([
  ['do not fill it', 2, 200, 1],
  ['fill it', 2, 900, 0],
  ['are not all drawn yet', 20, 200, 0],
  ['give it its height', 2, 700, 0],
])('a list whose first rows %s', (_, count, height, asked) => {
  const held = createRef<FlatList<string>>()
  const onEndReached = vi.fn()
  const draw = (data: string[]) => <KTFlatList {...list} ref={held} data={data} onEndReached={onEndReached} />
  const { rerender } = render(draw([]))
  propsOf(held).onLayout?.(layout as never)
  rerender(draw(rows.slice(0, count)))
  // The size is told twice, 200 and then 201 for instance, to show that a list still short does
  // not ask a second time.
  for (const size of [height, height + 1]) propsOf(held).onContentSizeChange?.(375, size)
  expect(onEndReached).toHaveBeenCalledTimes(asked)
})

test('what a refresh has brought is told when it ends, again when it is the same, and not before', () => {
  const draw = (refreshing: boolean, refreshTips = '加载成功') => (
    <KTFlatList {...list} onRefresh={() => {}} refreshing={refreshing} refreshTips={refreshTips} />
  )
  const { rerender } = render(draw(false))
  const isTold = () => screen.queryByText('加载成功') !== null
  expect(isTold(), 'by a list that was not there').toBe(false)
  act(() => rerender(draw(true, '')))

  // The tip shows when the first refresh ends, goes while the second runs, and comes back at its
  // end although the text has not changed.
  const told = [false, true, false].map(refreshing => {
    act(() => rerender(draw(refreshing)))
    return isTold()
  })
  expect(told).toEqual([true, false, true])
})
