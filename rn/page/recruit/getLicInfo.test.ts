/*
 * Checks which seat getLicInfo picks from stored JSON: the last license with role 3 or 4 wins, and
 * role 1 counts only when no license has either.
 */
import { expect, test } from 'vitest'
import { getLicInfo } from '@/page/recruit/getLicInfo'

const seated = (...license: [id: number, role_id: unknown[]][]) => ({
  currentTeam: { co_id: 3, license: license.map(([id, role_id]) => ({ id, role_id })) },
})
const seat = (license: object) => ({ license, data_version: '4.1', co_id: 3 })

test.each<[unknown, object]>([
  [undefined, {}],
  [[1, 2], {}],
  [{}, { license: {}, data_version: '4.1' }],
  [seated([7, [1]], [8, [4]], [9, [1, 2]]), seat({ id: 8, role_id: [4] })],
  [seated([7, [3]], [8, [4]]), seat({ id: 8, role_id: [4] })],
  [seated([7, [1]], [9, [1, 2]]), seat({ id: 9, role_id: [1, 2] })],
  [seated([7, ['3']], [8, [2]]), seat({})],
])('the seat in %j', (kept, info) => {
  // JSON.stringify(undefined) is undefined, so the first case hands over no text at all.
  expect(getLicInfo(JSON.stringify(kept))).toEqual(info)
})
