/*
 * Runs replies through the six readers and compares how each settles and what it asks of the host.
 * `read` builds a response and folds the ending into a pair, with a third kind for readers that
 * reject with the response itself. `watchHost` replaces native methods and returns the list of
 * their calls, so it has to run before the reader does. Fixed tables pin the outcome of each
 * refusal, then random bodies check that no reader ends in an unlisted way.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import fc from 'fast-check'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { hasSeat } from '@/core/request/hasSeat'
import {
  parse_json,
  parse_json_for_jobs_workbench,
  parse_json_info,
  parse_json_info2,
  parse_json_original_err,
  parse_json_original_err_t,
} from '@/core/request/readReply'

const readers = {
  parse_json,
  parse_json_info,
  parse_json_info2,
  parse_json_original_err,
  parse_json_original_err_t,
  parse_json_for_jobs_workbench,
}
type Reader = keyof typeof readers
const names = Object.keys(readers) as Reader[]

const url = 'https://web.kelto.example/a'

/** How the reader settles, and with what. A rejection with the response shows its `json`. */
async function read(name: Reader, body: unknown, status = 200) {
  const response = new Response(typeof body === 'string' ? body : JSON.stringify(body), { status })
  // A response made by hand has an empty `url`, and the property is a getter without a setter, so
  // it is defined on the object itself.
  Object.defineProperty(response, 'url', { value: url })
  return readers[name](response).then(
    value => ['resolves', value],
    reason => (reason === response ? ['rejects in response', reason.json] : ['rejects', reason]),
  )
}

/** Watches what the readers ask of the host. */
function watchHost() {
  const calls: unknown[][] = []
  const asked = ['dialog_v5_a', 'banCaptcha', 'toast', 'open_schema', 'send_broadcast']
  for (const name of asked) {
    NativeModules.KeltoNative[name] = (...args: unknown[]) =>
      calls.push([name, ...args.filter(arg => typeof arg !== 'function')])
  }
  return calls
}

test.each(names)('%s: "ok" succeeds, and every way to write code 0, but not null', async name => {
  for (const reply of [
    { result: 'ok', error_code: 20002 },
    { code: 0 },
    { code: '0' },
    { code: '' },
    { code: false },
  ]) {
    expect(await read(name, reply)).toEqual(['resolves', reply])
  }
  // `check` excludes null by hand before it compares with 0. `toMatch` looks for a part of the
  // text, so `rejects in response` passes as well.
  expect((await read(name, { code: null }))[0]).toMatch('rejects')
})

/**
 * Holds both codes to show that `code` wins: `err_code` is 7, not 8. Its `msg` is not taken for
 * the reason, so the text is the unknown one, but `parse_json_info2` lays the reply over the
 * failure and hands `自带` on.
 */
const refusal = { result: 'fail', code: 7, error_code: 8, msg: '自带', level: 2 }
const limited = { result: 'fail', error_code: 30000, block_info: { ticket: 1 } }
const info = (msg: string, err_code: number) => ({ msg, message: msg, err_code, err_body: expect.any(Response) })
const unknown = `未知错误: ${JSON.stringify(refusal)}`
const tooOften = '请求过于频繁，请稍后再试'

// Each row lists the endings for a refusal, a captcha and an expired login. The captcha's
// `err_code` is 30000 because that reply has no `code`. Only `parse_json_original_err_t` rejects
// on an expired login, as it alone has an `expired` rule here; its `code` stays the text
// `'20002'`.
test.each<[Reader, unknown[], unknown[], unknown[]]>([
  ['parse_json', ['rejects', unknown], ['rejects', tooOften], ['resolves', undefined]],
  ['parse_json_info', ['rejects', info(unknown, 7)], ['rejects', info(tooOften, 30000)], ['resolves', undefined]],
  [
    'parse_json_info2',
    ['rejects', { ...refusal, err_code: 7 }],
    ['rejects', info(tooOften, 30000)],
    ['resolves', undefined],
  ],
  [
    'parse_json_original_err',
    ['rejects in response', refusal],
    ['rejects in response', info(tooOften, 30000)],
    ['resolves', undefined],
  ],
  [
    'parse_json_original_err_t',
    ['rejects in response', refusal],
    ['rejects in response', info(tooOften, 30000)],
    ['rejects in response', { code: '20002', error_code: undefined }],
  ],
  ['parse_json_for_jobs_workbench', ['rejects', unknown], ['rejects', info(tooOften, 30000)], ['resolves', undefined]],
])('%s: a refusal, a captcha, an expired login', async (name, refused, captcha, expired) => {
  const calls = watchHost()
  expect(await read(name, refusal)).toEqual(refused)
  expect(calls).toEqual([])

  expect(await read(name, limited)).toEqual(captcha)
  expect(calls.splice(0)).toEqual([['banCaptcha', '', limited.block_info, url]])

  expect(await read(name, { code: '20002' })).toEqual(expired)
  expect(calls).toEqual([['dialog_v5_a', '提示', '登录信息已过期,请重新登录栖栖', '', false, '确定', '']])
})

test('the status 429 asks for the captcha too, but only with its record', async () => {
  const calls = watchHost()
  expect(await read('parse_json', { error_msg: '慢一点', block_info: 1 }, 429)).toEqual(['rejects', '慢一点'])
  expect(calls.splice(0)).toHaveLength(1)
  // Without `block_info` neither the status 429 nor 30000 opens the captcha, and the reply's own
  // text is the reason.
  expect(await read('parse_json', { error_msg: '慢一点', error_code: 30000 }, 429)).toEqual(['rejects', '慢一点'])
  expect(calls).toEqual([])
})

test('a recruiter whose seat was taken back is led home, and the workbench learns of it', async () => {
  const calls = watchHost()
  const lost = () => read('parse_json_for_jobs_workbench', { code: 20003 })
  // All that a page had asked for says the same.
  expect(await Promise.all([lost(), lost(), lost()])).toEqual(Array(3).fill(['resolves', undefined]))
  // Three losses at once all resolve with nothing, yet the host is asked a single time for each of
  // these five steps.
  expect(calls.splice(0)).toEqual([
    ['toast', '席位已被回收'],
    ['open_schema', '', 'vornkelto://home?hosttype=4'],
    ['send_broadcast', 'broadcast_to_webview', '{"action":"publish_job_state","data":{}}'],
    ['send_broadcast', 'broadcast_to_webview', '{"action":"edit_subscribe_success","data":{}}'],
    ['send_broadcast', 'broadcast_to_webview', '{"action":"job_rn_reload_workbench_data","data":1}'],
  ])

  // Whoever goes back to the workbench is told again.
  passTime(3000)
  await lost()
  expect(calls.splice(0)).toHaveLength(5)

  // Here 20003 stands in `error_code`, which is no lost seat for this reader: it rejects with the
  // reply's text and leaves the host alone.
  const reply = { error_code: 20003, error_msg: '没有席位' }
  expect(await read('parse_json_for_jobs_workbench', reply)).toEqual(['rejects', '没有席位'])
  expect(calls).toEqual([])
})

// The code 20003, as a number or a text, means no seat; another refusal, as in the last row,
// counts as having one.
test.each([
  [{ code: 20003 }, false],
  [{ code: '20003', error_msg: '没有席位' }, false],
  [{ result: 'ok' }, true],
  [{ result: 'fail', error_msg: '稍后再试' }, true],
])('a page that asks for the seat first gets %j, and nobody is told: %s', async (reply, has) => {
  const asked: string[] = []
  startHost({
    answer(path) {
      asked.push(path)
      return reply
    },
  })
  const calls = watchHost()
  expect(await hasSeat()).toBe(has)
  expect(asked).toEqual([expect.stringContaining('/web/sdk/jobs/workbench/team_check?')])
  expect(calls).toEqual([])
})

/** Bodies with the fields that decide, each holding anything. */
const anyReply = fc.record(
  {
    result: fc.jsonValue(),
    code: fc.oneof(fc.jsonValue(), fc.constantFrom(0, 20002, 20003, '20002')),
    error_code: fc.oneof(fc.jsonValue(), fc.constantFrom(20000, 20002, 30000)),
    error_msg: fc.jsonValue(),
    block_info: fc.jsonValue(),
  },
  { requiredKeys: [] },
)
const anyBody = fc.oneof(
  fc.string(),
  fc.json(),
  anyReply,
  fc.jsonValue().map(data => ({ data })),
)

test('whatever the body holds, each reader settles in one of its ways', async () => {
  watchHost()
  // What a bare rejection may hold. The two `original_err` readers reject with the response, which
  // `read` names apart, so they list nothing. `parse_json_info2` is held to `err_code` alone, as
  // the reply's own `msg` may be anything.
  const documented: Record<Reader, (reason: unknown) => boolean> = {
    parse_json: reason => typeof reason === 'string',
    parse_json_info: reason => typeof (reason as { msg: unknown }).msg === 'string',
    parse_json_info2: reason => 'err_code' in (reason as object),
    parse_json_original_err: () => false,
    parse_json_original_err_t: () => false,
    parse_json_for_jobs_workbench: reason =>
      typeof reason === 'string' || typeof (reason as { msg: unknown }).msg === 'string',
  }
  await fc.assert(
    fc.asyncProperty(fc.constantFrom(...names), anyBody, fc.constantFrom(200, 429, 500), async (name, body, status) => {
      const [how, what] = await read(name, body, status)
      // JSON writes -0 as 0, so the expected value takes the same round trip as the body.
      if (how === 'resolves') expect([undefined, JSON.parse(JSON.stringify(body))]).toContainEqual(what)
      if (how === 'rejects') expect(what instanceof SyntaxError || documented[name](what)).toBe(true)
    }),
    { numRuns: 1000 },
  )
})
