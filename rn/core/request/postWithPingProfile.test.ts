/*
 * Posts a profile form against a stubbed `fetch` and checks both what the caller gets and the one
 * event that is reported. `serve` sets the reply and checks the request on its way, `save` posts
 * with a fixed context, and the native stub gathers events in `tracked`, which each test starts
 * empty.
 */
import { NativeModules } from 'react-native'
import { beforeEach, expect, test } from 'vitest'
import { postWithPingProfile } from '@/core/request/postWithPingProfile'

const url = 'https://open.kelto.example/api/user/v3/update_bg?t=3&access_token=secret&u=7'
const context = { req: { component: 'WorkExp', from: 'me', query: { scene: 'guide', from: 'web' } } }

let tracked: [string, Record<string, unknown>][]

beforeEach(() => {
  tracked = []
  NativeModules.KeltoNative.log_v2_track_event = (name: string, record: string) =>
    tracked.push([name, JSON.parse(record)])
})

function serve(reply: object) {
  globalThis.fetch = async (_url, options) => {
    // The nested `infos` is written as the JSON text `{}`, which is percent-encoded to `%7B%7D`.
    expect(options).toMatchObject({ method: 'POST', body: 'infos=%7B%7D' })
    return new Response(JSON.stringify(reply))
  }
}

const save = () =>
  postWithPingProfile({ url, body: { infos: {} }, context, key: 'delete', event_name: 'exp_req', pingExtra: { a: 1 } })

/**
 * `from` is `web` in the query and `me` on the route itself, and the route's own field wins in
 * `page_url`. The reported `url` has lost its `access_token` but keeps `t` and `u`.
 */
const extra = {
  api_url: 'https://open.kelto.example/api/user/v3/update_bg',
  page_url: 'vornkelto://rct?scene=guide&from=me&component=WorkExp',
  url: 'https://open.kelto.example/api/user/v3/update_bg?t=3&u=7',
  body: { infos: {} },
  scene: 'guide',
  a: 1,
}

test.each([
  [{ result: 'ok', user: 1 }, { user: 1 }, 'ok'],
  [{ error_msg: '太'.repeat(120), level: 2 }, { msg: '太'.repeat(120), level: 2 }, '太'.repeat(120)],
  [{ code: 20002 }, { msg: '登录信息已过期,请重新登录栖栖' }, '登录信息已过期,请重新登录栖栖'],
])('%j: handed on, and reported', async (reply, outcome, value) => {
  serve(reply)
  expect(await save().catch(error => error)).toMatchObject(outcome)

  // A text of 120 characters stays whole in `value` but is cut to 100 in `extra.error`.
  const error = value === 'ok' ? {} : { error: value.slice(0, 100) }
  expect(tracked).toMatchObject([['exp_req', { scene: 'request', event: 'click', key: 'delete', value }]])
  expect(JSON.parse(String(tracked[0]?.[1].extra))).toEqual({ ...extra, ...error })
})

test('without a connection the failure still has a text for the member', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'))
  await expect(save()).rejects.toMatchObject({ msg: '网络连接失败，请检查网络' })
  expect(tracked).toMatchObject([['exp_req', { value: '网络连接失败，请检查网络' }]])
})

test('without a page nothing is sent', async () => {
  const request = postWithPingProfile({ url, context: {} as typeof context, event_name: 'exp_req' })
  await expect(request).rejects.toThrow('postWithPingProfile: url和context(必须包含req)必填')
  expect(tracked).toEqual([])
})
