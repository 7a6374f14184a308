/*
 * Checks the helpers that read host answers and work on records and lists. Values go in as
 * literals, and the results are compared by content, or by identity where an object must come
 * through untouched. The last test differs: what has run is remembered outside the test, so its
 * functions need sources that no other test here uses.
 */
import { expect, test, vi } from 'vitest'
import { applyListUpdate, mapJoin, uniqList } from '@/core/util/lists'
import { oneTimeRunner } from '@/core/util/oneTimeRunner'
import { checkData, parseJsonData, removeNulls } from '@/core/util/records'

// A broken inner `data` text costs the whole record: the second row loses its `a` as well. A bare
// number is returned without passing through formatData.
test.each([
  ['{"a":1,"data":"{\\"b\\":2}"}', { a: 1, data: { b: 2 } }],
  ['{"a":1,"data":"{"}', {}],
  ['[1]', [1]],
  ['7', 7],
  ['null', {}],
  ['{', {}],
])('the JSON text %s holds %j', (text, value) => {
  expect(parseJsonData(text)).toEqual(value)
})

test('a host answer is read whether it is text or not', () => {
  const record = { a: 1 }
  expect(checkData(record)).toBe(record)
  expect(checkData('{"a":1}')).toEqual(record)
  expect(checkData('{a')).toBe('{a')
})

test('a record loses what is missing, and nothing else', () => {
  const record = { a: null, b: undefined, c: 0, d: '', e: false }
  removeNulls(record)
  expect(Object.keys(record)).toEqual(['c', 'd', 'e'])
})

test('of items with the same id, the first stays', () => {
  // Ids are compared as texts, so 1 and '1' are one id. By uid the third item repeats the first
  // one's 5.
  const list = [
    { id: 1, uid: 5 },
    { id: '1', uid: 6 },
    { id: 2, uid: 5 },
  ]
  expect(uniqList(list)).toEqual([list[0], list[2]])
  expect(uniqList(list, 'uid')).toEqual([list[0], list[1]])
})

test('separators stand between the items', () => {
  const join = (list: string[]) =>
    mapJoin(
      list,
      (item, at) => `${at}${item}`,
      (a, b, at) => `${at}${a}|${b}`,
    )
  // Item i takes place 2i and the separator before it 2i - 1: 'c', at index 2, gets 4 and its
  // separator 3.
  expect(join(['a', 'b', 'c'])).toEqual(['0a', '1a|b', '2b', '3b|c', '4c'])
  expect(join([])).toEqual([])
})

test('the items that an update means are replaced', () => {
  const list = [
    { id: 1, token: '' },
    { id: 2, token: '' },
  ]
  const unlock = ({ id = 0 }) => ({
    predict: (item: { id: number }) => item.id === id,
    update: (item: { id: number; token: string }, token: string) => ({ ...item, token }),
  })
  const updated = applyListUpdate(list, { id: 2 }, unlock, 't')
  expect(updated).toEqual([list[0], { id: 2, token: 't' }])
  // An item that the update passes over stays the same object, not an equal copy.
  expect(updated[0]).toBe(list[0])
})

test('a function runs once, even when it is made again', () => {
  const count = vi.fn()
  // Each call makes a new function with the same source, and the end of the source is what gets
  // remembered, so the second does not run.
  const makeShow = () => () => count('shown')
  oneTimeRunner(makeShow())
  oneTimeRunner(makeShow())
  oneTimeRunner(() => count('another'))
  expect(count.mock.calls).toEqual([['shown'], ['another']])
  expect(() => oneTimeRunner()).toThrow('getOneTimeRunFun 方法参数错误')
})
