/*
 * Drives the functions that open pages against a test host and looks at the page that ends up in
 * front, or at the whole stack. The cases cover web addresses and app routes, data given as a
 * record or as JSON text, the link path added for the app's own screens, refused targets, the
 * throttle, and hosts that lack newer calls. Opening takes effect later, so the results are
 * polled.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import fc from 'fast-check'
import { expect, test, vi } from 'vitest'
import { openRNPage, openSchema, openSchemaThrottle, openWebPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { openPageTrack } from '@/core/page/PageTrack'

const options = { show_search_title: 1, search_hint: '搜索职位/技能/公司' }

test.each([
  ['https://web.kelto.example/search', options, { kind: 'web', req: { data: options } }],
  ['https://web.kelto.example/search', undefined, { kind: 'web', target: 'https://web.kelto.example/search' }],
  [
    'vornkelto://feeddetail?id=7',
    { feed: { id: 7 } },
    { target: 'FeedDetailPage', req: { data: { feed: { id: 7 } } } },
  ],
  ['vornkelto://feeddetail?id=7', '{"feed":{"id":7}}', { req: { query: { id: '7' }, data: { feed: { id: 7 } } } }],
  ['vornkelto://rct?component=Some&id=7', undefined, { target: 'Some', req: { query: { id: '7' } } }],
])('%s with %j opens, and then calls back', async (target, data, page) => {
  const host = startHost()
  const done = vi.fn()
  openSchema('', target, data, done)
  // The callback must not run within the call itself, not even for a web page, where a timer
  // stands in for the host's answer.
  expect(done).not.toHaveBeenCalled()
  await expect.poll(() => done.mock.calls).toHaveLength(1)
  expect(host.pages.front).toMatchObject(page)
})

test('an opened screen learns by which pages the member came', async () => {
  const host = startHost()
  // The link path is looked up by the opener's `react_id`, so the calls below must pass this same
  // id to get one.
  openPageTrack({ auth_info: { u: '1' }, react_id: 'here', req: { component: 'Here' } })
  const linkPath = [{ react_id: 'here', component: 'Here' }]

  for (const route of ['vornkelto://rct?component=Some', 'vornkelto://feeddetail?id=7']) {
    // Both forms must arrive alike: a text is parsed, gets the link path and is written as JSON
    // again.
    for (const data of [{ feed: 1 }, '{"feed":1}']) {
      openSchema('here', route, data)
      await expect.poll(() => host.pages.front?.req.data).toEqual({ feed: 1, linkPath })
      host.pages.close()
    }
  }
  openRNPage({ react_id: 'here' }, 'Other', { subjectId: 3 }, { gossip: 2 })
  await expect.poll(() => host.pages.front?.req).toMatchObject({ subjectId: 3, data: { gossip: 2, linkPath } })
  // Here the data lies within the parameters. `openRNPage` falls back to it when its fourth
  // argument is missing.
  openRNPage({ react_id: 'here' }, 'Third', { data: { gossip: 2 } })
  await expect.poll(() => host.pages.front?.req).toEqual({ component: 'Third', data: { gossip: 2, linkPath } })
  // Its page reads a text.
  openRNPage({ react_id: 'here' }, 'Fourth', { data: '{"gossip":2}' })
  // The texts are compared exactly, so the order of keys counts: `linkPath` is added after the
  // caller's own fields.
  const text = JSON.stringify({ gossip: 2, linkPath })
  await expect.poll(() => host.pages.front?.req).toEqual({ component: 'Fourth', data: text })
})

test('only app routes and web addresses open; the rest does not keep the next tap waiting', async () => {
  const host = startHost()
  // Mixes chosen addresses with arbitrary values. The object whose `toString` is 0 throws when
  // turned into a string, so the type has to be checked before anything else is done with a
  // target.
  const target = fc.oneof(
    fc.constantFrom('javascript:alert(1)', ' javascript:alert(1)', 'file:///data/app', 'intent://pay', 'http:', 42, {
      toString: 0,
    }),
    fc.jsonValue(),
    fc.string(),
  )
  // There is no assertion inside the property: it fails if a call throws. Whether something was
  // opened shows in the log at the end.
  fc.assert(
    fc.property(target, fc.jsonValue(), (target, data) => {
      for (const open of [openSchema, openSchemaThrottle]) open('', target as string, data as object)
      openWebPage(target as string)
    }),
  )
  // A refused target returns before the time of the last opening is set, so this tap passes
  // although it follows within the 500 ms.
  openSchemaThrottle('', 'vornkelto://rct?component=Some')
  await expect.poll(() => host.pages.pages.map(({ target }) => target)).toEqual(['Some'])
  expect(host.log.entries).toHaveLength(1)
})

test('a double tap opens one page, a later tap another', async () => {
  const host = startHost()
  const tap = () => openSchemaThrottle(currentPage, 'vornkelto://rct?component=Some')
  tap()
  tap()
  // Twice the throttle time of 500 ms, so the third tap counts as a new one.
  passTime(1000)
  tap()
  await expect.poll(() => host.pages.pages.map(({ target }) => target)).toEqual(['Some', 'Some'])
})

test('an older host opens what it can', async () => {
  // Without these calls the first two lines open nothing, the route opens without its data, and
  // the web page gets its data through `open_web`. That leaves three pages from five calls.
  const host = startHost({ without: ['open_schema_v2', 'open_web_with_data', 'open_rn_page'] })
  openRNPage('', 'Some')
  openSchema('', undefined)
  openSchema('', 'vornkelto://feeddetail?id=7', { feed: {} })
  openSchema('', 'https://web.kelto.example/', options)
  openWebPage('https://web.kelto.example/bizjobs/company', '企业号')
  await expect
    .poll(() => host.pages.pages)
    .toMatchObject([{ target: 'FeedDetailPage' }, { kind: 'web', req: { data: options } }, { title: '企业号' }])
})
