/*
 * Checks how a route decides the tab's look and its first tab, and what a tracking record of the
 * tab holds. The first two tests call plain functions, while the last needs a host whose log it
 * can read.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import { getInitSelectTab, isNetworkUseV7Style, isNetworkUseV7UpdateStyle } from '@/page/network/networkTabs'

// Look 2 counts as V7 as well, so it gives true twice. The third row has 1 on the route and 2 in
// the query, and the 2 is still found because both places are searched.
test.each<[Partial<RouteRecord> | undefined, isV7: boolean, isUpdate: boolean]>([
  [{ isV7: 1 }, true, false],
  [{ query: { isV7: '2' } }, true, true],
  [{ isV7: 1, query: { isV7: '2' } }, true, true],
  [{ isV7: 3 }, false, false],
  [undefined, false, false],
])('the look that %j asks for', (route, isV7, isUpdate) => {
  expect([isNetworkUseV7Style(route), isNetworkUseV7UpdateStyle(route)]).toEqual([isV7, isUpdate])
})

test('only an older tab opens first', () => {
  // The route's newuser may not open first, so the search goes on to the query's major.
  expect(getInitSelectTab({ init_type: 'newuser', query: { init_type: 'major' } })).toBe('major')
  expect(getInitSelectTab({ init_type: 'hometown' })).toBe('hometown')
  expect(getInitSelectTab()).toBe('recommend')
})

test('a record of the tab carries its address and its look, which the caller may replace', () => {
  const { log } = startHost()
  const handed = { uinfo: { name: '周亦棠' } }
  const req = { from: 'a', isV7: 1, query: { from: 'b', tab: 'x' }, data: handed }
  network_ping_v7({ event_name: 'show', req, isV7: 0 })
  // Without a name nothing is recorded, hence two entries for three calls.
  network_ping_v7({ event_name: '', req })
  network_ping_v7({ event_name: 'bare', req: {} })
  expect(log.entries.map(({ title, detail }) => [title, detail])).toEqual([
    ['show', { from: 'b', page_url: 'vornkelto://rct?from=a&tab=x&isV7=1', isV7: 0, isV7_2: false }],
    ['bare', { page_url: 'vornkelto://rct?', isV7: false, isV7_2: false }],
  ])
})
