/*
 * Walks one mounted `PagedListView` through its states, first without rows and then with one, and
 * compares the whole text it shows.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { PagedListView } from '@/components/list/PagedListView'

test('the first page is waited for, asked for again, or missing; further ones are told of below the rows', () => {
  const fetchData = vi.fn()
  const draw = (loading: ComponentProps<typeof PagedListView>['loading'], remain: boolean, list?: string[]) => (
    <PagedListView
      list={list}
      remain={remain}
      loading={loading}
      fetchData={fetchData}
      empty_text="还没有人上榜"
      finished_text="虚位以待"
      setKeyExtractor={row => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  )
  const { container, rerender } = render(draw('fetching', true))
  // Rerenders into the same container and returns all its text, so one comparison covers the row,
  // the footer and their order, and shows that nothing else is there.
  const drawn = (...next: Parameters<typeof draw>) => {
    rerender(draw(...next))
    return container.textContent
  }
  expect(container.textContent).toBe('加载中...')
  expect(drawn('error', true)).toBe('加载失败点击重试')
  fireEvent.click(screen.getByText('点击重试'))
  expect(fetchData).toHaveBeenCalledOnce()
  expect(drawn('idle', false)).toBe('还没有人上榜')

  expect(drawn('error', true, ['林晚'])).toBe('林晚加载失败，点击重试')
  // Idle with more to come, the footer has no text; only when nothing remains does the closing
  // line follow.
  expect(drawn('idle', true, ['林晚'])).toBe('林晚')
  expect(drawn('idle', false, ['林晚'])).toBe('林晚虚位以待')
})
