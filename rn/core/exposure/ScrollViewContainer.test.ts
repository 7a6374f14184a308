/*
 * Runs the container against a fake list 800 high and views that work out their place anew at each
 * measuring, so that they can move between frames.
 */
import type { View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { ScrollViewContainer } from '@/core/exposure/ScrollViewContainer'

type Answer = (x: number, y: number, width: number, height: number) => void

const frame = () => new Promise(requestAnimationFrame)
const viewAt = (row: () => number) => {
  const measureLayout = (_: unknown, answer: Answer) => answer(0, row() * 100, 300, 100)
  return { current: { measureLayout } as unknown as View }
}

test('the end of a list that is longer than the screen is not seen while its rows come in', async () => {
  const list = { measure: (answer: Answer) => answer(0, 0, 300, 800) } as unknown as View
  const container = new ScrollViewContainer(true, { current: list })
  const plain = { key: '', once: false, memory: '' }
  let drawn = 6
  const onChange = vi.fn()
  container.watch({ ...plain, view: viewAt(() => drawn), isAtItsPlace: () => drawn === 12, onChange })
  // Requested after the container's own frame, so it resolves once the places are measured: the
  // end at 600, within the 800.
  await frame()

  // The end now stands at 1200. Watching one more row is what has it measured again.
  drawn = 12
  const onRow = vi.fn()
  container.watch({ ...plain, view: viewAt(() => 7), onChange: onRow })
  await frame()
  expect(onRow).toHaveBeenCalledExactlyOnceWith(true)
  expect(onChange).not.toHaveBeenCalled()
})
