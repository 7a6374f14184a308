/*
 * Checks what a request of the app turns into on its way through the test host: the path and query
 * that the demo API is asked for, the answer the app gets back, and the record left in the log.
 * Each test hands in a mocked fetch, so nothing leaves the process.
 */
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { createTestHost } from '../testHost'

/**
 * Builds a new Response for each call, as a body can be read only once.
 */
const reply = (body: object, status = 200) => vi.fn(async () => new Response(JSON.stringify(body), { status }))

test.each([
  [
    `${AppConfig.online_url}feed/v6/home?page=0`,
    true,
    '/open/feed/v6/home',
    ['access_token', 'channel', 'page', 'u', 'version'],
  ],
  [`${AppConfig.node}sdk/a?x=%26`, false, '/web/sdk/a', ['x']],
])('%s is asked of the demo API', async (url, add_common_params, path, names) => {
  const request = reply({ result: 'ok' })
  const { KeltoNative, log } = createTestHost({ mood: 'slow' }, request)
  const answer = await KeltoNative.sendRequest?.(
    url,
    JSON.stringify({ method: 'POST', body: 'a=1', add_common_params }),
  )

  const [asked, init] = request.mock.calls[0] as unknown as [string, RequestInit]
  // The address asked for is only a path, and URL needs a base to parse it; the host name given
  // here is not compared.
  const { pathname, searchParams } = new URL(asked, 'http://phone')
  // The first row keeps its own page=0 and gains the four common names, while the second has the
  // flag off and keeps x alone.
  expect([pathname, [...searchParams.keys()].sort()]).toEqual([path, names])
  expect(init).toMatchObject({ method: 'POST', body: 'a=1', headers: { 'x-mood': 'slow' } })
  expect(answer).toMatchObject({ data: '{"result":"ok"}', http_code: 200 })
  expect(log.entries).toMatchObject([{ kind: 'request', title: `POST ${path}`, failed: false }])
  // The record holds the address without its query, so the common parameters added on sending must
  // not turn up in it.
  expect(JSON.stringify(log.entries)).not.toContain('session-')
})

test('a reply that says no is marked, and handed over as it is', async () => {
  // An HTTP error is still an answer, so the promise resolves. Either the 404 or the result 'fail'
  // would be enough to mark the record as failed.
  const { KeltoNative, log } = createTestHost({}, reply({ result: 'fail', error_msg: '没有' }, 404))
  expect(await KeltoNative.sendRequest?.(`${AppConfig.online_url}a`, '{}')).toMatchObject({ http_code: 404 })
  expect(log.entries).toMatchObject([{ title: 'GET /open/a', failed: true }])
})

test.each([
  ['offline', `${AppConfig.online_url}a`],
  ['normal', 'https://elsewhere.example/a'],
] as const)('mood %s, %s: a lost connection, and nobody is asked', async (mood, url) => {
  const request = reply({ result: 'ok' })
  const { KeltoNative, log } = createTestHost({ mood }, request)
  await expect(KeltoNative.sendRequest?.(url, '{}')).rejects.toMatchObject({
    message: '网络连接失败，请检查网络',
    code: expect.any(String),
    responseText: '',
  })
  // Both rows throw before the request is made, one for the mood and one for an address without a
  // known prefix, yet both are logged.
  expect(request).not.toHaveBeenCalled()
  expect(log.entries).toMatchObject([{ failed: true }])
})
