import { render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import type { KTFlatListProps } from '@/components/list/KTFlatList'
import { RefreshableList } from '@/components/list/RefreshableList'

let list: Partial<KTFlatListProps<string>> = {}
vi.mock('@/components/list/KTFlatList', () => ({
  // Only the header is drawn, which is enough to look for the tip about new items.
  KTFlatList(props: typeof list) {
    list = props
    return props.ListHeaderComponent
  },
}))

test('each change of its size lets the list ask once for more, while more may follow', () => {
  const loadMore = vi.fn()
  const draw = (showFoot: number) => (
    <RefreshableList dataList={['row']} showFoot={showFoot} loadMore={loadMore}>
      <Text>row</Text>
    </RefreshableList>
  )
  const reachEnd = () => list.onEndReached?.({ distanceFromEnd: 0 })
  const { rerender } = render(draw(1))
  reachEnd()
  expect(loadMore, 'before it has a size').not.toHaveBeenCalled()

  // Two sizes with two reaches each make four reaches but two calls, as the first reach after a
  // size uses up the permission.
  for (const height of [500, 900]) {
    list.onContentSizeChange?.(375, height)
    reachEnd()
    reachEnd()
  }
  expect(loadMore).toHaveBeenCalledTimes(2)

  // The new size gives permission again, but `showFoot` 2 still holds the call back.
  rerender(draw(2))
  list.onContentSizeChange?.(375, 1300)
  reachEnd()
  expect(loadMore).toHaveBeenCalledTimes(2)
  expect(screen.queryByText(/新数据/)).toBeNull()
})
