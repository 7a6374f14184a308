/*
 * Sends records through the different tracking senders and compares what reaches the host or
 * fetch. Most tests start a host, call the senders, and read the log through recordsOf, which
 * waits for the host first. Fetch is mocked wherever web addresses may be requested, so no request
 * leaves the test. Beyond names and fields, the tests cover odd server data, hidden access tokens
 * and records that cannot be written.
 */
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import fc from 'fast-check'
import { observable } from 'mobx'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { sendExposure } from '@/core/exposure/exposureRecord'
import { currentPage } from '@/core/page/currentPage'
import { openPageTrack } from '@/core/page/PageTrack'
import { themes } from '@/core/theme/Theme'
import { ping, ping_by_key, ping_catch_error, ping_profile, pingbackV2, pingEvent } from '@/core/tracking/ping'
import { pingback } from '@/core/tracking/pingback'
import { batchpingback, getPingSchema, logSchema, logV2, mergePings, trackSchemaUrls } from '@/core/tracking/pingUrls'
import { getItemCustomPings, processPingList } from '@/core/tracking/processPings'
import { trackBeginEvent, trackEndEvent } from '@/core/tracking/timedEvents'
import { trackEvent } from '@/core/tracking/trackEvent'

/** The records that the host has got, once it has worked off all calls. */
async function recordsOf(host: ReturnType<typeof startHost>) {
  await hostRests()
  return host.log.entries.filter(({ kind }) => kind === 'track').map(({ title, detail }) => [title, detail])
}

const page = { react_id: '1', req: { component: 'FeedDetailPage', query: { fr: 'home' }, long: {} } }

test('each sender delivers its record under its name', async () => {
  const host = startHost()
  ping({ event_name: 'one', req: page.req, extra: { a: 1 } })
  ping('two', { a: 1 })
  pingEvent(page, 'three', { fr: 'own' })
  pingbackV2('four', { context: page, a: 1 })
  ping_by_key('five', { a: 1 })
  // Without fields this sender leaves no record, so 'absent' is missing from the expected list.
  ping_by_key('absent')
  ping_profile({ event_name: 'six', extra: { a: 1 } })
  ping_profile({ event_name: 'seven', extra: { a: 1 }, noStringify: true })
  // The ampersand has to arrive as part of the value, and the null field has to be gone: the
  // record is just tab with 'a&b'.
  logV2(page, 'eight', { tab: 'a&b', none: null })
  logV2('', '', { tab: 'nameless' })
  logV2(7, 'nine')
  trackBeginEvent('span', '51301', { tab: 'home' }, false)
  // A span is found by event and key together, so 51302 closes nothing. The next call closes 51301
  // and deletes it, which leaves the last call without effect. One 'span' record results, with the
  // fields of both its beginning and its end.
  trackEndEvent('span', '51302')
  trackEndEvent('span', '51301', { position: 3 })
  trackEndEvent('span', '51301')

  // Senders that are given the page or its request add these two fields. In 'three' the caller's
  // own fr replaces 'home', and 'eight' shows that logV2 adds neither.
  const way = { component: 'FeedDetailPage', fr: 'home' }
  // The order is compared too: 'span' stands before 'eight' and 'nine', although logV2 was called
  // earlier.
  expect(await recordsOf(host)).toEqual([
    ['one', { ...way, extra: { a: 1 } }],
    ['two', { a: 1 }],
    ['three', { ...way, fr: 'own' }],
    ['four', { ...way, a: 1 }],
    ['five', { a: 1 }],
    ['six', { extra: { a: 1 } }],
    ['seven', { extra: { a: 1 } }],
    ['span', { tab: 'home', position: 3, duration: expect.any(Number) }],
    ['eight', { tab: 'a&b' }],
    ['nine', {}],
  ])
})

test('server pings are fired once each: links by the host, web addresses by a request', async () => {
  const host = startHost()
  // The request is made to fail, as it would without a network; its call is still counted.
  const fetch = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))

  // The web address stands on both sides of the merge and the list has an empty place, yet one
  // request and one 'a' are expected.
  logSchema(
    '',
    mergePings('https://ads.example/show', ['vornkelto://pingv2?event=a&tab=1', '', 'https://ads.example/show']),
  )
  logSchema('fake_ping_id', getPingSchema('b'))
  // A mobx list has to work like a plain array.
  batchpingback(observable(['vornkelto://pingv2?event=c']), page)
  trackSchemaUrls(['vornkelto://pingv2?event=d'])
  // Neither missing pings nor an empty list may send anything.
  logSchema('')
  batchpingback([], page)

  expect(fetch.mock.calls).toEqual([['https://ads.example/show']])
  expect(await recordsOf(host)).toEqual([
    ['a', { tab: '1' }],
    ['b', {}],
    ['c', {}],
    ['d', {}],
  ])
})

test('whatever the server gives as pings and fields, nothing fails', () => {
  const sent = vi.fn()
  startHost()
  // The sink parses each record, so that the check at the end sees the value itself and not its
  // text.
  NativeModules.KeltoNative.log_v2_track_event = (_name: string, record: string) => sent(JSON.parse(record))
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  openPageTrack({ auth_info: { u: '1' }, ...page, req: { component: 'A' } })
  const context = { auth_info: { u: '1' }, react_id: '1', req: { component: 'A' }, crt: 0, theme: themes.light }
  const scope = { eventModel: { page: '', module: '' }, extra: {} }

  // The fields are null in some runs, and the pings may be any JSON value: a number, null, an
  // object or a nested list.
  fc.assert(
    fc.property(fc.jsonValue(), fc.option(fc.dictionary(fc.string(), fc.jsonValue())), (given, fields) => {
      const pings = given as string[]
      logSchema('', pings)
      logSchema('', mergePings(given as string, pings))
      getItemCustomPings(pings, 'search_result_recent')
      // processPingList calls findIndex straight away, so it needs an array, but the entries may
      // be anything.
      if (Array.isArray(given)) processPingList(pings, 'show')
      for (const send of [trackEvent, ping_by_key]) send('a', fields)
      logV2(page, 'a', fields)
      sendExposure('show', { event: given as string, extra: fields ?? undefined }, context, scope)
    }),
    { numRuns: 500 },
  )
  // trackEvent puts an empty object in place of null fields, so a bare null must not arrive.
  expect(sent).not.toHaveBeenCalledWith(null)
})

test('no record carries an access token, whichever way it got there', async () => {
  const host = startHost()
  const fetch = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response())
  const { access_token } = currentPage.auth_info
  // This token differs from the current one, so a search for the current value alone would not
  // find it.
  const older = { access_token: 'older+token' }
  const address = `https://web.example/page?${new URLSearchParams(older)}&access_token=${access_token}&id=7`
  // The tokens sit in a nested object, in JSON within a string, in the query of an address, and
  // under a field with another name.
  const fields = {
    auth_info: currentPage.auth_info,
    text: JSON.stringify({ older }),
    address,
    token: access_token,
    id: 7,
  }

  for (const send of [trackEvent, ping, ping_by_key, pingback]) send('a', fields)
  ping({ event_name: 'a', req: { component: 'A', from: address } })
  ping_profile({ event_name: 'a', extra: fields })
  ping_catch_error({ error_from: 'a', e: Object.assign(new Error(address), fields) })
  logV2('', 'a', fields)
  logSchema('', [getPingSchema('a', fields), address])

  const records = JSON.stringify([await recordsOf(host), host.log.entries, fetch.mock.calls])
  expect(records).not.toContain(access_token)
  // URLSearchParams writes the plus sign as %2B, so both spellings are looked for.
  expect(records).not.toMatch(/older.token|older%2Btoken/)
  // Dropping whole records would also pass the checks above. The harmless id must therefore
  // survive in more than eight places, as a JSON field, with or without escaped quotes, or in a
  // query.
  expect(records.match(/"?id\\*"?(:|=)7/g)?.length).toBeGreaterThan(8)
})

test('a record that cannot be written, or a host without a sink, harms nobody', () => {
  // An object that holds itself cannot be written as JSON. The test has no expectations: it passes
  // if nothing throws.
  const circle: Record<string, unknown> = {}
  circle.self = circle
  ping('a', circle)
  ping_catch_error({ error_from: 'a', e: circle })

  // trackEvent returns early when the host lacks this method.
  startHost({ without: ['log_v2_track_event'] })
  ping('a')
})
