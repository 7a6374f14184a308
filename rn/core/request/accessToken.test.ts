import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import * as formPost from '@/core/request/formPost'
import * as jobRequest from '@/core/request/jobRequest'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { kt_get, kt_post } from '@/core/request/kt_get'
import * as ktRequest from '@/core/request/ktRequest'
import { n_fetch } from '@/core/request/n_fetch'
import { postWithPingProfile } from '@/core/request/postWithPingProfile'
import { parse_json } from '@/core/request/readReply'
import { requestCacheFetcher } from '@/core/request/requestCacheFetcher'
import { appendParams } from '@/core/util/urls'

const { ktGet, ktPost, get, post } = ktRequest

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
  const watch =
    <Args extends unknown[]>(send: (...args: Args) => unknown) =>
    (...args: Args) => {
      sent.push(JSON.stringify(args))
      return send(...args)
    }
  const { KeltoNative } = NativeModules
  if (KeltoNative.sendRequest) KeltoNative.sendRequest = watch(KeltoNative.sendRequest)
  globalThis.fetch = watch(globalThis.fetch) as typeof fetch

  const addresses = [`${AppConfig.online_url}feed/v6/home_feeds`, 'https://ads.example/show?sign=1']
  await Promise.allSettled(
    addresses.flatMap(address => roads.map(ask => ask(appendParams(address, member), { ...member, page: 0 }))),
  )

  expect(sent).toHaveLength(2 * roads.length)
  const [own, foreign] = addresses.map(address => sent.filter(args => args.includes(address.split('?')[0] ?? '')))
  expect(String(own)).toContain(token)
  expect(foreign).toHaveLength(roads.length)
  expect(String(foreign)).not.toContain(token)
  expect(String(foreign)).not.toContain('\\"add_common_params\\":true')

  expect(log.entries.length).toBeGreaterThan(roads.length)
  expect(JSON.stringify(log.entries)).not.toContain(token)
  for (const { mock } of consoles) expect(JSON.stringify(mock.calls)).not.toContain(token)
})
