/*
 * Checks on which days a prompt may show, for which members, and what marking it changes. `open`
 * fixes the clock, mounts the hook for a member and waits for the host, since `show` stays false
 * until the mark has been read.
 */
import { hostAnswers } from '@test/hostAnswers'
import { inPage } from '@test/inPage'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { setCacheData } from '@/core/storage/hostStorage'
import { useOncePerDays } from '@/core/storage/useOncePerDays'

async function open(options: Parameters<typeof useOncePerDays>[0], u = '1001') {
  vi.setSystemTime(new Date(2024, 4, 8, 0, 30))
  const { result } = renderHook(() => useOncePerDays(options), { wrapper: inPage({ auth_info: { u } }) })
  expect(result.current.show).toBe(false)
  await hostAnswers()
  return result
}

// Whole calendar days count: at half past midnight on the 8th, a mark from the 7th is one day old.
// For seven days, the 2nd is 6 days back and hides the prompt, the 1st is 7 back and does not.
test.each([
  [undefined, 1, true],
  ['2024-05-08', 1, false],
  ['2024-05-07', 1, true],
  ['2024-05-02', 7, false],
  ['2024-05-01', 7, true],
  ['yesterday', 1, true],
])('marked %s, for %i days: %s', async (date, expireDays, shows) => {
  if (date) setCacheData('tip_1001', { date })
  expect((await open({ storageKey: 'tip', expireDays })).current.show).toBe(shows)
})

// An id of 0 or below is refused before any mark is read; an empty one is no number and passes.
test.each([
  ['0', false],
  ['', true],
])('for the member "%s": %s', async (u, shows) => {
  expect((await open({ storageKey: 'tip' }, u)).current.show).toBe(shows)
})

test('a marked prompt hides now and at the next visit; one without a key never does', async () => {
  const prompt = await open({ storageKey: 'tip' })
  act(() => prompt.current.markAsShown())
  expect(prompt.current.show).toBe(false)
  expect((await open({ storageKey: 'tip' })).current.show).toBe(false)
  expect((await open({ storageKey: 'tip' }, '1002')).current.show).toBe(true)

  const keyless = await open({})
  act(() => keyless.current.markAsShown())
  expect(keyless.current.show).toBe(true)
})
