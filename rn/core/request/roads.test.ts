/*
 * Sends the same requests over two roads, the host's `sendRequest` and the script's `fetch`, and
 * compares what is asked, how the promise ends, what the member sees and what is logged. `serve`
 * picks the road by installing or deleting `sendRequest` and notes each request in `asked`;
 * `outcome` builds on it and returns the ending together with what was shown. The lists are shared
 * by all tests and start empty in each, and a test needs `serve`, or a stub of its own, before it
 * asks. The last two tests replace the fixed tables with random replies and texts.
 */
import fc from 'fast-check'
import { NativeModules } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { setCurrentPage } from '@/core/page/currentPage'
import { HOST } from '@/core/request/HOST'
import { get as jobGet } from '@/core/request/jobRequest'
import { kel_get, kel_post } from '@/core/request/kel_get'
import requests, { kt_get, kt_post } from '@/core/request/kt_get'
import { ktGet, ktPost } from '@/core/request/ktRequest'
import { n_fetch } from '@/core/request/n_fetch'
import { requestCacheFetcher } from '@/core/request/requestCacheFetcher'

/**
 * `ktGet` takes the host's road only from version 5.2.63 on, so 6.8.0 leaves the choice to whether
 * `sendRequest` exists. The token reads `secret` so that a later test can search the log for it.
 */
const auth_info = { u: '7', version: '6.8.0', access_token: 'secret' }
const open = 'https://open.kelto.example/api'
const web = 'https://web.kelto.example'

/** What was asked, in order: the address, and what went with it. */
let asked: [url: string, options: Record<string, unknown>][]
let tracked: Record<string, unknown>[]
let shown: unknown[][]
/** Answers what is shown. */
let close: () => void

beforeEach(() => {
  asked = []
  tracked = []
  shown = []
  close = () => {}
  setCurrentPage({ auth_info, req: { component: '' }, react_id: '' })
  Object.assign(NativeModules.KeltoNative, {
    log_v2_track_event: (_name: string, record: string) => tracked.push(JSON.parse(record)),
    dialog_v5_a: (...args: unknown[]) => {
      shown.push(['dialog', args[1], args[3]])
      close = args[6] as typeof close
    },
    banCaptcha: (...args: unknown[]) => {
      shown.push(['captcha', ...args.slice(0, 3)])
      close = args[3] as typeof close
    },
    logout: () => {},
  })
})

const roads = ['host', 'script'] as const

/** Answers every request with the body, on the host's road or the script's. */
function serve(road: (typeof roads)[number], body: unknown, status = 200, times = {}) {
  // A text goes out as it stands, which lets a test answer with HTML; null becomes the body
  // `null`.
  const data = typeof body === 'string' ? body : JSON.stringify(body)
  if (road === 'host') {
    NativeModules.KeltoNative.sendRequest = async (url: string, options: string) => {
      asked.push([url, JSON.parse(options)])
      return { data, http_code: status, ...times }
    }
  } else {
    delete NativeModules.KeltoNative.sendRequest
    globalThis.fetch = async (url, options) => {
      asked.push([String(url), { ...options }])
      return new Response(data, { status })
    }
  }
}

const ok = { result: 'ok' }
const auth = 'u=7&version=6.8.0&access_token=secret'
/**
 * The older layer's `rn_ts_version` has no value here and drops out, so its addresses carry only
 * the two marks that both layers share.
 */
const older = 'rn=1&use_native_net=1'
const marks = `${older}&rn_req_version=1765185891`

// Each row holds the address on the host's road, the one on the script's, and the body of both. On
// the host's road `u` and `access_token` are taken out and `version` stays, while the script adds
// the whole login record itself, even when the caller's parameters repeat it. Null parameters drop
// out, as `c` does. For a foreign address `access_token` is removed and no record is added; a host
// that merely begins like ours is foreign too, since whole origins are compared.
test.each<[string, () => Promise<unknown>, host: string, script: string, body?: string]>([
  [
    'nothing but a path',
    () => kel_get('sdk/jobs/get_job_detail', null, AppConfig.node),
    `${web}/sdk/jobs/get_job_detail?${marks}`,
    `${web}/sdk/jobs/get_job_detail?${auth}`,
  ],
  [
    'a path with a query of its own, and the login record among the parameters',
    () => kel_get('/user/v5/banner?a=1?b', { ...auth_info, c: null, d: '好' }),
    `${open}/user/v5/banner?a=1%3Fb&${marks}&version=6.8.0&d=%E5%A5%BD`,
    `${open}/user/v5/banner?a=1?b&${auth}&${auth}&d=%E5%A5%BD`,
  ],
  [
    'a server path that names a key twice',
    () => kel_get('a?id=1&id=2&u=7'),
    `${open}/a?id=1&id=2&${marks}`,
    `${open}/a?id=1&id=2&u=7&${auth}`,
  ],
  ['a form', () => kel_post('a', { b: '1 2' }), `${open}/a?${marks}`, `${open}/a?${auth}`, 'b=1%202'],
  [
    'a whole address of somebody else',
    () => kel_get(`https://ads.example/a?sign=x/y&access_token=secret`, { ...auth_info, b: 1 }),
    `https://ads.example/a?sign=x/y&${marks}&u=7&version=6.8.0&b=1`,
    `https://ads.example/a?sign=x/y&u=7&version=6.8.0&b=1`,
  ],
  [
    'a form for a host that only looks like ours',
    () => kel_post(`${web}.ads.example/a`, auth_info),
    `${web}.ads.example/a?${marks}`,
    `${web}.ads.example/a`,
    'u=7&version=6.8.0',
  ],
  ['ktGet', () => ktGet('a', { b: 1 }), `${open}/a?${older}&b=1`, `${open}/a?${auth}&b=1`],
  ['ktPost', () => ktPost('a?b=1', { c: 1 }), `${open}/a?b=1&${older}`, `${open}/a?b=1&${auth}`, 'c=1'],
  [
    'ktPost with JSON',
    () => ktPost('a', { c: [1] }, HOST, { headers: { 'Content-Type': 'application/json' } }),
    `${web}/a?${older}`,
    `${web}/a?${auth}`,
    '{"c":[1]}',
  ],
  ['kt_get', () => kt_get('/a', { b: 1 }, HOST), `${web}/a?${marks}&b=1`, `${web}/a?${auth}&b=1`],
  ['kt_post', () => kt_post('a', { b: 1 }), `${open}/a?${marks}`, `${open}/a?${auth}`, 'b=1'],
  ['path first', () => requests.get('a', HOST)({ b: 1 }), `${web}/a?${marks}&b=1`, `${web}/a?${auth}&b=1`],
  ['options', () => requests('a', { method: 'POST' })({ b: 1 }), `${open}/a?${marks}`, `${open}/a?${auth}`, 'b=1'],
  ['a job', () => jobGet('a', { b: 1 }), `${web}/a?${marks}&b=1&use_iap=0`, `${web}/a?${auth}&b=1&use_iap=0`],
  ['n_fetch', () => n_fetch('/a', { query: { b: 1 } }), `${open}/a?${marks}&b=1`, `${open}/a?${auth}&b=1`],
  ['a cache key', () => requestCacheFetcher('sdk/a?b=1'), `${web}/sdk/a?b=1&${marks}`, `${web}/sdk/a?b=1&${auth}`],
  [
    'a cache key with its host',
    () => requestCacheFetcher(['a', requests.devhost()]),
    `${open}/a?${marks}`,
    `${open}/a?${auth}`,
  ],
])('%s: what is asked on either road', async (_what, ask, onHost, onScript, body) => {
  for (const road of roads) {
    serve(road, ok)
    await ask()
  }
  expect(asked.map(([url, options]) => [url, options.body])).toEqual([
    [onHost, body],
    [onScript, body],
  ])
  // `asked[0]` is the request on the host's road. The flag must be false for `ads.example`, or the
  // host would add the login record to a foreign address.
  expect(asked[0]?.[1].add_common_params).toBe(!onHost.includes('ads.example'))
})

/** How a request ends on a road, and what it showed by itself. */
async function outcome(road: (typeof roads)[number], ask: () => Promise<unknown>, reply: unknown, status = 200) {
  serve(road, reply, status)
  shown = []
  const ended = await ask().then(
    value => ({ value }),
    error => ({ error }),
  )
  // `openOnce` shows no second dialog of a name while the first counts as open, so this one is
  // answered before the next request.
  close()
  return { ...ended, shown }
}

const gives = (value: unknown, ...shown: unknown[]) => ({ value, shown })
const fails = (msg: string, err_code: unknown, ...shown: unknown[]) => ({
  error: expect.objectContaining({ msg, message: msg, err_code }),
  shown,
})

/**
 * The four differ in what counts as a failure. A refusal with `error_code` 9 rejects from `main`
 * and `third` but resolves from `whole`; an expired login resolves with nothing from `second` and
 * rejects from `main` and `whole`.
 */
const main = () => kel_get('a')
const second = () => ktGet('a')
const third = () => kt_get('a')
const whole = () => n_fetch('a')

const expired = '登录信息已过期,请重新登录栖栖'
const dialog = (logsOut: boolean) => ['dialog', expired, logsOut]
const captcha = (url: string) => ['captcha', '', 1, url]
const refusal = { result: 'fail', error_code: 9, error_msg: '不行' }
const unknown = (reply: object) => `未知错误: ${JSON.stringify(reply)}`
const added = { http_code: 200, req_path: `${open}/a?${marks}` }

// Each row gives the ending on the host's road, then on the script's. For `main` and `second` the
// code 0 succeeds only on the script's road; the host's fails with -1 when the reply names no
// `error_code`, so `code` 3 becomes -1 there and stays 3 on the script's. The text `'20001'` is an
// expired login on the host's road alone. The captcha's address is empty on the script's road
// because a response made by hand has no `url`.
test.each<[ask: () => Promise<unknown>, reply: object, host: object, script: object, status?: number]>([
  [
    main,
    { result: 'ok', error_code: 20001 },
    gives({ result: 'ok', error_code: 20001, ...added }),
    gives({ result: 'ok', error_code: 20001 }),
  ],
  [main, refusal, fails('不行', 9), fails('不行', 9)],
  [main, { code: 0 }, fails('请求失败', -1), gives({ code: 0 })],
  [
    main,
    { error_code: '20001' },
    fails(expired, '20001', dialog(true)),
    fails(unknown({ error_code: '20001' }), '20001'),
  ],
  [main, { error_code: 20002 }, fails(expired, 20002, dialog(true)), fails(expired, 20002, dialog(false))],
  [
    main,
    { block_info: 1 },
    fails('请求失败', -1, captcha(added.req_path)),
    fails('请求过于频繁，请稍后再试', undefined, captcha('')),
    429,
  ],
  [main, { error_code: 30000 }, fails('请求失败', 30000), fails(unknown({ error_code: 30000 }), 30000)],

  [second, { result: 'ok' }, gives({ result: 'ok' }), gives({ result: 'ok' })],
  [second, { code: 0 }, fails('请求失败', -1), gives({ code: 0 })],
  [second, { code: null }, fails('请求失败', -1), gives({ code: null })],
  [second, { error: '坏了', code: 3 }, fails('请求失败', -1), fails('坏了', 3)],
  [second, { error_code: 20002 }, gives(undefined, dialog(true)), gives(undefined, dialog(false))],
  [
    second,
    { error_code: 30000, block_info: 1 },
    fails('请求失败', 30000),
    fails(unknown({ error_code: 30000, block_info: 1 }), 30000),
  ],

  [third, { code: 5, data: 1 }, gives({ code: 5, data: 1, ...added }), gives({ code: 5, data: 1 })],
  [third, refusal, fails('不行', 9), fails('不行', 9)],

  [whole, refusal, gives({ ...refusal, ...added }), gives(refusal)],
  [whole, { error_code: 20002 }, fails(expired, 20002, dialog(true)), fails(expired, 20002, dialog(false))],
])('%o answered %j', async (ask, reply, onHost, onScript, status) => {
  expect(await outcome('host', ask, reply, status)).toEqual(onHost)
  expect(await outcome('script', ask, reply, status)).toEqual(onScript)
})

test('a page of HTML, and a reply that is no record', async () => {
  const page = '<html>Bad Gateway</html>'
  const words = { msg: '请求失败', message: '请求失败' }
  const lost = { requestUrl: added.req_path, responseText: page, ...words }
  expect(await outcome('host', main, page, 502)).toMatchObject({ error: { err_code: 502, ...lost }, shown: [] })
  const onScript = await outcome('script', main, page, 502)
  expect(onScript).toEqual({ error: expect.any(SyntaxError), shown: [] })
  expect(onScript).toMatchObject({ error: words })
  // `null` parses but is no record, so it fails like an unreadable body even with the status 200.
  expect(await outcome('host', main, null)).toMatchObject({ error: { err_code: 200, responseText: 'null' } })

  tracked = []
  // Callers of this layer take a code that is a number for the server's word.
  expect(await outcome('host', second, page, 502)).toMatchObject({ error: { err_code: undefined } })
  // The one record is the error's: `read` throws before `nativeRequest` reaches its timing record.
  expect(tracked).toMatchObject([{ log_name: 'native_request_error', responseText: page }])
})

test('a lost connection, whose error quotes the signed address', async () => {
  // The message quotes the address with the token, so that the search for `secret` below can show
  // that it stays out of the log.
  NativeModules.KeltoNative.sendRequest = async (url: string) => {
    const message = `timeout of ${url}&access_token=${auth_info.access_token}`
    throw Object.assign(new Error(message), { code: 'E_NET', responseText: '' })
  }
  await expect(main()).rejects.toMatchObject({ err_code: 'E_NET', requestUrl: added.req_path, responseText: '' })
  expect(tracked).toEqual([])
  await expect(second()).rejects.toMatchObject({ err_code: 'E_NET', msg: '网络连接失败，请检查网络' })
  expect(tracked).toMatchObject([
    {
      log_name: 'native_request_error',
      code: 'E_NET',
      message: expect.stringContaining('timeout'),
      request_url: `${open}/a?${older}`,
    },
  ])
  expect(JSON.stringify(tracked)).not.toContain('secret')

  NativeModules.KeltoNative.sendRequest = () => Promise.reject()
  for (const ask of [main, second]) await expect(ask()).rejects.toMatchObject({ msg: '网络连接失败，请检查网络' })
})

test('each reply is timed; what the host did not time, the older layer leaves empty', async () => {
  const ask = () => kel_get('a', { b: 1, access_token: 'secret' })
  serve('host', ok, 200, { begin_request_ts: 5, end_response_ts: 6 })
  await ask()
  serve('host', ok, 200, { begin_request_ts: 5 })
  await ask()
  await second()

  const now = expect.any(Number)
  const parsed = { js_request_ts: now, js_response_ts: now, js_parse_start: now, js_parse_end: now }
  const request_url = `${added.req_path}&b=1`
  // With both times, 5 and 6, the record holds them; with 5 alone the newer layer falls back to
  // `js_parse_time` and leaves the 5 out, while the older layer keeps the name and writes an empty
  // text for the missing end.
  expect(tracked).toEqual([
    { log_name: 'native_request_time', ...parsed, native_request_ts: 5, native_response_ts: 6, request_url },
    { log_name: 'js_parse_time', ...parsed, request_url },
    {
      log_name: 'native_request_time',
      ...parsed,
      native_request_ts: 5,
      native_response_ts: '',
      request_url: `${open}/a?${older}`,
    },
  ])
})

test('after ten seconds a request fails; the answer that comes later is only timed', async () => {
  vi.useFakeTimers()
  serve('host', { error_code: 20001 })
  // Taken out before the method is replaced, or the wrapper would call itself without end.
  const { sendRequest } = NativeModules.KeltoNative
  NativeModules.KeltoNative.sendRequest = (...args: unknown[]) =>
    new Promise(resolve => setTimeout(() => resolve(sendRequest(...args)), 11_000))

  const ended = vi.fn()
  main().catch(ended)
  ktGet('a', {}, HOST, { timeout: 12_000 }).then(ended)
  await vi.advanceTimersByTimeAsync(9999)
  expect(ended).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(ended.mock.lastCall).toMatchObject([{ msg: '请求超时', message: '请求超时' }])
  expect(tracked).toEqual([])

  // Both answers arrive now, at 11 000, hence two records. `main` ended at 10 000, so the second
  // call of `ended` comes from `ktGet`, whose limit is 12 000, and one dialog is all that is
  // shown.
  await vi.advanceTimersByTimeAsync(1000)
  expect(tracked).toHaveLength(2)
  expect(shown).toEqual([dialog(true)])
  expect(ended).toHaveBeenCalledTimes(2)
})

test.each([
  ['5.2.62', 'script'],
  ['5.2.63', 'host'],
  [undefined, 'script'],
])('app version %s: ktGet takes the road of the %s', async (version, road) => {
  setCurrentPage({ auth_info: { ...auth_info, version }, req: { component: '' }, react_id: '' })
  // The order matters: the script's setup deletes `sendRequest`, and the host's leaves `fetch`
  // alone, so both roads are open and only the version decides.
  serve('script', ok)
  serve('host', ok)
  await second()
  expect(asked[0]?.[0].includes('use_native_net')).toBe(road === 'host')
})

test('whatever is answered, a request ends with the reply or with a text for the member', async () => {
  const asks = fc.constantFrom(main, second, third, whole)
  const field = fc.oneof(fc.jsonValue(), fc.constantFrom(0, 20002, 30000, 'ok', null))
  const reply = fc.record(
    { result: field, code: field, error_code: field, error_msg: field, block_info: field },
    { requiredKeys: [] },
  )
  await fc.assert(
    fc.asyncProperty(
      asks,
      fc.constantFrom(...roads),
      fc.oneof(fc.string(), fc.json(), reply),
      async (ask, road, body) => {
        const ended = await outcome(road, ask, body)
        if (!('error' in ended)) return
        const { msg, message } = ended.error
        // The pattern wants at least one character, so an empty text or a value that is no text
        // fails.
        expect(msg).toEqual(expect.stringMatching(/./))
        expect(message).toBe(msg)
      },
    ),
    { numRuns: 1000 },
  )
})

test('whatever a member wrote is sent, even a text that was cut through an emoji', async () => {
  // The first two pieces are the halves of an emoji, whole only when they meet in this order. `&`,
  // `=`, `#` and `+` would change the query if they were sent bare.
  const text = fc
    .array(fc.constantFrom('\ud83d', '\ude00', '&', '=', '?', '#', '+', '%', ' ', '好', 'a'))
    .map(pieces => pieces.join(''))
  await fc.assert(
    fc.asyncProperty(fc.constantFrom(...roads), text, async (road, written) => {
      serve(road, ok)
      await kel_get('a?b=1', { written })
      await kel_post('a', { written })
      const [[url], [, { body }]] = asked.splice(0) as [[string], [string, { body: string }]]
      // `Buffer` writes a lone half as U+FFFD, so a half followed by `a` is expected as that sign
      // and `a`. A `+` has to come back as a plus, although a bare one in a query reads as a
      // space.
      const whole = Buffer.from(written).toString()
      expect(new URL(url).searchParams.get('written')).toBe(whole)
      expect(new URLSearchParams(body).get('written')).toBe(whole)
    }),
  )
})
