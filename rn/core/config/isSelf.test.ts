/*
 * Checks whose id `isSelf` takes for the member's own, on pages set up by `open` with a signed-in
 * id and route fields.
 */
import { expect, test } from 'vitest'
import { isSelf } from '@/core/config/isSelf'
import { setCurrentPage } from '@/core/page/currentPage'

const open = (u: string, fields: object = {}) =>
  setCurrentPage({ auth_info: { u }, req: { component: 'Profile', ...fields }, react_id: '1' })

test.each([
  [1001, true],
  ['1001', true],
  [{ id: 1001 }, true],
  [{ id: 1002 }, false],
  [undefined, false],
  [null, false],
])('%o: %s', (member, own) => {
  // The route names 1002, so a true answer must come from the argument matching the signed-in
  // 1001.
  open('1001', { uid: 1002 })
  expect(isSelf(member)).toBe(own)
})

test('everything on the member’s own page is, and nothing while nobody is signed in', () => {
  open('1001', { uid: 1001 })
  expect(isSelf(1002)).toBe(true)
  open('1001', { query: { uid: '1001' } })
  expect(isSelf()).toBe(true)
  open('', { uid: '' })
  expect(isSelf('')).toBe(false)
})
