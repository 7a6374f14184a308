/*
 * Checks the order in which troubledEmit lets events out, before and after the fake timers run.
 * Two broadcasts and one event of another name go in; that other event has to come through at once
 * under every setting.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { defaults, type Switches } from '../Switches'
import { troubledEmit } from './troubledEmit'

afterEach(() => void vi.useRealTimers())

test.each<[Switches['broadcasts'], string, string]>([
  ['normal', 'a, b, other', 'a, b, other'],
  ['late', 'other', 'other, a, b'],
  ['twice', 'a, b, other', 'a, b, other, a, b'],
  ['reversed', 'other', 'other, b, a'],
])('broadcasts that travel %s: %s at once, %s in the end', (broadcasts, atOnce, inTheEnd) => {
  vi.useFakeTimers()
  const heard: string[] = []
  const emit = troubledEmit((_, event) => heard.push((event as { data: string }).data), { ...defaults, broadcasts })
  for (const data of ['a', 'b']) emit('action.to.webview', { data })
  emit('refresh_page', { data: 'other' })

  expect(heard.join(', ')).toBe(atOnce)
  vi.runAllTimers()
  expect(heard.join(', ')).toBe(inTheEnd)
})
