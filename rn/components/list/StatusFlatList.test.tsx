/*
 * Checks for each status whether reaching the end is passed on to the caller and which text the
 * footer shows. The handler is taken from the props of the `FlatList` behind the ref.
 */
import { render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { type FlatList, type FlatListProps, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { StatusFlatList } from '@/components/list/StatusFlatList'

const list = { data: ['row'], keyExtractor: (row: string) => row, renderItem: () => <Text>row</Text> }

// `empty` is given without an `EmptyNode`, so the list itself is drawn and its end still asks. For
// `idle`, null means that no footer text is looked for.
test.each([
  ['idle', true, null],
  ['fetching', false, '正在加载...'],
  ['error', true, '加载失败，点击重试'],
  ['full', false, '- 没有更多了 -'],
  ['empty', true, '- 没有更多了 -'],
] as const)('"%s": its end asks for more: %s', (status, asks, footer) => {
  const held = createRef<FlatList<string>>()
  const onEndReached = vi.fn()
  render(<StatusFlatList {...list} status={status} ref={held} onEndReached={onEndReached} />)
  const props: Partial<FlatListProps<string>> = held.current?.props ?? {}
  props.onEndReached?.({ distanceFromEnd: 0 })
  expect(onEndReached).toHaveBeenCalledTimes(asks ? 1 : 0)
  if (footer) screen.getByText(footer)
})
