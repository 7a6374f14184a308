import { expect, test } from 'vitest'
import { getCompatibleArray } from '@/core/config/getCompatibleArray'
import { getReqFieldCompatibility, getReqFieldsCompatibility, plainReq } from '@/core/config/routeFields'

const route = {
  component: 'A',
  from: 'above',
  count: 0,
  none: null,
  extra: {},
  query: { id: '3', from: 'q', count: '5' },
}

test('the plain fields of a route, those of its query over them', () => {
  const fields = { ...route, list: [1], open: () => {}, missing: undefined, yes: true }
  expect(plainReq(fields)).toEqual({ component: 'A', id: '3', from: 'q', count: '5', none: null, yes: true })
  expect(plainReq()).toEqual({})
})

test('one field from either place, that on the record first', () => {
  const keys = ['id', 'from', 'count', 'none', 'nowhere']
  expect(getReqFieldsCompatibility(route, keys)).toEqual({ id: '3', from: 'above', count: 0, none: null })
  expect(getReqFieldsCompatibility(route, 'id' as never)).toEqual({})
  expect(getReqFieldCompatibility(undefined, 'id')).toBeUndefined()
})

test.each([
  [[1], [1]],
  [{ list: [1] }, [1]],
  [{ list: { 0: 1 } }, []],
  [null, []],
  ['list', []],
])('the list in %o', (value, list) => {
  expect(getCompatibleArray(value, 'list')).toEqual(list)
})
