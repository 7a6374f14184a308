/*
 * Checks that only neighbours are grouped: the last "a" of "aaba" starts a run of its own.
 */
import { expect, test } from 'vitest'
import { handleHistoryData } from '@/core/share/handleHistoryData'

test.each([
  ['', ['']],
  ['aaba', ['aa', 'b', 'a']],
])('"%s" falls into the runs %j', (days, runs) => {
  const list = [...days].map(day => ({ day }))
  expect(handleHistoryData(list, 'day').map(run => run.map(({ day }) => day).join(''))).toEqual(runs)
})
