/*
 * Runs the request for remote variables against a replaced fetch and checks three things: the URL
 * it builds, how the reply is laid over the defaults, and what reaches the host's log. Each test
 * sets its reply first, then calls and compares. A fresh host before each test keeps the log free
 * of earlier records.
 */
import { startHost } from '@test/startHost'
import fc from 'fast-check'
import { beforeEach, expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import { getVariables } from '@/core/variables/getVariables'

let host: ReturnType<typeof startHost>
beforeEach(() => {
  host = startHost()
})

/**
 * A text is sent as it stands, so a body that is not JSON can be tested; anything else is
 * serialized. The delay is in milliseconds.
 */
const answer = (body: unknown, after = 0) =>
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (after) await new Promise(resolve => setTimeout(resolve, after))
    return new Response(typeof body === 'string' ? body : JSON.stringify(body))
  })

const records = () =>
  host.log.entries.filter(({ kind }) => kind === 'track').map(({ title, detail }) => ({ title, ...(detail as object) }))

test('asks for the names, with the member and what the caller adds', async () => {
  const fetched = answer({ result: 'ok', variables: { a: '1' } })
  // The u given here wins over the signed-in member's, since the extras are spread last.
  await getVariables({ a: '0', b: '0' }, { u: 7, from: '栖' })
  const url = new URL(String(fetched.mock.calls[0]?.[0]))
  expect(url.href).toMatch('/api/pbs/vesper/get_variables?')
  expect(Object.fromEntries(url.searchParams)).toEqual({
    ...{ u: '7', appid: '3', version: '6.8.0', channel: 'development', variables: 'a,b', from: '栖' },
  })

  // Without defaults the function returns before it builds a URL, so the count stays at one.
  expect(await getVariables()).toEqual({})
  expect(fetched).toHaveBeenCalledTimes(1)
})

test('what the server gives counts, unless it is empty', async () => {
  answer({ result: 'ok', variables: { text: '0', number: 0, empty: '', other: '5' } })
  const defaults = { text: '1', number: '1', empty: '1', missing: null }
  // The text "0" is truthy and counts, while the number 0 and the empty text fall back to "1". The
  // name nobody asked for is dropped.
  expect(await getVariables(defaults)).toEqual({ text: '0', number: '1', empty: '1', missing: null })
  answer({ result: 'ok', variables: {} })
  // An accepted reply without variables sets the flag but throws nothing, so no error is recorded.
  expect(await getVariables({ a: '1' })).toEqual({ a: '1', isCatchError: true })
  expect(records()).toEqual([])
})

test.each([
  ['a refusal', { result: 'error', error_msg: '没有' }, '没有'],
  ['a captcha', { result: 'error', error_code: 30000, block_info: {} }, '请求过于频繁'],
  ['a page of HTML', '<html>', 'JSON'],
])('after %s the defaults stand, and a record tells, without the token', async (_name, body, reason) => {
  answer(body)
  // The whole auth_info goes in as extras, access token included, which is why the recorded URL is
  // checked for it below.
  expect(await getVariables({ a: '1' }, currentPage.auth_info)).toEqual({ a: '1', isCatchError: true })
  await expect.poll(records).toEqual([
    {
      title: 'catch_error',
      error_from: expect.stringContaining('getVariables'),
      url: expect.stringContaining('variables=a'),
      error: expect.objectContaining({}),
    },
  ])
  const text = JSON.stringify(records())
  expect(text).toContain(reason)
  expect(text).not.toContain(currentPage.auth_info.access_token)
})

test('an answer that is too late for the caller, or slow for everybody', async () => {
  vi.useFakeTimers()
  // One millisecond over the limit for slow answers. The first call gives up after a second and
  // records an error; the second has no limit, so it waits and records its time.
  answer({ result: 'ok', variables: { a: '2' } }, 15_001)
  const results = Promise.all([getVariables({ a: '1' }, {}, 1000), getVariables({ a: '1' })])
  await vi.advanceTimersByTimeAsync(15_100)
  expect(await results).toEqual([{ a: '1', isCatchError: true }, { a: '2' }])
  expect(records()).toMatchObject([{ title: 'catch_error' }, { title: 'get_variables_time', time: 15_001 }])
})

test('no reply whatever makes it fail or lose a name', async () => {
  // Arbitrary JSON would hardly ever form an accepted reply, so the second kind puts arbitrary
  // variables inside one.
  const reply = fc.oneof(fc.jsonValue(), fc.record({ result: fc.constant('ok'), variables: fc.jsonValue() }))
  await fc.assert(
    fc.asyncProperty(reply, async body => {
      // Serialized here, because a generated text would otherwise be sent raw and not as JSON.
      answer(JSON.stringify(body))
      const { isCatchError: _, ...values } = await getVariables({ a: '1', b: null })
      expect(Object.keys(values)).toEqual(['a', 'b'])
    }),
  )
})
