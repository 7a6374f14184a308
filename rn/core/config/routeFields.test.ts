/*
 * Checks how the fields of a route record and those of its query are merged, and which wins when
 * both hold a name. `plainReq` lets the query win, while `readRoute` and the compatibility getters
 * prefer the record. The last tests feed generated route records to the code that reads them, and
 * try the forms a reply may give a list in.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { getCompatibleArray } from '@/core/config/getCompatibleArray'
import { isSelf } from '@/core/config/isSelf'
import { getReqFieldCompatibility, getReqFieldsCompatibility, plainReq, readRoute } from '@/core/config/routeFields'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'
import { setCurrentPage } from '@/core/page/currentPage'
import { closePageTrack, linkPathFrom, openPageTrack } from '@/core/page/PageTrack'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'
import { addTrace } from '@/core/tracking/addTrace'
import { ping } from '@/core/tracking/ping'

/**
 * `from` and `count` stand in both places with different values, so a result shows its source: "q"
 * and "5" from the query, "above" and 0 from the record.
 */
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
  // `missing` does come through `plainReq`, since undefined counts as plain; `toEqual` passes over
  // keys that hold undefined.
  expect(plainReq(fields)).toEqual({ component: 'A', id: '3', from: 'q', count: '5', none: null, yes: true })
  expect(plainReq()).toEqual({})
})

test('one field from either place, that on the record first', () => {
  const keys = ['id', 'from', 'count', 'none', 'nowhere']
  expect(getReqFieldsCompatibility(route, keys)).toEqual({ id: '3', from: 'above', count: 0, none: null })
  expect(getReqFieldsCompatibility(route, 'id' as never)).toEqual({})
  expect(getReqFieldCompatibility(undefined, 'id')).toBeUndefined()
})

test('what a page was opened with is put right: links write everything as text, pages hand over anything', () => {
  const fields = record({ from: text, count: number, isNew: flag, extra: text, id: text })
  // An undefined `count` is dropped before the merge, so the query's "5" shows through and is read
  // as the number 5.
  const opened = { ...route, count: undefined, query: { ...route.query, isNew: '0' } }
  expect(readRoute(opened, fields)).toMatchObject({ from: 'above', count: 5, isNew: false, id: '3' })
  expect(readRoute(opened, fields).extra).toBeUndefined()
  expect(readRoute(undefined, fields)).toEqual({})
})

test('no route record is too odd for those who read it', () => {
  const odd = fc.oneof(fc.jsonValue(), fc.json())
  const linkPath = fc.record({ linkPath: odd })
  const data = fc.oneof(
    odd,
    linkPath,
    linkPath.map(fields => JSON.stringify(fields)),
  )
  const fields = fc.record({ query: odd, data, uid: odd, from: odd, trackParams: odd }, { requiredKeys: [] })
  // Most of these calls have no expectation: the property holds as long as none of them throws.
  fc.assert(
    fc.property(fields, fields => {
      const req = { ...fields, component: 'A' } as RouteRecord
      const page = { auth_info: { u: '1001' }, req, react_id: 'odd' }
      setCurrentPage(page)
      openPageTrack(page)
      plainReq(req)
      isSelf(req.uid)
      getSrcBizScene(page)
      addTrace('a', req)
      ping('shown', { req })
      expect(linkPathFrom('odd')?.[0]).toEqual({ react_id: 'odd', component: 'A' })
      // Each run uses the same react_id, so its track is closed before the next run opens one.
      closePageTrack('odd')
    }),
  )
})

// An object with numbered keys is no array, so it gives the empty list, as null and a bare text
// do.
test.each([
  [[1], [1]],
  [{ list: [1] }, [1]],
  [{ list: { 0: 1 } }, []],
  [null, []],
  ['list', []],
])('the list in %o', (value, list) => {
  expect(getCompatibleArray(value, 'list')).toEqual(list)
})
