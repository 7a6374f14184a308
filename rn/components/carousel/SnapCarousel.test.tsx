/*
 * Checks in a DOM that the carousel draws few of many cards, reports where it comes to rest, and
 * follows its card when the data changes. Both tests set `scrollLeft` and fire the scroll event
 * themselves. Offsets follow from a step of 300: a width of 292 and a gap of 8.
 */
import { passTime } from '@test/clock'
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { Text } from '@/core/theme/Text'

const cards = Array.from({ length: 500 }, (_, place) => `第${place}张`)

const carousel = (data: readonly string[], onSnapToItem: (place: number) => void) => (
  <SnapCarousel
    data={data}
    itemWidth={292}
    gap={8}
    keyExtractor={card => card}
    renderItem={card => <Text>{card}</Text>}
    onSnapToItem={onSnapToItem}
  />
)

/**
 * Climbs from the first card to the nearest ancestor that scrolls sideways, so it must be called
 * while that card is still drawn.
 */
function findList() {
  let list = screen.getByText('第0张') as HTMLElement
  while (!/auto|scroll/.test(getComputedStyle(list).overflowX)) list = list.parentElement as HTMLElement
  return list
}

test('of many cards only those near are drawn, and the one that comes to rest is told once', async () => {
  const onSnapToItem = vi.fn()
  render(carousel(cards, onSnapToItem))
  expect(screen.getAllByText(/^第/).length).toBeLessThan(10)
  const list = findList()
  // Each event restarts the wait for silence, so only the last offset counts: 604 / 300 rounds to
  // 2. Without the restart, 120 and 480 would be reported as well.
  for (const x of [120, 480, 604]) {
    passTime(20)
    list.scrollLeft = x
    fireEvent.scroll(list)
  }
  await waitFor(() => expect(onSnapToItem).toHaveBeenCalled())
  expect(onSnapToItem.mock.calls).toEqual([[2]])
})

test('a card stays in sight when one before it leaves', async () => {
  const onSnapToItem = vi.fn()
  const { rerender } = render(carousel(cards, onSnapToItem))
  const list = findList()
  list.scrollLeft = 600
  fireEvent.scroll(list)
  await waitFor(() => expect(onSnapToItem).toHaveBeenLastCalledWith(2))
  // Without its first card the list has the resting one at 1 instead of 2. The move is reported in
  // a layout effect, so nothing has to be waited for.
  rerender(carousel(cards.slice(1), onSnapToItem))
  expect(onSnapToItem).toHaveBeenLastCalledWith(1)
})
