/*
 * Sends a member's credentials through the listed request functions and the listed exits of the
 * app, then searches what left for the token. The first test wraps the host's sendRequest and the
 * script's fetch, so that both transports write into one list, and compares an own address with a
 * foreign one; it searches the logs and consoles too. The second replaces one host method by a
 * mock and reads its first call. Both begin with startHost, whose member supplies the credentials,
 * and put their wrappers in place before anything is sent.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { broadcast } from '@/core/events/broadcast'
import { sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { openSchema, openWebPage } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { setCurrentPage } from '@/core/page/currentPage'
import * as formPost from '@/core/request/formPost'
import * as jobRequest from '@/core/request/jobRequest'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { kt_get, kt_post } from '@/core/request/kt_get'
import * as ktRequest from '@/core/request/ktRequest'
import { n_fetch } from '@/core/request/n_fetch'
import { postWithPingProfile } from '@/core/request/postWithPingProfile'
import { parse_json } from '@/core/request/readReply'
import { requestCacheFetcher } from '@/core/request/requestCacheFetcher'
import { nativeShare } from '@/core/share/nativeShare'
import { shareToChannel } from '@/core/share/shareToChannel'
import { logV2 } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { appendParams } from '@/core/util/urls'

const { ktGet, ktPost, get, post } = ktRequest

const adAddress = 'https://ads.example/show'

/** Ways in which it may lie deeper in what callers hand over. */
const nested = (member: AuthInfo) => {
  // The member's fields end up in a query, in an object, in a list, as JSON within JSON and in an
  // address within an address. A filter that looks only at the top-level keys would let the token
  // through.
  const address = appendParams('https://web.kelto.example/a?b=1', member)
  const record = { id: 7, auth_info: member, list: [address], text: JSON.stringify({ inner: JSON.stringify(member) }) }
  return { ...record, back: appendParams('https://web.kelto.example/back', { address, record }) }
}

/** Every way to send a request, each with an address and the fields that go with it. */
const roads: ((url: string, fields: object) => Promise<unknown>)[] = [
  kel_get,
  kel_post,
  kt_get,
  kt_post,
  ktGet,
  ktPost,
  get,
  post,
  jobRequest.get,
  jobRequest.post,
  (url, query) => n_fetch(url, { query }),
  (url, fields) => requestCacheFetcher(appendParams(url, fields)),
  (url, fields) => formPost.get(appendParams(url, fields)).then(parse_json),
  (url, body) => formPost.post(url, { body }).then(parse_json),
  (url, body) =>
    postWithPingProfile({
      url,
      body,
      context: { req: { component: 'A', query: body as { u: string } } },
      event_name: 'a',
    }),
]

// Without sendRequest the layers that prefer the host fall back to the script's fetch, so both
// transports are covered. The moods lead into failures, whose logging may quote an address or a
// reply.
test.each<Parameters<typeof startHost>[0]>([
  {},
  { without: ['sendRequest'] },
  { mood: 'captcha' },
  { mood: 'captcha', without: ['sendRequest'] },
  { mood: 'expired' },
  { mood: 'offline' },
])('%j: the access token reaches the two hosts, and nobody else', async switches => {
  const { member, log } = startHost(switches)
  const token = String(member.access_token)
  const consoles = [vi.spyOn(console, 'log'), vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')]

  const sent: string[] = []
  // Writes the arguments down before it passes them on, so a request counts even if it fails
  // afterwards.
  const watch =
    <Args extends unknown[]>(send: (...args: Args) => unknown) =>
    (...args: Args) => {
      sent.push(JSON.stringify(args))
      return send(...args)
    }
  const { KeltoNative } = NativeModules
  // A host without sendRequest must stay without it: a wrapper in its place would make the layers
  // believe that the host can send.
  if (KeltoNative.sendRequest) KeltoNative.sendRequest = watch(KeltoNative.sendRequest)
  globalThis.fetch = watch(globalThis.fetch) as typeof fetch

  const addresses = [`${AppConfig.online_url}feed/v6/home_feeds`, `${adAddress}?sign=1`]
  // Rejections are expected in the failing moods, and allSettled still waits for the rest, so the
  // list is complete when it is read. Only the foreign address, at index 1, gets the nested copies
  // too.
  await Promise.allSettled(
    addresses.flatMap((address, at) =>
      roads.map(ask => ask(appendParams(address, member), { ...member, page: 0, ...(at === 1 && nested(member)) })),
    ),
  )

  // Fifteen roads and two addresses make 30 entries. A road that failed before it sent anything
  // would otherwise let the searches below pass on nothing.
  expect(sent).toHaveLength(2 * roads.length)
  const [own, foreign] = addresses.map(address => sent.filter(args => args.includes(address.split('?')[0] ?? '')))
  // The token has to turn up here, or its absence from the foreign requests would prove little.
  expect(String(own)).toContain(token)
  expect(foreign).toHaveLength(roads.length)
  expect(String(foreign)).not.toContain(token)
  // The backslashes are those of JSON text that was itself an argument: the second JSON.stringify
  // escapes its quotes.
  expect(String(foreign)).not.toContain('\\"add_common_params\\":true')

  // The log must have been written to before a search of it means anything.
  expect(log.entries.length).toBeGreaterThan(roads.length)
  expect(JSON.stringify(log.entries)).not.toContain(token)
  for (const { mock } of consoles) expect(JSON.stringify(mock.calls)).not.toContain(token)
})

/** Every other way out of the app. */
const doors: [what: string, method: string, leave: (fields: { id: number }) => void][] = [
  ['the data of a web page', 'open_web_with_data', fields => openSchema('', adAddress, fields)],
  ['the address of a web page', 'open_web', fields => openSchema('', appendParams(adAddress, fields))],
  ['a titled web page', 'open_web', fields => openWebPage(appendParams(adAddress, fields), '广告')],
  ['a route of the host', 'open_schema', fields => openSchema('', appendParams('vornkelto://websegment', fields))],
  ['a card', 'shareToChannel', fields => shareToChannel('', { card_url: adAddress, ...fields }, 2)],
  [
    'the extra fields of a card',
    'shareToChannel',
    fields => shareToChannel('', { card_url: adAddress }, 2, undefined, fields),
  ],
  ['the share panel', 'native_share_v5', fields => nativeShare({ react_id: '', url: appendParams(adAddress, fields) })],
  ['a tracking record', 'log_v2_track_event', fields => trackEvent('a', fields)],
  ['a ping', 'open_schema', fields => logV2('', 'a', fields)],
  ['a broadcast', 'send_broadcast', fields => broadcast(fields)],
  ['an event for web pages', 'sendBroadcastAtChannel', fields => sendBroadcastAtChannel(4, 'a', fields)],
]

test.each(doors)('no credentials leave through %s', (_, method, leave) => {
  const { member } = startHost()
  // As the server makes them: with signs that each encoding writes in another way.
  setCurrentPage({ auth_info: { ...member, access_token: 'Zq7+/x9==' }, req: { component: '' }, react_id: '' })
  const send = vi.fn()
  for (const module of ['KeltoNative', 'KeltoNativeFeed']) {
    // Only a method that the module already has is replaced, so the mock lands where the app would
    // really call.
    if (NativeModules[module][method]) NativeModules[module][method] = send
  }
  leave(nested({ ...member, access_token: 'Zq7+/x9==' }))
  const [sent] = send.mock.calls.map(args => JSON.stringify(args))
  // `\W+` spans whatever signs stand between name and value, as in `id=7` or `"id":7`. The match
  // shows that ordinary fields still arrive; if nothing was sent, it fails as well.
  expect(sent).toMatch(/id\W+7/)
  // Percent-encoding and JSON escaping may change `+`, `/` and `=`, but not letters and digits, so
  // the first four characters find the token in either form.
  expect(sent).not.toContain('Zq7')
})
