/*
 * Checks when a module is recorded as seen, with fake time and views whose position the test sets.
 */
import { passTime } from '@test/clock'
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { renderHook } from '@testing-library/react'
import { Dimensions } from 'react-native'
import { expect, test, vi } from 'vitest'
import { onScroll, useModuleExposure } from '@/page/profile/frame/useModuleExposure'

test('a module counts as seen once, as soon as enough of it is on the screen', () => {
  vi.useFakeTimers()
  const { log } = startHost()
  const req = { component: 'ContactDetail', query: { uid: '1005' } }
  const records = () => log.entries.filter(({ title }) => title === 'profile_every_model_exposure')
  const seen = () => records().map(({ detail }) => (detail as { ping_type: string }).ping_type)
  const tops: Record<string, number> = {}
  // The position is looked up at each measuring, so a later change to `tops` acts like scrolling.
  // Pushing the same view twice must not register it twice.
  const place = (name: string, top: number) => {
    tops[name] = top
    const view = { measure: (answer: (...place: number[]) => void) => answer(0, 0, 0, 0, 0, tops[name] ?? 0) }
    const { result, unmount } = renderHook(() => useModuleExposure(name), { wrapper: inPage({ req }) })
    result.current.pushRef(view as never)
    result.current.pushRef(view as never)
    return unmount
  }
  // The limit itself does not count: in a window 800 high, a top at 699 is seen and one at 700 is
  // not.
  const edge = Dimensions.get('window').height - 100
  place('reached', edge - 1)
  place('at the edge', edge)
  place('not laid out', 0)
  const leave = place('gone', edge)
  passTime(1199)
  expect(seen()).toEqual([])
  passTime(1)
  expect(seen()).toEqual(['reached'])
  // By then another page may be in front.
  expect(records()[0]?.detail).toMatchObject({ dstu: '1005' })

  // Unmounting takes the module out of the registry, so `gone` stays unrecorded although its top
  // moves to 50 as well.
  leave()
  Object.assign(tops, { reached: 50, 'at the edge': 50, gone: 50 })
  onScroll()
  onScroll()
  expect(seen()).toEqual(['reached', 'at the edge'])
})
