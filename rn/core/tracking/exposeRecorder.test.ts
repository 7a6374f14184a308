/*
 * Follows shown items from recording to the request that tells them and the list that clears them.
 * The steps build on one shared memory, so their order matters.
 */
import { expect, test, vi } from 'vitest'
import {
  clearExposeInfos,
  getRNExposeInfos,
  recordExposeInfo,
  registerExposeListener,
  unregisterExposeListener,
} from '@/core/tracking/exposeRecorder'

test('what was shown goes with the next list request, and stays until a list has come', () => {
  const show = (id: number, scene: string, exposeId?: string) => recordExposeInfo({ feed: { id, exposeId }, scene })
  const told = () => Object.entries(getRNExposeInfos() ?? {}).map(([scene, items]) => [scene, Object.keys(items)])
  show(1, 'home')
  expect(getRNExposeInfos()).toBeUndefined()

  registerExposeListener()
  registerExposeListener()
  // Listeners are counted: two came and one went, so recording goes on.
  unregisterExposeListener()
  show(2, 'home')
  show(3, 'home')
  show(2, 'gossip', 'gossip_2')
  expect(told()).toEqual([
    ['home', ['2', '3']],
    ['gossip', ['gossip_2']],
  ])

  const sent = JSON.stringify(getRNExposeInfos())
  vi.setSystemTime(Date.now() + 1)
  show(3, 'home')
  show(4, 'home')
  clearExposeInfos(sent)
  // Item 3 was shown again 1 ms later, so its time differs from the sent one and it stays.
  expect(told()).toEqual([['home', ['3', '4']]])

  clearExposeInfos('{broken')
  expect(told()).toHaveLength(1)
  clearExposeInfos(JSON.stringify(getRNExposeInfos()))
  expect(getRNExposeInfos()).toBeUndefined()

  unregisterExposeListener()
  show(5, 'home')
  expect(getRNExposeInfos()).toBeUndefined()
})
